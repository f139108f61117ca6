package au.com.zerik.phone

import android.content.Intent
import android.content.pm.PackageManager
import android.net.Uri
import androidx.activity.ComponentActivity
import com.braintreepayments.api.datacollector.DataCollector
import com.braintreepayments.api.datacollector.DataCollectorRequest
import com.braintreepayments.api.datacollector.DataCollectorResult
import com.braintreepayments.api.paypal.PayPalClient
import com.braintreepayments.api.paypal.PayPalLauncher
import com.braintreepayments.api.paypal.PayPalPaymentAuthRequest
import com.braintreepayments.api.paypal.PayPalPaymentAuthResult
import com.braintreepayments.api.paypal.PayPalPendingRequest
import com.braintreepayments.api.paypal.PayPalResult
import com.braintreepayments.api.paypal.PayPalVaultRequest
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val RETURN_SCHEME = "au.com.zerik.ios.payments"

/** PayPal's page, open in the browser until the customer comes back. */
private class OpenSheet(val client: PayPalClient, val request: PayPalPendingRequest.Started, val promise: Promise)

class BraintreeModule : Module() {
  private val launcher = PayPalLauncher()
  private var sheet: OpenSheet? = null

  override fun definition() = ModuleDefinition {
    Name("Braintree")

    AsyncFunction("getDeviceData") { clientToken: String, promise: Promise ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      DataCollector(context, clientToken).collectDeviceData(context, DataCollectorRequest(false)) { result ->
        when (result) {
          is DataCollectorResult.Success -> promise.resolve(result.deviceData)
          is DataCollectorResult.Failure -> promise.fail(result.error)
        }
      }
    }

    AsyncFunction("showPayPal") { clientToken: String, promise: Promise ->
      val activity = appContext.throwingActivity as ComponentActivity
      val client = PayPalClient(activity, clientToken, returnAddress(activity), RETURN_SCHEME)
      client.createPaymentAuthRequest(activity, PayPalVaultRequest(false)) { request ->
        when (request) {
          is PayPalPaymentAuthRequest.Failure -> promise.fail(request.error)
          is PayPalPaymentAuthRequest.ReadyToLaunch -> open(activity, client, request, promise)
        }
      }
    }.runOnQueue(Queues.MAIN)

    OnNewIntent { intent -> takeSheet()?.let { finish(it, intent) } }

    // The link back comes first. Without one, the customer has closed the page.
    OnActivityEntersForeground { takeSheet()?.promise?.resolve(null) }
  }

  private fun open(
    activity: ComponentActivity,
    client: PayPalClient,
    request: PayPalPaymentAuthRequest.ReadyToLaunch,
    promise: Promise
  ) {
    val pending = launcher.launch(activity, request)
    if (pending is PayPalPendingRequest.Started) sheet = OpenSheet(client, pending, promise)
    if (pending is PayPalPendingRequest.Failure) promise.fail(pending.error)
  }

  private fun takeSheet() = sheet.also { sheet = null }

  private fun finish(sheet: OpenSheet, intent: Intent) {
    when (val answer = launcher.handleReturnToApp(sheet.request, intent)) {
      is PayPalPaymentAuthResult.NoResult -> sheet.promise.resolve(null)
      is PayPalPaymentAuthResult.Failure -> sheet.promise.fail(answer.error)
      is PayPalPaymentAuthResult.Success ->
        sheet.client.tokenize(answer) { result ->
          when (result) {
            is PayPalResult.Success ->
              sheet.promise.resolve(mapOf("nonce" to result.nonce.string, "email" to result.nonce.email))
            is PayPalResult.Failure -> sheet.promise.fail(result.error)
            is PayPalResult.Cancel -> sheet.promise.resolve(null)
          }
        }
    }
  }

  /** The web address that opens this app; the build writes it into the manifest. */
  private fun returnAddress(activity: ComponentActivity): Uri {
    val app = activity.packageManager.getApplicationInfo(activity.packageName, PackageManager.GET_META_DATA)
    return Uri.parse(app.metaData.getString("au.com.zerik.PAYMENT_RETURN_ADDRESS"))
  }
}

private fun Promise.fail(error: Exception) = reject("ERR_PAYMENT_GATEWAY", error.message, error)
