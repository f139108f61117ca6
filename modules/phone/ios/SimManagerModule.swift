import CoreTelephony
import ExpoModulesCore

struct Install: Record {
  /// "https://" and the server that holds the profile.
  @Field var address: String = ""
  @Field var matchingId: String = ""
  @Field var confirmationCode: String?
}

public class SimManagerModule: Module {
  private let provisioning = CTCellularPlanProvisioning()

  public func definition() -> ModuleDefinition {
    Name("RNESimManager")

    AsyncFunction("isEsimSupported") { () -> Bool in self.provisioning.supportsCellularPlan() }

    AsyncFunction("isCarrierApp") { () -> Bool in false }

    AsyncFunction("setupEsim") { (install: Install, promise: Promise) in
      let request = CTCellularPlanProvisioningRequest()
      request.address = install.address
      request.matchingID = install.matchingId
      request.confirmationCode = install.confirmationCode
      // Apple counts its results as the app does: unknown 0, failed 1, installed 2.
      self.provisioning.addPlan(with: request) { result in promise.resolve(result.rawValue) }
    }.runOnQueue(.main)
  }
}
