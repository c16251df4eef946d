/** The chain as its build files and its content system name and show it. */
export interface Chain {
  name: string;
  version: string;
  logo: string;
  colour: string;
}

const readJson = async (address: string) => {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`${address} answered ${answer.status}.`);
  return answer.json();
};

export const loadChain = async (): Promise<Chain> => {
  const [appInfo, tenant] = await Promise.all([
    readJson("/app-info.json"),
    readJson("/tenant-mobile-config.json"),
  ]);
  const { themes } = await readJson(
    `${tenant.domain.cmsApiTenantUrl}/api/v1/sales-channels/mobile/configuration`,
  );
  const { theme, assets } = themes.allAssetsAndThemes[themes.selectedThemeName];
  return {
    name: appInfo.appName,
    version: appInfo.version,
    logo: assets.shared.cinemaLogos.light,
    colour: theme.modes[0].colorScheme.primary,
  };
};
