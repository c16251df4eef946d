import Capacitor
import DatadogCore
import DatadogCrashReporting
import DatadogRUM
import Foundation

/// Reports crashes outside the web view, once the chain has allowed it.
@objc(DatadogPlugin)
public class DatadogPlugin: CAPPlugin, CAPBridgedPlugin {
    public let identifier = "DatadogPlugin"
    public let jsName = "Datadog"
    public let pluginMethods: [CAPPluginMethod] = [
        CAPPluginMethod(name: "updateConsent", returnType: CAPPluginReturnPromise)
    ]

    /// What the build knows of the chain.
    private struct Tenant: Decodable {
        struct Domain: Decodable { let environmentName: String }
        struct Settings: Decodable { let clientToken, applicationId: String }
        let domain: Domain
        let datadogConfig: Settings?
    }

    override public func load() {
        do {
            guard let file = Bundle.main.url(forResource: "tenant-mobile-config", withExtension: "json", subdirectory: "public") else { return }
            let tenant = try JSONDecoder().decode(Tenant.self, from: Data(contentsOf: file))
            if let settings = tenant.datadogConfig { start(settings, environmentName: tenant.domain.environmentName) }
        } catch {
            CAPLog.print("Failed to start Datadog", error)
        }
    }

    private func start(_ settings: Tenant.Settings, environmentName: String) {
        let environment = environmentName.lowercased().split(whereSeparator: \.isWhitespace).joined(separator: "-")
        Datadog.initialize(
            with: Datadog.Configuration(clientToken: settings.clientToken, env: environment, site: .eu1, service: "nolvi-mobile"),
            trackingConsent: .pending)
        RUM.enable(with: RUM.Configuration(applicationID: settings.applicationId))
        CrashReporting.enable()
    }

    @objc func updateConsent(_ call: CAPPluginCall) {
        Datadog.set(trackingConsent: call.getString("consent") == "granted" ? .granted : .notGranted)
        call.resolve()
    }
}
