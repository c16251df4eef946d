/*
 * Puts a finished config into effect outside React: the theme becomes CSS variables and fonts, the
 * domain goes to the token client, and the analytics keys go to the Google Analytics client. The
 * token part can also be called alone, as the start does before it has the content. The full
 * config then sets it once more.
 */
import { authTokenApiClient, ZavClientSalesChannel } from "nolvi-mobile-core/auth-token";
import { isAndroid, isIos } from "nolvi-mobile-core/device";
import { GoogleAnalyticsApiClient } from "nolvi-mobile-core/logs";
import {
  getLanguageVariantConfiguration,
  getStoredMobileConfigOverride,
  getThemeMode,
} from "nolvi-mobile-core/settings";
import type { MobileConfig, TenantDomain } from "nolvi-mobile-core/settings";
import {
  buildThemeVariables,
  buttonBorderWidthVariables,
  getTextZoomFactor,
  installFontFaces,
  radiusVariables,
  setCssVariables,
  typographyVariables,
} from "nolvi-mobile-core/theme";
import { tokenRequestLimits } from "ulk-domain/http";
import { createUuid } from "ulk-domain/records";

/** A developer may be trying a server that has tokens for each platform, or one that hasn't. */
const getSalesChannel = (domain: TenantDomain) => {
  const { platformZavTokenIdentifierEnabled } = getStoredMobileConfigOverride(domain);
  // With the flag set, iOS gives MobileIOS and Android gives MobileAndroid. Without it, or on
  // neither platform, the channel is Mobile.
  if (platformZavTokenIdentifierEnabled && isIos()) return ZavClientSalesChannel.MobileIOS;
  if (platformZavTokenIdentifierEnabled && isAndroid()) return ZavClientSalesChannel.MobileAndroid;
  return ZavClientSalesChannel.Mobile;
};

const applyTheme = ({ theme, tenantDomain, assets }: MobileConfig) => {
  const mode = getThemeMode(theme, tenantDomain);
  setCssVariables({
    ...buildThemeVariables(theme.modes, theme.buttons, mode),
    ...radiusVariables(theme.radiusStyle),
    ...typographyVariables(theme.typography),
    ...buttonBorderWidthVariables(theme.buttons),
    "card-border-width": `${theme.cardBorderWidth}px`,
  });
  // Without a mode the document keeps the colour scheme it has. The CSS keywords are lower case,
  // hence the conversion.
  if (mode) document.documentElement.style.colorScheme = mode.type.toLowerCase();
  installFontFaces(assets.fonts ?? []);
  // The factor is only known later, so it is set by itself and the rest of the theme doesn't wait
  // for it.
  void getTextZoomFactor().then((factor) =>
    setCssVariables({ "text-zoom-factor": String(factor) }),
  );
};

/** Page views are counted from nobody's phone over several runs. */
const visitId = createUuid();

const applyAnalytics = ({ configuration, systemLanguageTag }: MobileConfig) => {
  const variant = getLanguageVariantConfiguration(configuration, systemLanguageTag);
  const { measurementId, apiSecret } = variant?.shared.initial.services.googleAnalytics ?? {};
  // Both values are needed. If one is missing, the client isn't touched and keeps what an earlier
  // config gave it.
  if (measurementId && apiSecret)
    GoogleAnalyticsApiClient.update({ measurementId, apiSecret, clientId: visitId });
};

export const configureAuthTokens = (domain: TenantDomain) =>
  authTokenApiClient.update({
    apiDomain: domain.authTokenApiDomain,
    salesChannel: getSalesChannel(domain),
    ...tokenRequestLimits,
  });

/** To be called before anything renders with the settings or requests a token. */
export const applyMobileConfig = (config: MobileConfig) => {
  applyTheme(config);
  configureAuthTokens(config.tenantDomain);
  applyAnalytics(config);
};
