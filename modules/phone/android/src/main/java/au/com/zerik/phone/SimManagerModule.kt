package au.com.zerik.phone

import android.app.PendingIntent
import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.os.Build
import android.os.SystemClock
import android.telephony.TelephonyManager
import android.telephony.euicc.DownloadableSubscription
import android.telephony.euicc.EuiccManager
import androidx.core.content.ContextCompat
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record

private const val ACTION_DOWNLOADED = "au.com.zerik.ESIM_DOWNLOADED"
private const val UNKNOWN = 0
private const val SUCCESS = 2
private const val CONSENT = 1

class Install : Record {
  /** "LPA:1$" and the server that holds the profile. */
  @Field val address: String = ""
  @Field val matchingId: String = ""
  @Field val LPARoute: String? = null
}

class SimManagerModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()
  private val euicc: EuiccManager?
    get() = if (Build.VERSION.SDK_INT < 28) null else context.getSystemService(EuiccManager::class.java)

  /** Ends an installation while the phone's page asks for consent. */
  private var giveUp: (() -> Unit)? = null
  private var consentClosedAt = 0L

  override fun definition() = ModuleDefinition {
    Name("RNESimManager")

    AsyncFunction("isEsimSupported") { euicc?.isEnabled == true }

    AsyncFunction("isCarrierApp") { context.getSystemService(TelephonyManager::class.java).hasCarrierPrivileges() }

    AsyncFunction("setupEsim") { install: Install, promise: Promise ->
      val manager = euicc?.takeIf { it.isEnabled }
      when {
        manager == null -> promise.reject("ERR_ESIM", "This phone takes no eSIM", null)
        install.LPARoute == "USE_CARRIERUI" -> openPhonePages(promise)
        else -> download(manager, install, promise)
      }
    }

    // Whoever leaves the phone's page and comes back by the app's icon has closed it, and the phone never answers. Android
    // tells of the page's end and of the new intent in one go, in this order.
    OnActivityResult { _, (request) -> if (request == CONSENT) consentClosedAt = SystemClock.elapsedRealtime() }
    OnNewIntent { if (SystemClock.elapsedRealtime() - consentClosedAt < 1000) giveUp?.invoke() }
  }

  private fun openPhonePages(promise: Promise) {
    appContext.throwingActivity.startActivity(Intent(EuiccManager.ACTION_START_EUICC_ACTIVATION))
    promise.resolve(UNKNOWN)
  }

  /** The phone asks the customer for consent and for the confirmation code itself, where it needs them. */
  private fun download(manager: EuiccManager, install: Install, promise: Promise) {
    val intent = Intent(ACTION_DOWNLOADED).setPackage(context.packageName)
    // The phone writes its answer into the intent.
    val mutable = if (Build.VERSION.SDK_INT >= 31) PendingIntent.FLAG_MUTABLE else 0
    val callback = PendingIntent.getBroadcast(context, 0, intent, PendingIntent.FLAG_UPDATE_CURRENT or mutable)

    val receiver = object : BroadcastReceiver() {
      override fun onReceive(receiving: Context, answer: Intent) {
        fun end() {
          giveUp = null
          receiving.unregisterReceiver(this)
        }
        fun fail(reason: String, error: Exception? = null) {
          end()
          promise.reject("ERR_ESIM", reason, error)
        }
        if (resultCode == EuiccManager.EMBEDDED_SUBSCRIPTION_RESULT_RESOLVABLE_ERROR) {
          giveUp = { fail("The customer left the phone's page") }
          // The customer may have left, or the phone has no page for it. What a receiver throws ends the app.
          try {
            return manager.startResolutionActivity(appContext.throwingActivity, CONSENT, answer, callback)
          } catch (error: Exception) {
            return fail("The phone could not ask for consent", error)
          }
        }
        if (resultCode == EuiccManager.EMBEDDED_SUBSCRIPTION_RESULT_OK) {
          end()
          return promise.resolve(SUCCESS)
        }
        val detail = answer.getIntExtra(EuiccManager.EXTRA_EMBEDDED_SUBSCRIPTION_DETAILED_CODE, 0)
        fail("The phone could not install the eSIM ($detail)")
      }
    }
    ContextCompat.registerReceiver(
      context, receiver, IntentFilter(ACTION_DOWNLOADED), ContextCompat.RECEIVER_NOT_EXPORTED
    )
    // "LPA:" marks such a code in a QR picture only. The phone refuses a code that still has it.
    val code = "${install.address.removePrefix("LPA:")}$${install.matchingId}"
    manager.downloadSubscription(DownloadableSubscription.forActivationCode(code), true, callback)
  }
}
