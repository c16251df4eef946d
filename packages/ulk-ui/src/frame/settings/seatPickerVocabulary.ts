import type { TranslatableText } from "ulk-domain/sales-api/contract";
import type { SeatType } from "ulk-domain/sales-api/contract";

/** Where the screen is in the seat map. For `Top` the whole plan is rotated. */
export const ScreenPosition = { Top: "Top", Bottom: "Bottom" } as const;
export type ScreenPosition = keyof typeof ScreenPosition;

export const RowLabelShape = { Round: "Round", Rectangle: "Rectangle" } as const;
export type RowLabelShape = keyof typeof RowLabelShape;

export const LegendPosition = { Top: "Top", Bottom: "Bottom" } as const;
export type LegendPosition = keyof typeof LegendPosition;

export const ZoomButtonsPosition = { Auto: "Auto", Top: "Top", Bottom: "Bottom" } as const;
export type ZoomButtonsPosition = keyof typeof ZoomButtonsPosition;

/** How a seat is drawn. Missing fields are taken from more general appearances. */
export interface SeatAppearance {
  iconName?: string;
  iconFillColor?: string;
  iconFillColorHover?: string;
  iconStrokeColor?: string;
  iconStrokeColorHover?: string;
  showLabels?: boolean;
  labelFillColor?: string;
  labelFillColorHover?: string;
  labelOffsetX?: number;
  labelOffsetY?: number;
}

export interface SeatAppearanceSet {
  default?: SeatAppearance;
  selected?: SeatAppearance;
  unavailable?: SeatAppearance;
  house?: SeatAppearance;
}

/** A different appearance for seats that match all criteria. */
export interface SeatAppearanceRule {
  id: string;
  criteria: {
    areaNumbers?: readonly number[];
    rowNumbers?: readonly number[];
    columnNumbers?: readonly number[];
    /** Head office keys or names. */
    areaCategories?: readonly string[];
    seatLayoutIds?: readonly string[];
    siteIds?: readonly string[];
    seatTypes?: readonly (SeatType | "Friend")[];
  };
  customisations: { className?: string; appearance?: SeatAppearanceSet };
}

export interface LegendItem {
  label: string | TranslatableText;
  seatType: SeatType;
  showAsUnavailable?: boolean;
  showAsSelected?: boolean;
  showAsFriend?: boolean;
  showAsHouse?: boolean;
  customIconName?: string;
  iconFillColor?: string;
  customClass?: string;
  appearanceRuleId?: string;
  /** Also when no such seat is in the plan. */
  alwaysShow?: boolean;
}
