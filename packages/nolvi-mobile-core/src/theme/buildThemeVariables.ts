/*
 * Turns a theme into flat records of CSS variable names and values, which setCssVariables can
 * write to the page with its prefix. For colours, buildThemeVariables takes one mode, derives a
 * scale of shades from each of the two brand colours, and hands these scales and the mode's greys
 * to helpers for single groups. Their records are spread into one, so a later group wins wherever
 * two give the same name. Radii, fonts and button border widths don't depend on the mode and have
 * functions of their own.
 */
import { logger } from "ulk-domain/logger";
import { toKebabCase } from "ulk-domain/records";
import type { ColorScheme, Theme, ThemeButton, ThemeMode } from "../content/Theme.ts";
import { ColorPalette, RadiusStyle, ThemeModeType } from "../defaults/vocabulary.ts";
import { darkenColor, shadeColor } from "./shadeColor.ts";

export type Variables = Record<string, string>;
/**
 * Not all scales have the same steps: the greys have no 0, and buildScale gives no 750 or 850. A
 * step that is absent would reach the style sheet as the text "undefined", since named turns each
 * value into a string.
 */
type Scale = Record<number, string>;

/**
 * Percentages for shadeColor, by step; 500 is the colour itself. In light mode step 600 of #0091ff
 * lies 20% towards black: 145 becomes 116 and 255 becomes 204, which gives #0074cc.
 */
const shades = {
  0: -80,
  100: -65,
  200: -50,
  300: -35,
  400: -20,
  500: 0,
  600: 20,
  700: 35,
  800: 50,
  900: 65,
  1000: 80,
};

const buildScale = (color: string, mode: ThemeModeType): Scale =>
  Object.fromEntries(
    Object.entries(shades).map(([step, percentage]) => [step, shadeColor(color, mode, percentage)]),
  );

const lightGreys: Scale = {
  100: "#f5f6fa",
  200: "#eff0f4",
  300: "#e6e7eb",
  400: "#d7d9e0",
  500: "#c9cdd6",
  600: "#878c99",
  700: "#5a5d66",
  750: "#5a5d66",
  800: "#484a52",
  850: "#484a52",
  900: "#323642",
  1000: "#1e2129",
};

/**
 * Steps that change places in dark mode, so that 100 stays the grey nearest to the background. The
 * steps not listed here, 500, 600, 750 and 850, have the same grey in both modes.
 */
const swappedSteps: [number, number][] = [
  [100, 1000],
  [200, 900],
  [300, 800],
  [400, 700],
];

/**
 * The swapped steps must come after the light ones to replace them: 100 becomes #1e2129 and 1000
 * becomes #f5f6fa.
 */
const darkGreys: Scale = {
  ...lightGreys,
  ...Object.fromEntries(
    swappedSteps.flatMap(([one, other]) => [
      [one, lightGreys[other]],
      [other, lightGreys[one]],
    ]),
  ),
};

const greyScales = { [ThemeModeType.Light]: lightGreys, [ThemeModeType.Dark]: darkGreys };

/** Puts a name before each key, as CSS writes it. */
const named = (prefix: string, values: object): Variables =>
  Object.fromEntries(
    Object.entries(values).map(([key, value]) => [`${prefix}-${toKebabCase(key)}`, String(value)]),
  );

/**
 * Each notification colour also gets a pale companion, 80% of the way to the background: in light
 * mode #f70624 gives #fdcdd3.
 */
const getNotificationVariables = ({ notification }: ColorScheme, mode: ThemeModeType) => ({
  ...named("color-notification", notification),
  ...Object.fromEntries(
    Object.entries(notification).map(([name, color]) => [
      `color-notification-accent-${name}`,
      shadeColor(color, mode, -80),
    ]),
  ),
});

/**
 * The wings are darkened in both modes, as darkenColor knows no mode: #ff7a1f becomes #cc6219.
 */
const getPromotedTagVariables = ({ accent, secondary }: ColorScheme) =>
  named("color-promoted-tag", {
    backgroundAccent: accent,
    wingsAccent: darkenColor(accent, 20),
    backgroundSecondary: secondary,
    wingsSecondary: darkenColor(secondary, 20),
  });

/**
 * These buttons take no brand shades, apart from the focus colour. Their greys come from the
 * mode's own scale, so the same steps suit light and dark.
 */
const getQuietButtonVariables = (colors: ColorScheme, grey: Scale) => ({
  ...named("color-button-disabled", {
    background: grey[300],
    borderColor: grey[400],
    text: grey[600],
  }),
  ...named("color-button-tertiary", {
    text: colors.typography.label,
    background: colors.background.card,
    backgroundHover: grey[100],
    backgroundActive: grey[200],
    borderColor: colors.border.card,
    borderColorHover: grey[400],
    borderColorActive: grey[400],
    boxShadowFocusColor: colors.primary,
  }),
});

/**
 * A filled button moves within the strong shades, from 500 to 300 on hover and 600 when pressed.
 * Any other starts on the colour of the card beneath it and takes the faint shades 0 and 100. The
 * text colour is the same in all these states.
 */
const getButtonVariables = (
  { type, text }: ColorScheme["buttons"][number],
  scale: Scale,
  isFilled: boolean,
  ground: string,
) =>
  named(`color-button-${toKebabCase(type)}`, {
    text,
    borderColor: scale[500],
    boxShadowFocusColor: scale[500],
    borderColorHover: scale[300],
    borderColorActive: scale[600],
    background: isFilled ? scale[500] : ground,
    backgroundHover: isFilled ? scale[300] : scale[0],
    backgroundActive: isFilled ? scale[600] : scale[100],
  });

const getOtherColors = (colors: ColorScheme): Variables => {
  const { accent, background, border, typography, accessibility } = colors;
  // Only the groups named here are passed on; a new group of the colour scheme needs an entry. A
  // plain string gives one variable, such as color-accent, and a record gives one for each key,
  // such as color-accessibility-focus-ring.
  const groups = { accent, background, border, typography, accessibility };
  return Object.assign(
    {},
    ...Object.entries(groups).map(([name, value]) =>
      typeof value === "string"
        ? named("color", { [name]: value })
        : named(`color-${toKebabCase(name)}`, value),
    ),
  ) as Variables;
};

/** All colours of a mode, for the style sheets. */
export const buildThemeVariables = (
  modes: readonly ThemeMode[],
  themeButtons: readonly ThemeButton[],
  mode = modes.find(({ isDefault }) => isDefault),
): Variables | undefined => {
  // A caller may pass a mode that isn't the default one. Without that argument the first default
  // mode counts, and a theme without one gets no colours at all.
  if (!mode) {
    logger.info("No theme mode found");
    return undefined;
  }
  const { type, colorScheme: colors } = mode;
  const { primary, secondary } = colors;
  const grey = greyScales[type];
  const scales = {
    [ColorPalette.Primary]: buildScale(primary, type),
    [ColorPalette.Secondary]: buildScale(secondary, type),
  };
  // The transparent colour is the primary one with two more digits for its opacity, 0x50 of 0xff
  // or about 31%, so the primary colour has to be written with six digits. A button that the theme
  // doesn't list counts as not filled.
  return {
    "color-primary": primary,
    "color-primary-transparent": `${primary}50`,
    ...named("color-primary", { ...scales.Primary, 550: primary, 575: primary }),
    "color-secondary": secondary,
    ...named("color-secondary", scales.Secondary),
    ...getNotificationVariables(colors, type),
    ...getPromotedTagVariables(colors),
    ...getQuietButtonVariables(colors, grey),
    ...Object.assign(
      {},
      ...colors.buttons.map((button) =>
        getButtonVariables(
          button,
          button.colorPalette === ColorPalette.Primary ? scales.Primary : scales.Secondary,
          themeButtons.find((themeButton) => themeButton.type === button.type)?.isFilled ?? false,
          colors.background.card,
        ),
      ),
    ),
    ...getOtherColors(colors),
    ...named("color-grey", grey),
  };
};

const radii: Record<RadiusStyle, [large: string, medium: string, small: string]> = {
  [RadiusStyle.Straight]: ["0", "0", "0"],
  [RadiusStyle.Rounded]: ["8px", "5px", "3px"],
  [RadiusStyle.FullRounded]: ["24px", "14px", "7px"],
};

export const radiusVariables = (style: RadiusStyle): Variables => {
  // A style outside the table leaves all three undefined and throws. Straight corners pass,
  // because "0" is a string that isn't empty.
  const [large, medium, small] = radii[style] ?? [];
  if (!large || !medium || !small) throw new Error("Invalid border radius style");
  return named("border-radius", { large, medium, small });
};

/**
 * Without a heading font its variable is left out, as named would otherwise write "undefined" as
 * the font's name.
 */
export const typographyVariables = ({
  fontFamilyGroups: { heading, body },
  fontWeights,
}: Theme["typography"]): Variables => ({
  ...named("font-family", { body, ...(heading && { heading }) }),
  ...named("font-weight", fontWeights),
});

/**
 * If a type occurs twice, the width of its last entry counts.
 */
export const buttonBorderWidthVariables = (buttons: readonly ThemeButton[]): Variables =>
  Object.fromEntries(
    buttons.map(({ type, borderWidth }) => [
      `button-${toKebabCase(type)}-border-width`,
      `${borderWidth}px`,
    ]),
  );
