import Capacitor
import UIKit
import WebKit

/// Lets the page choose the signs of the status bar.
final class PaymentScreen: UINavigationController {
    override var childForStatusBarStyle: UIViewController? { topViewController }
}

/// A page from outside under a header of the app's, until it comes back or the guest leaves it.
final class PaymentViewController: UIViewController, WKNavigationDelegate, WKUIDelegate {
    var onLog: (_ level: String, _ message: String) -> Void = { _, _ in }

    private let options: PaymentOptions
    private var onEnd: ((PaymentOutcome) -> Void)?
    private let webView = WKWebView()
    private let loadingIndicator = UIActivityIndicatorView(style: .large)
    private var hasShownPage = false

    init(_ options: PaymentOptions, onEnd: @escaping (PaymentOutcome) -> Void) {
        self.options = options
        self.onEnd = onEnd
        super.init(nibName: nil, bundle: nil)
    }

    @available(*, unavailable)
    required init?(coder: NSCoder) { fatalError("Made in code only") }

    /// "Dark" is for a dark header, and asks for light signs.
    override var preferredStatusBarStyle: UIStatusBarStyle {
        options.theme.statusBarStyle == "Dark" ? .lightContent : .darkContent
    }

    override func viewDidLoad() {
        super.viewDidLoad()
        drawHeader()
        view.backgroundColor = color(options.theme.screenBackgroundColor) ?? .systemBackground
        loadingIndicator.color = color(options.theme.loadingIndicator)
        loadingIndicator.startAnimating()
        webView.navigationDelegate = self
        webView.uiDelegate = self
        webView.alpha = 0
        for part in [webView, loadingIndicator] {
            part.translatesAutoresizingMaskIntoConstraints = false
            view.addSubview(part)
        }
        let safeArea = view.safeAreaLayoutGuide
        NSLayoutConstraint.activate([
            webView.topAnchor.constraint(equalTo: safeArea.topAnchor),
            webView.leadingAnchor.constraint(equalTo: safeArea.leadingAnchor),
            webView.trailingAnchor.constraint(equalTo: safeArea.trailingAnchor),
            webView.bottomAnchor.constraint(equalTo: view.bottomAnchor),
            loadingIndicator.centerXAnchor.constraint(equalTo: view.centerXAnchor),
            loadingIndicator.centerYAnchor.constraint(equalTo: view.centerYAnchor)
        ])
        load()
    }

    private func load() {
        webView.load(URLRequest(url: options.address))
    }

    private func drawHeader() {
        let textColor = color(options.theme.headerTextColor) ?? .label
        let look = UINavigationBarAppearance()
        look.configureWithOpaqueBackground()
        look.backgroundColor = color(options.theme.headerBackgroundColor)
        look.titleTextAttributes = [.foregroundColor: textColor]
        navigationItem.standardAppearance = look
        navigationItem.scrollEdgeAppearance = look
        navigationItem.compactAppearance = look
        title = options.translations.connectorName
        let close = UIBarButtonItem(barButtonSystemItem: .close, target: self, action: #selector(askToLeave))
        close.tintColor = textColor
        navigationItem.leftBarButtonItem = close
    }

    /// Three digits stand for six, as on the web.
    private func color(_ text: String) -> UIColor? {
        let digits = text.trimmingCharacters(in: .whitespaces)
            .replacingOccurrences(of: "^#(.)(.)(.)$", with: "#$1$1$2$2$3$3", options: .regularExpression)
        return UIColor.capacitor.color(fromHex: digits)
    }

    @objc private func askToLeave() {
        let texts = options.translations
        let question = UIAlertController(title: texts.closeWarningTitle, message: texts.closeWarningMessage, preferredStyle: .alert)
        question.addAction(UIAlertAction(title: texts.okLabel, style: .destructive) { [weak self] _ in self?.end(.left) })
        question.addAction(UIAlertAction(title: texts.cancelLabel, style: .cancel))
        present(question, animated: true)
    }

    /// Once: a page may come back while the guest leaves it.
    private func end(_ outcome: PaymentOutcome) {
        guard let onEnd else { return }
        self.onEnd = nil
        onEnd(outcome)
    }

    // MARK: - Where the page goes

    func webView(_ webView: WKWebView, decidePolicyFor action: WKNavigationAction, decisionHandler: @escaping (WKNavigationActionPolicy) -> Void) {
        guard let address = action.request.url, let scheme = address.scheme else { return decisionHandler(.allow) }
        let isMainFrame = action.targetFrame?.isMainFrame ?? true
        if isMainFrame, let success = successOfReturn(to: address) {
            decisionHandler(.cancel)
            return end(.returned(success: success))
        }
        if ["http", "https", "about", "data", "blob"].contains(scheme) { return decisionHandler(.allow) }
        // Banks confirm in apps of their own.
        decisionHandler(.cancel)
        UIApplication.shared.open(address) { [weak self] isOpen in
            if !isOpen { self?.onLog("warn", "No app for \(scheme)") }
        }
    }

    /// Nothing while the page is still on its way.
    private func successOfReturn(to address: URL) -> Bool? {
        guard var parts = URLComponents(url: address, resolvingAgainstBaseURL: true) else { return nil }
        let names = parts.queryItems?.map(\.name) ?? []
        parts.query = nil
        parts.fragment = nil
        guard parts.string == options.type.returnAddress else { return nil }
        // Providers of redirect payments give a token with a payment that went well, and none otherwise.
        return options.type != .redirect || names.contains("token")
    }

    /// A page that wants a window of its own gets this one.
    func webView(_ webView: WKWebView, createWebViewWith configuration: WKWebViewConfiguration, for action: WKNavigationAction, windowFeatures: WKWindowFeatures) -> WKWebView? {
        webView.load(action.request)
        return nil
    }

    func webView(_ webView: WKWebView, didCommit navigation: WKNavigation!) {
        hasShownPage = true
        webView.alpha = 1
    }

    func webView(_ webView: WKWebView, didFinish navigation: WKNavigation!) {
        loadingIndicator.stopAnimating()
    }

    func webView(_ webView: WKWebView, didFailProvisionalNavigation navigation: WKNavigation!, withError error: Error) {
        // Also told of pages that the view itself has stopped, such as those that lead to a bank's app.
        guard let error = error as? URLError, error.code != .cancelled else { return }
        let message = "Failed to load a page: \(error.localizedDescription)"
        onLog("error", message)
        // Nothing was paid yet, so the app can say so and offer to try again.
        if !hasShownPage { end(.failed(message)) }
    }

    /// Phones short of memory do this while the guest confirms in their bank's app. Whoever takes the payment
    /// knows how far it is.
    func webViewWebContentProcessDidTerminate(_ webView: WKWebView) {
        onLog("warn", "The page's process has ended")
        load()
    }

    // MARK: - What the page asks

    // The phone ends an app that owes a page its answer, as it would when another question is in the way.

    func webView(_ webView: WKWebView, runJavaScriptAlertPanelWithMessage message: String, initiatedByFrame frame: WKFrameInfo, completionHandler: @escaping () -> Void) {
        guard presentedViewController == nil else { return completionHandler() }
        let notice = UIAlertController(title: nil, message: message, preferredStyle: .alert)
        notice.addAction(UIAlertAction(title: phoneText("OK"), style: .default) { _ in completionHandler() })
        present(notice, animated: true)
    }

    func webView(_ webView: WKWebView, runJavaScriptConfirmPanelWithMessage message: String, initiatedByFrame frame: WKFrameInfo, completionHandler: @escaping (Bool) -> Void) {
        guard presentedViewController == nil else { return completionHandler(false) }
        let question = UIAlertController(title: nil, message: message, preferredStyle: .alert)
        question.addAction(UIAlertAction(title: phoneText("OK"), style: .default) { _ in completionHandler(true) })
        question.addAction(UIAlertAction(title: phoneText("Cancel"), style: .cancel) { _ in completionHandler(false) })
        present(question, animated: true)
    }

    /// As the phone itself says it, in its language.
    private func phoneText(_ text: String) -> String {
        Bundle(for: UIApplication.self).localizedString(forKey: text, value: text, table: nil)
    }
}
