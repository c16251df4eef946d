import type { DatadogRum, RumInitConfiguration } from "@datadog/browser-rum";
import type { LogProvider } from "./LogProvider.ts";

export interface DatadogConfiguration {
  applicationId: string;
  clientToken: string;
  service: string;
  version: string;
  env: string;
  /** Percentages of the sessions. */
  sessionSampleRate: number;
  sessionReplaySampleRate: number;
  /** Whether the guest lets errors and sessions be reported. */
  trackingEnabled: boolean;
}

const consentOf = (isGranted: boolean) => (isGranted ? "granted" : "not-granted");

/** What the app's console says is logged already: it must not be reported a second time. */
const isNoConsoleError: RumInitConfiguration["beforeSend"] = (event) =>
  event.type !== "error" || event.error.source !== "console";

/** Reports logged errors to Datadog, whose kit loads when it is first needed. */
export class DatadogLogProvider implements LogProvider<DatadogConfiguration> {
  private running: DatadogConfiguration | undefined;
  private kit: Promise<DatadogRum> | undefined;

  initialise(configuration: DatadogConfiguration): void {
    const { applicationId, clientToken, service, version, env } = configuration;
    if (!applicationId || !clientToken)
      throw new Error(
        "DatadogConfiguration is missing required fields: applicationId and clientToken are mandatory.",
      );
    if (this.running) {
      const { running } = this;
      if (running.applicationId === applicationId && running.clientToken === clientToken) return;
      throw new Error("Datadog RUM is already initialized with a different configuration.");
    }
    this.running = configuration;
    this.withKit((kit) =>
      kit.init({
        applicationId,
        clientToken,
        service,
        version,
        env,
        site: "datadoghq.eu",
        defaultPrivacyLevel: "mask-user-input",
        sessionSampleRate: configuration.sessionSampleRate,
        sessionReplaySampleRate: configuration.sessionReplaySampleRate,
        trackingConsent: consentOf(configuration.trackingEnabled),
        trackResources: false,
        trackUserInteractions: false,
        beforeSend: isNoConsoleError,
      }),
    );
  }

  /** The kit is heavy: an app can let it wait until its first page is there. */
  loadAfter = async (): Promise<void> => {};

  log: LogProvider["log"] = (_configuration, _tagPool, _level, method, message, _tags, details) => {
    if (method !== "error") return;
    const error = details.find((detail) => detail instanceof Error);
    // Made here and not when the kit has come, so that its stack leads to the logging call.
    const reported = error ?? new Error(String(message));
    const context = error && { errorMessage: message };
    this.withKit((kit) => kit.addError(reported, context));
  };

  setTrackingEnabled(isEnabled: boolean): void {
    this.withKit((kit) => kit.setTrackingConsent(consentOf(isEnabled)));
  }

  updateContextProperty({ key, value }: { key: string; value: unknown }): void {
    if (!this.running)
      console.error("Global context should only be updated after Datadog RUM is initialized.");
    this.withKit((kit) => kit.setGlobalContextProperty(key, value));
  }

  /** Calls reach the kit in their order, those from before it has loaded included. */
  private withKit(call: (kit: DatadogRum) => void): void {
    this.kit ??= this.loadAfter()
      .then(() => import("@datadog/browser-rum"))
      .then(({ datadogRum }) => datadogRum);
    this.kit.then(call).catch((error: unknown) => {
      this.kit = undefined;
      this.running = undefined;
      // Through a logger it would come back here.
      console.error("Error tracking could not be loaded.", error);
    });
  }
}

/** One for all loggers, since a page can be monitored only once. */
export const datadogLogProvider = new DatadogLogProvider();
