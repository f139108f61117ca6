import Braintree
import ExpoModulesCore

public class BraintreeModule: Module {
  // The gateway's clients must live until they have answered.
  private var dataCollector: BTDataCollector?
  private var payPal: BTPayPalClient?

  public func definition() -> ModuleDefinition {
    Name("Braintree")

    AsyncFunction("getDeviceData") { (clientToken: String, promise: Promise) in
      self.dataCollector = BTDataCollector(authorization: clientToken)
      self.dataCollector?.collectDeviceData { data, error in
        if let data { promise.resolve(data) } else { promise.fail(error) }
      }
    }.runOnQueue(.main)

    // Resolves nil when the customer closed the sheet.
    AsyncFunction("showPayPal") { (clientToken: String, promise: Promise) in
      self.payPal = BTPayPalClient(authorization: clientToken)
      self.payPal?.tokenize(BTPayPalVaultRequest()) { account, error in
        if let account {
          promise.resolve(["nonce": account.nonce, "email": account.email ?? ""])
        } else if let error = error as? BTPayPalError, error == .canceled {
          promise.resolve()
        } else {
          promise.fail(error)
        }
      }
    }.runOnQueue(.main)
  }
}

private extension Promise {
  func fail(_ error: Error?) { reject("ERR_PAYMENT_GATEWAY", error?.localizedDescription ?? "No answer") }
}
