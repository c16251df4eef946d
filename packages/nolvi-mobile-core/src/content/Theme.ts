import type { DeepPartial } from "ulk-domain/records";
import type {
  ColorPalette,
  RadiusStyle,
  ThemeButtonType,
  ThemeModeType,
} from "../defaults/vocabulary.ts";

/** The colours of one mode, in which the app looks either light or dark. */
export interface ColorScheme {
  primary: string;
  secondary: string;
  accent: string;
  buttons: readonly { type: ThemeButtonType; colorPalette: ColorPalette; text: string }[];
  background: { screen: string; card: string; input: string; header: string };
  border: { card: string; input: string };
  notification: { error: string; warning: string; success: string };
  typography: {
    header: string;
    heading: string;
    label: string;
    paragraph: string;
    supporting: string;
  };
  accessibility: { focusRing: string };
  /** Colours of showtime attributes that stand out, by attribute. */
  heroAttributes: readonly { id: string; color: string }[];
}

export interface ThemeMode {
  type: ThemeModeType;
  isDefault: boolean;
  colorScheme: ColorScheme;
}

export interface ThemeButton {
  type: ThemeButtonType;
  isFilled: boolean;
  /** In pixels. */
  borderWidth: number;
}

/** How seats of one kind are drawn. */
export interface SeatLook {
  icon?: string;
  color?: string;
  hoverColor?: string;
  showOnLegend?: boolean;
  legendLabel?: string;
}

/** How seats of one state look; `all` stands behind the looks of single kinds. */
export interface SeatMapRuleStateAppearance {
  all?: SeatLook;
  normal?: SeatLook;
  wheelchair?: SeatLook;
  companion?: SeatLook;
  /** A whole sofa. It counts when none of its parts has a look of its own. */
  sofa?: Omit<SeatLook, "icon"> & { icons?: { left?: string; middle?: string; right?: string } };
  sofaLeft?: SeatLook;
  sofaMiddle?: SeatLook;
  sofaRight?: SeatLook;
}

/** Another look for the seats of one area category, or of all. */
export interface SeatMapRule {
  /** Its code or its name. */
  areaCategory?: string;
  available?: SeatMapRuleStateAppearance;
  selected?: SeatMapRuleStateAppearance;
  unavailable?: SeatMapRuleStateAppearance;
}

/** The whole look of the app. */
export interface Theme {
  radiusStyle: RadiusStyle;
  cardBorderWidth: number;
  buttons: readonly ThemeButton[];
  typography: {
    fontFamilyGroups: { heading?: string; body: string };
    fontWeights: Record<"button" | "heading" | "label" | "paragraph" | "supporting", number>;
  };
  modes: readonly ThemeMode[];
  seatMapRules: readonly SeatMapRule[];
}

/** A theme as chains write it: what they leave out has defaults. */
export interface PartialTheme extends Partial<Omit<Theme, "modes" | "typography">> {
  typography?: DeepPartial<Theme["typography"]>;
  modes?: readonly (Pick<ThemeMode, "type"> & {
    isDefault?: boolean;
    colorScheme?: DeepPartial<ColorScheme>;
  })[];
}

/** A font that the theme brings along. */
export interface FontFamily {
  family: string;
  fontFaces: readonly { source: string; style?: string; weight?: number }[];
}
