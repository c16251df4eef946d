/*
 * Connects the app's loggers to Datadog and tells the native SDK whether it may report. The
 * settings start from the build's configuration with tracking off, and the content system's
 * switches are then laid over them. One provider serves both loggers and gets the same settings
 * from each. The native side is told last, with the same decision as the web side.
 */
import { registerPlugin } from "@capacitor/core";
import { datadogLogProvider, logger } from "ulk-domain/logger";
import type { DatadogConfiguration } from "ulk-domain/logger";
import { whenFirstPageIsShown } from "ulk-ui/frame";
import type { SharedConfiguration } from "../content/documents.ts";
import { mobileAppLogger } from "../logs/loggers.ts";
import { LoggerName } from "../logs/MobileLogEntry.ts";
import { getStoredMobileConfigOverride } from "../settings/build-files/mobileConfigOverride.ts";
import type {
  DatadogTenantConfig,
  TenantDomain,
} from "../settings/build-files/TenantMobileConfig.ts";

type CmsSwitches = SharedConfiguration["initial"]["services"]["datadog"];

const TrackingConsent = { Granted: "granted", NotGranted: "not_granted" } as const;
const Datadog = registerPlugin<{ updateConsent: (options: { consent: string }) => Promise<void> }>(
  "Datadog",
);

/** The chain decides whether errors are reported, and for what share of visits. */
const applyDatadogSettings = (
  settings: DatadogConfiguration,
  cms: Partial<NonNullable<CmsSwitches>>,
): DatadogConfiguration => ({
  ...settings,
  trackingEnabled: cms.trackingEnabled ?? false,
  sessionSampleRate: cms.sessionSampleRate ?? settings.sessionSampleRate,
  sessionReplaySampleRate: cms.sessionReplaySampleRate ?? settings.sessionReplaySampleRate,
});

/**
 * Never rejects: a failure, for instance in a browser without the native plugin, is only logged
 * and leaves the web side's tracking as it is.
 */
const updateNativeConsent = async (isGranted: boolean | undefined) => {
  const consent = isGranted ? TrackingConsent.Granted : TrackingConsent.NotGranted;
  try {
    await Datadog.updateConsent({ consent });
    mobileAppLogger.info(`Successfully updated consent to ${consent}`);
  } catch (error) {
    mobileAppLogger.error("Failed to update Datadog consent for the native SDK.", error);
  }
};

interface ErrorTracking {
  domain: TenantDomain;
  datadogConfig: DatadogTenantConfig;
  datadogCmsConfig?: CmsSwitches;
}

/** Reports errors of the app and of the cinema layer. What the shell logs stays on the phone. */
export const startErrorTracking = ({ domain, datadogConfig, datadogCmsConfig }: ErrorTracking) => {
  // The configuration's own service and tracking switch are left unread.
  const { applicationId, clientToken, version } = datadogConfig;
  // Defaults replace only absent rates, so 0 stays 0.
  const { sessionSampleRate = 100, sessionReplaySampleRate = 20 } = datadogConfig;
  // An environment named "Orla Test" is reported as "orla-test".
  const built: DatadogConfiguration = {
    applicationId,
    clientToken,
    version,
    service: "nolvi-mobile",
    env: getStoredMobileConfigOverride(domain)
      .environmentName.trim()
      .toLowerCase()
      .replaceAll(/\s+/g, "-"),
    sessionSampleRate,
    sessionReplaySampleRate,
    trackingEnabled: false,
  };
  // Without switches from the content system, tracking stays off. With tracking on and a session
  // rate of 0, the 0 is kept and the replay rate still comes from the build.
  const settings = datadogCmsConfig ? applyDatadogSettings(built, datadogCmsConfig) : built;
  // Set before the provider is registered, so that it is in place when the provider receives its
  // settings.
  datadogLogProvider.loadAfter = whenFirstPageIsShown;
  const name = "DatadogLogProvider";
  mobileAppLogger.registerProvider(
    `${LoggerName.MobileCore}-${name}`,
    datadogLogProvider,
    settings,
  );
  logger.registerProvider(`${LoggerName.Ulk}-${name}`, datadogLogProvider, settings);
  // It may run already, and the guest have changed to a language without tracking.
  datadogLogProvider.setTrackingEnabled(settings.trackingEnabled);
  // By now the web side is set up; a caller that awaits this waits only for the native SDK.
  return updateNativeConsent(settings.trackingEnabled);
};
