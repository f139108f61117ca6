import CoreTelephony
import ExpoModulesCore
import UIKit

struct Install: Record {
  /// "https://" and the server that holds the profile.
  @Field var address: String = ""
  @Field var matchingId: String = ""
  @Field var confirmationCode: String?
}

public class SimManagerModule: Module {
  private let provisioning = CTCellularPlanProvisioning()
  private var backgroundTask = UIBackgroundTaskIdentifier.invalid

  public func definition() -> ModuleDefinition {
    Name("RNESimManager")

    AsyncFunction("isEsimSupported") { () -> Bool in self.provisioning.supportsCellularPlan() }

    AsyncFunction("isCarrierApp") { () -> Bool in false }

    AsyncFunction("setupEsim") { (install: Install, promise: Promise) in
      let request = CTCellularPlanProvisioningRequest()
      request.address = install.address
      request.matchingID = install.matchingId
      request.confirmationCode = install.confirmationCode
      // Apple's own pages install the eSIM while the app is in the background. An app that sleeps there hears "unknown"
      // afterwards, even of an eSIM that was installed.
      self.endBackgroundTask()
      self.backgroundTask = UIApplication.shared.beginBackgroundTask { self.endBackgroundTask() }
      self.provisioning.addPlan(with: request) { result in
        DispatchQueue.main.async {
          // Unknown 0, failed 1, installed 2, and since iOS 17 cancelled 3. Whoever asked takes an answer for success.
          if result == .success {
            promise.resolve(result.rawValue)
          } else {
            promise.reject("ERR_ESIM", "The phone did not install the eSIM (\(result.rawValue))")
          }
          self.endBackgroundTask()
        }
      }
    }.runOnQueue(.main)
  }

  /// iOS ends an app that keeps such a task after its time is up.
  private func endBackgroundTask() {
    UIApplication.shared.endBackgroundTask(backgroundTask)
    backgroundTask = .invalid
  }
}
