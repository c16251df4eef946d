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

const getConsent = (isGranted: boolean) => (isGranted ? "granted" : "not-granted");

/** Errors in the console come from a logger, which reports them already. */
const isNotConsoleError: RumInitConfiguration["beforeSend"] = (event) =>
  event.type !== "error" || event.error.source !== "console";

const startSdk = (sdk: DatadogRum, { trackingEnabled, ...configuration }: DatadogConfiguration) =>
  sdk.init({
    ...configuration,
    site: "datadoghq.eu",
    defaultPrivacyLevel: "mask-user-input",
    trackingConsent: getConsent(trackingEnabled),
    trackResources: false,
    trackUserInteractions: false,
    beforeSend: isNotConsoleError,
  });

/** Reports logged errors to Datadog, whose SDK loads when it is first needed. */
export class DatadogLogProvider implements LogProvider<DatadogConfiguration> {
  private configuration: DatadogConfiguration | undefined;
  private sdk: Promise<DatadogRum> | undefined;
  private isStarted = false;

  initialise(configuration: DatadogConfiguration): void {
    const { applicationId, clientToken } = configuration;
    if (!applicationId || !clientToken)
      throw new Error(
        "DatadogConfiguration is missing required fields: applicationId and clientToken are mandatory.",
      );
    const { configuration: earlier = configuration } = this;
    if (earlier.applicationId !== applicationId || earlier.clientToken !== clientToken)
      throw new Error("Datadog RUM is already initialized with a different configuration.");
    this.configuration = configuration;
    this.withSdk(() => {});
  }

  /** The SDK is large: an app can delay it until its first page is shown. */
  loadAfter = async (): Promise<void> => {};

  log: LogProvider["log"] = (_configuration, _tagPool, _level, method, message, _tags, details) => {
    if (method !== "error") return;
    const error = details.find((detail) => detail instanceof Error);
    // Created before the SDK has loaded, so that its stack leads to the logging call.
    const reported = error ?? new Error(String(message));
    const context = error && { errorMessage: message };
    this.withSdk((sdk) => sdk.addError(reported, context));
  };

  setTrackingEnabled(isEnabled: boolean): void {
    this.withSdk((sdk) => sdk.setTrackingConsent(getConsent(isEnabled)));
  }

  updateContextProperty({ key, value }: { key: string; value: unknown }): void {
    if (!this.configuration)
      console.error("Global context should only be updated after Datadog RUM is initialized.");
    this.withSdk((sdk) => sdk.setGlobalContextProperty(key, value));
  }

  /** Calls reach the SDK in order, also those made before it has loaded. */
  private withSdk(call: (sdk: DatadogRum) => void): void {
    this.sdk ??= this.loadAfter()
      .then(() => import("@datadog/browser-rum"))
      .then(({ datadogRum }) => datadogRum);
    const run = (sdk: DatadogRum) => {
      if (this.configuration && !this.isStarted) {
        startSdk(sdk, this.configuration);
        this.isStarted = true;
      }
      call(sdk);
    };
    this.sdk.then(run).catch((error: unknown) => {
      // The next call tries again: there may have been no network.
      this.sdk = undefined;
      // A logger would call this provider again.
      console.error("Error tracking could not be loaded.", error);
    });
  }
}

/** One for all loggers, since a page can be monitored only once. */
export const datadogLogProvider = new DatadogLogProvider();
