/*
 * Supplies what the styles of a seat need: its CSS block, modifiers from its state, and custom
 * properties from its appearance.
 */
import type { CSSProperties } from "react";
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { SeatAppearance } from "../../../frame/settings/seatPickerVocabulary.ts";
import type { SeatLookState } from "./getSeatAppearance.ts";

export const seatCss = cssBlock("wx-seat-picker-seat");

/**
 * Sets just one of selected, available and unavailable, with selected first: a chosen seat has
 * neither of the other two, even if isAvailable is false. The type becomes a modifier under its
 * own value, such as "Normal".
 */
export const getSeatModifiers = (state: SeatLookState) => {
  const availability = state.isAvailable ? "available" : "unavailable";
  return {
    [state.type]: true,
    [state.isSelected ? "selected" : availability]: true,
    friend: state.isFriend,
    house: state.isHouse,
  };
};

/** The colours of an appearance, for the styles of the icons. */
export const getSeatStyle = (appearance: SeatAppearance) =>
  ({
    "--seat-icon-fill-color": appearance.iconFillColor,
    "--seat-icon-fill-color-hover": appearance.iconFillColorHover,
    "--seat-icon-stroke-color": appearance.iconStrokeColor,
    "--seat-icon-stroke-color-hover": appearance.iconStrokeColorHover,
    "--seat-label-fill-color": appearance.labelFillColor,
    "--seat-label-fill-color-hover": appearance.labelFillColorHover,
  }) as CSSProperties;
