/*
 * Completes the themes with their defaults once, when the module loads, and writes the chosen one
 * to the page as CSS variables. The keys of the record are also the theme names that the address
 * accepts, so a new entry can be chosen without further changes.
 */
import {
  buildThemeVariables,
  buttonBorderWidthVariables,
  radiusVariables,
  setCssVariables,
  typographyVariables,
  withThemeDefaults,
} from "nolvi-mobile-core/theme";
import mirelune from "../../packages/nolvi-mobile/build-tools/tenants/mirelune/theme.json";
import orla from "../../packages/nolvi-mobile/build-tools/tenants/orla/theme.json";

type PartialTheme = Parameters<typeof withThemeDefaults>[0];

export type Mode = "Light" | "Dark";

const themes = {
  orla: withThemeDefaults(orla as PartialTheme),
  mirelune: withThemeDefaults(mirelune as PartialTheme),
  /** The theme of a chain without settings of its own. */
  standard: withThemeDefaults({
    modes: [
      { type: "Light", isDefault: true },
      { type: "Dark", isDefault: false },
    ],
  }),
};
export type ThemeName = keyof typeof themes;
/**
 * In the order of the record: its first key, "orla", is the default when the address names no
 * known theme.
 */
export const themeNames = Object.keys(themes) as ThemeName[];

/** Colours the page as the app does at its start. */
export const applyTheme = (name: ThemeName, type: Mode) => {
  const { modes, buttons, typography, radiusStyle, cardBorderWidth } = themes[name];
  const mode = modes.find((one) => one.type === type);
  setCssVariables({
    ...buildThemeVariables(modes, buttons, mode),
    ...radiusVariables(radiusStyle),
    ...typographyVariables(typography),
    ...buttonBorderWidthVariables(buttons),
    "card-border-width": `${cardBorderWidth}px`,
  });
  // "Dark" becomes "dark", the CSS keyword, so that the browser's own controls and scrollbars
  // match.
  document.documentElement.style.colorScheme = type.toLowerCase();
};
