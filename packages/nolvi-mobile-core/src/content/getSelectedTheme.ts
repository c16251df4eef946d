import type { ConfigurationDocument } from "./documents.ts";

type Themes = ConfigurationDocument["themes"];

/**
 * The theme in force, with its pictures: the first usable one if the chain has chosen one that isn't there. Without any
 * the app has its own look, as guests buy tickets in whatever colours.
 */
export const getSelectedTheme = (
  themes: Partial<Themes> | undefined,
): Partial<Themes["allAssetsAndThemes"][string]> => {
  const { allAssetsAndThemes = {}, selectedThemeName = "" } = themes ?? {};
  const chosen = allAssetsAndThemes[selectedThemeName];
  return chosen?.theme
    ? chosen
    : (Object.values(allAssetsAndThemes).find((one) => one?.theme) ?? {});
};
