import Capacitor
import PassKit

/// Offers tickets to the phone's wallet.
@objc(WalletPassesPlugin)
public class WalletPassesPlugin: CAPPlugin, CAPBridgedPlugin {
    public let identifier = "WalletPassesPlugin"
    public let jsName = "WalletPasses"
    public let pluginMethods: [CAPPluginMethod] = [
        CAPPluginMethod(name: "addMultipleToWallet", returnType: CAPPluginReturnPromise)
    ]

    private var call: CAPPluginCall?

    @objc func addMultipleToWallet(_ call: CAPPluginCall) {
        let passes: [PKPass]
        do {
            passes = try (call.getArray("base64", String.self) ?? []).map { text in
                guard let data = Data(base64Encoded: text) else { throw CocoaError(.coderReadCorrupt) }
                return try PKPass(data: data)
            }
        } catch {
            return call.reject("Unreadable wallet pass", nil, error)
        }
        DispatchQueue.main.async { [weak self] in self?.show(passes, call) }
    }

    private func show(_ passes: [PKPass], _ call: CAPPluginCall) {
        let library = PKPassLibrary()
        if !passes.isEmpty, passes.allSatisfy(library.containsPass) {
            // The app knows this code, and opens the wallet.
            return call.reject(#"{"code":100,"message":"The wallet has these passes already"}"#)
        }
        guard let screen = bridge?.viewController, screen.presentedViewController == nil,
              let sheet = PKAddPassesViewController(passes: passes) else {
            return call.reject("The wallet takes no passes now")
        }
        // A swipe would close it without a word.
        sheet.modalPresentationStyle = .fullScreen
        sheet.delegate = self
        self.call = call
        screen.present(sheet, animated: true)
    }
}

extension WalletPassesPlugin: PKAddPassesViewControllerDelegate {
    public func addPassesViewControllerDidFinish(_ controller: PKAddPassesViewController) {
        controller.dismiss(animated: true)
        call?.resolve()
        call = nil
    }
}
