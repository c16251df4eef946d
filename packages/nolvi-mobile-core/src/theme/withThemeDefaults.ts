/*
 * Completes a partial theme, so that code such as buildThemeVariables finds all colours, fonts and
 * buttons. General settings are merged over defaultTheme, while modes and buttons are worked out
 * separately and replace what the merge gave. Modes of an unknown type are dropped, the others get
 * the colours of their type, and at last one is made the default if none is.
 */
import { deepMerge, isPlainObject } from "ulk-domain/records";
import type { ColorScheme, PartialTheme, Theme, ThemeMode } from "../content/Theme.ts";
import { withoutEmptyRecords } from "../content/withoutAbsent.ts";
import {
  ColorPalette,
  RadiusStyle,
  ThemeButtonType,
  ThemeModeType,
} from "../defaults/vocabulary.ts";

/**
 * Stands for several colours at once. A theme that sets only its primary colour keeps this one for
 * the secondary colour, the secondary button's text and the focus ring.
 */
const brand = "#0091ff";

const commonColors = {
  primary: brand,
  secondary: brand,
  buttons: [
    { type: ThemeButtonType.Primary, colorPalette: ColorPalette.Primary, text: "#ffffff" },
    { type: ThemeButtonType.Secondary, colorPalette: ColorPalette.Secondary, text: brand },
  ],
  notification: { error: "#f70624", success: "#00ac00", warning: "#ffa300" },
  accessibility: { focusRing: brand },
  heroAttributes: [],
};

/**
 * Also decides which modes are known: withThemeDefaults drops a mode whose type has no entry here,
 * before withDefaultColors looks up its colours.
 */
const defaultColorSchemes: Record<ThemeModeType, ColorScheme> = {
  [ThemeModeType.Light]: {
    ...commonColors,
    accent: "#ff7a1f",
    background: { screen: "#ffffff", card: "#ffffff", input: "#ffffff", header: "#1e2129" },
    border: { card: "#dddddd", input: "#484a52" },
    typography: {
      header: "#ffffff",
      heading: "#0e0e0f",
      label: "#0e0e0f",
      paragraph: "#0e0e0f",
      supporting: "#5a5d66",
    },
  },
  [ThemeModeType.Dark]: {
    ...commonColors,
    accent: "#ce7e00",
    background: { screen: "#0e0e0f", card: "#1e2129", input: "#1e2129", header: "#1e2129" },
    border: { card: "#5a5d66", input: "#484a52" },
    typography: {
      header: "#ffffff",
      heading: "#ffffff",
      label: "#f5f6fa",
      paragraph: "#ffffff",
      supporting: "#f5f6fa",
    },
  },
};

const fontFamily = "Roboto, -apple-system, BlinkMacSystemFont, sans-serif, Arial, Helvetica";

type PartialMode = NonNullable<PartialTheme["modes"]>[number];

/**
 * The buttons serve one by one, each only if the theme has none of its type. No modes are added: a
 * theme without modes stays without.
 */
const defaultTheme: Theme = {
  radiusStyle: RadiusStyle.Rounded,
  cardBorderWidth: 1,
  typography: {
    fontWeights: { button: 400, heading: 500, label: 400, paragraph: 400, supporting: 400 },
    fontFamilyGroups: { heading: fontFamily, body: fontFamily },
  },
  buttons: [
    { borderWidth: 1, isFilled: true, type: ThemeButtonType.Primary },
    { borderWidth: 1, isFilled: false, type: ThemeButtonType.Secondary },
  ],
  modes: [],
  seatMapRules: [],
};

/**
 * A mode counts as a default one unless it says otherwise, so several can. The first mode has to
 * stand in only when all of them say false.
 */
const withDefaultColors = ({
  type,
  isDefault = true,
  colorScheme = {},
}: PartialMode): ThemeMode => ({
  type,
  isDefault,
  colorScheme: deepMerge<ColorScheme>(defaultColorSchemes[type], withoutEmptyRecords(colorScheme)),
});

/** The app has no colours without a default mode: the first one stands in for it. */
const withDefaultMode = (modes: readonly ThemeMode[]) =>
  modes.some(({ isDefault }) => isDefault)
    ? modes
    : modes.map((mode, index) => ({ ...mode, isDefault: index === 0 }));

/** Adds defaults to a theme. Lists are kept as they are, except for button colours. */
export const withThemeDefaults = ({
  modes = [],
  buttons = [],
  typography,
  ...theme
}: PartialTheme): Theme => ({
  // Some editors' tools write an empty record as a list.
  ...deepMerge<Theme>(defaultTheme, { ...theme, ...(isPlainObject(typography) && { typography }) }),
  buttons: [
    ...buttons,
    ...defaultTheme.buttons.filter(({ type }) => !buttons.some((button) => button.type === type)),
  ],
  modes: withDefaultMode(
    modes.filter(({ type }) => type in defaultColorSchemes).map(withDefaultColors),
  ),
});
