/** The chain as its build files and its content system name and show it. */
export interface Chain {
  name: string;
  version: string;
  logo: string;
  /**
   * Taken from the first mode of the selected theme: `name` is its primary colour, `line` the
   * border of its cards.
   */
  colours: { name: string; heading: string; line: string };
  /** The addresses of its servers. */
  servers: { authTokens: string; sales: string; media: string };
  regionCode: string;
}

const readJson = async (address: string) => {
  const answer = await fetch(address);
  // `fetch` also resolves for statuses such as 404, so without this check an error's body would be
  // parsed as data.
  if (!answer.ok) throw new Error(`${address} answered ${answer.status}.`);
  return answer.json();
};

/**
 * Reads two files from the app's own origin side by side, then the configuration, whose address
 * comes from the second. If one of the three fails, the whole promise rejects.
 */
export const loadChain = async (): Promise<Chain> => {
  const [appInfo, tenant] = await Promise.all([
    readJson("/app-info.json"),
    readJson("/tenant-mobile-config.json"),
  ]);
  const { configuration, languages, themes } = await readJson(
    `${tenant.domain.cmsApiTenantUrl}/api/v1/sales-channels/mobile/configuration`,
  );
  const { theme, assets } = themes.allAssetsAndThemes[themes.selectedThemeName];
  const { primary, typography, border } = theme.modes[0].colorScheme;
  // The configuration is kept per language; the variant of the primary language is the one read.
  const { shared } = configuration.languageVariantConfiguration[languages.primaryLanguageTag];
  const { wexelOstrel, wexelCdnUrl } = shared.initial.services;
  return {
    name: appInfo.appName,
    version: appInfo.version,
    logo: assets.shared.cinemaLogos.light,
    colours: {
      name: primary,
      heading: typography.heading,
      line: border.card,
    },
    servers: {
      authTokens: tenant.domain.authTokenApiDomain,
      sales: wexelOstrel.url,
      media: wexelCdnUrl,
    },
    regionCode: wexelOstrel.regionCode,
  };
};
