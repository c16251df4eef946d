/*
 * Works out the class name, style and appearance of a seat from its state, its rule and the
 * config. The class name and the appearance both start from getState, so they can't disagree about
 * whether a seat is available or chosen. getSeatLookKey uses the same state, which lets seats that
 * look alike be grouped.
 */
import { SeatAvailabilityStatus } from "ulk-domain/sales-api/contract";
import { isSeatSelectable } from "ulk-domain/seats";
import type { SeatPickerConfig } from "../../../frame/settings/defaultSeatPickerConfig.ts";
import type { SeatAppearance } from "../../../frame/settings/seatPickerVocabulary.ts";
import { getSeatAppearance } from "../appearance/getSeatAppearance.ts";
import type { SeatLookState } from "../appearance/getSeatAppearance.ts";
import { getSeatModifiers, getSeatStyle, seatCss } from "../appearance/seatClasses.ts";
import type { HallSeat } from "./createHall.ts";

/** What the styles of a chain find on a seat. */
export interface SeatLook {
  className: string;
  style: React.CSSProperties;
  /**
   * Without the hover colours, even if the style has them.
   */
  appearance: SeatAppearance;
}

/**
 * A colour without a hover variant stays as it is.
 */
const getHoveredAppearance = (appearance: SeatAppearance): SeatAppearance => ({
  ...appearance,
  iconFillColor: appearance.iconFillColorHover ?? appearance.iconFillColor,
  iconStrokeColor: appearance.iconStrokeColorHover ?? appearance.iconStrokeColor,
  labelFillColor: appearance.labelFillColorHover ?? appearance.labelFillColor,
});

/**
 * Whether the seat is chosen comes from the argument, as the state of a HallSeat always says
 * false.
 */
const getState = ({ seat, state }: HallSeat, isSelected = false): SeatLookState => ({
  type: seat.type,
  isAvailable: isSeatSelectable(state),
  isSelected,
  isFriend: state.isFriend,
  isHouse: state.availabilityStatus === SeatAvailabilityStatus.House,
});

/** Equal for all seats that look alike. */
export const getSeatLookKey = (hallSeat: HallSeat) => {
  // Neither choice nor hovering is part of the key, so it only groups seats that are equal in
  // both. Without a rule it ends in "undefined".
  const { type, isAvailable, isFriend, isHouse } = getState(hallSeat);
  return `${type} ${isAvailable} ${isFriend} ${isHouse} ${hallSeat.rule?.id}`;
};

export const getSeatClassName = (hallSeat: HallSeat, isSelected?: boolean) =>
  seatCss.block(
    getSeatModifiers(getState(hallSeat, isSelected)),
    hallSeat.rule?.customisations.className,
  );

export const getSeatLook = (
  hallSeat: HallSeat,
  { seats }: SeatPickerConfig,
  isSelected?: boolean,
  isHovered?: boolean,
): SeatLook => {
  const appearance = getSeatAppearance(
    getState(hallSeat, isSelected),
    seats.appearance,
    hallSeat.rule?.customisations.appearance,
  );
  return {
    className: getSeatClassName(hallSeat, isSelected),
    style: getSeatStyle(isHovered ? getHoveredAppearance(appearance) : appearance),
    appearance,
  };
};
