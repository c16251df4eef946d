import Capacitor
import UIKit

/// Takes a payment, or a new payment card, on the pages of whoever looks after it.
@objc(PaymentViewPlugin)
public class PaymentViewPlugin: CAPPlugin, CAPBridgedPlugin {
    public let identifier = "PaymentViewPlugin"
    public let jsName = "PaymentView"
    public let pluginMethods: [CAPPluginMethod] = [
        CAPPluginMethod(name: "open", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "getEmbeddedPaymentRedirectUrl", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "getRedirectPaymentRedirectUrl", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "getAddMemberPaymentCardRedirectUrl", returnType: CAPPluginReturnPromise)
    ]

    private var window: UIWindow?

    @objc func open(_ call: CAPPluginCall) {
        let options: PaymentOptions
        do {
            options = try call.decode(PaymentOptions.self)
        } catch {
            return call.reject("Payment view needs url, type, translations and theme", nil, error)
        }
        DispatchQueue.main.async { [weak self] in self?.show(options, call) }
    }

    /// In a window of its own: the phone ignores a sheet that is to close while it, or a question on it, still moves.
    private func show(_ options: PaymentOptions, _ call: CAPPluginCall) {
        guard window == nil, let scene = bridge?.viewController?.view.window?.windowScene else {
            return call.reject("No payment view can open now")
        }
        let page = PaymentViewController(options) { [weak self] outcome in self?.finish(call, options.type, outcome) }
        page.onLog = { [weak self] level, message in self?.notify("pluginLogging", ["level": level, "message": message]) }
        let window = UIWindow(windowScene: scene)
        window.rootViewController = PaymentScreen(rootViewController: page)
        window.accessibilityViewIsModal = true
        window.alpha = 0
        window.makeKeyAndVisible()
        UIView.animate(withDuration: 0.25) { window.alpha = 1 }
        self.window = window
    }

    @objc func getEmbeddedPaymentRedirectUrl(_ call: CAPPluginCall) {
        call.resolve(["redirectUrl": PaymentType.embedded.returnAddress])
    }

    @objc func getRedirectPaymentRedirectUrl(_ call: CAPPluginCall) {
        call.resolve(["redirectUrl": PaymentType.redirect.returnAddress])
    }

    @objc func getAddMemberPaymentCardRedirectUrl(_ call: CAPPluginCall) {
        call.resolve(["redirectUrl": PaymentType.addMemberPaymentCard.returnAddress])
    }

    private func finish(_ call: CAPPluginCall, _ type: PaymentType, _ outcome: PaymentOutcome) {
        window?.isHidden = true
        window = nil
        bridge?.viewController?.view.window?.makeKey()
        switch outcome {
        case .returned(let success):
            let event = type == .addMemberPaymentCard ? "addMemberPaymentCardComplete" : "paymentComplete"
            notify(event, ["type": type.rawValue, "success": success])
        case .left:
            notifyListeners("viewDismissed", data: [:])
        case .failed(let message):
            return call.reject(message)
        }
        call.resolve()
    }

    private func notify(_ event: String, _ response: [String: Any]) {
        guard let json = try? JSONSerialization.data(withJSONObject: response) else { return }
        notifyListeners(event, data: ["response": String(decoding: json, as: UTF8.self)])
    }
}
