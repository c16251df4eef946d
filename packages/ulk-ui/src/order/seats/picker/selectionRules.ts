/*
 * Checks a choice of seats against the rules that are switched on and gives each broken rule its
 * text. The settings are turned into a list of rules, validateSeatSelection runs them on the hall
 * and the seats, and the names it returns are paired with messages from the display texts. Nothing
 * is kept between calls.
 */
import type { Seat } from "ulk-domain/sales-api/contract";
import {
  cannotLeaveGapsBetweenSelectedSeatsRule,
  cannotLeaveSingleSeatGapFromAisleRule,
  cannotLeaveSingleSeatGapFromUnavailableSeatRule,
  mustFillSofaSeatsRule,
  mustRespectSeatSelectionLimitsRule,
  mustSelectAssociatedWheelchairSeatRule,
  SeatSelectionRuleName,
  validateSeatSelection,
} from "ulk-domain/seats";
import type { SeatMapData } from "ulk-domain/seats";
import type { SeatPickerConfig } from "../../../frame/settings/defaultSeatPickerConfig.ts";
import type { SeatPickerDisplayText } from "../../../frame/settings/defaultSeatPickerDisplayText.ts";

type RuleSettings = SeatPickerConfig["selectionRules"];

/** In the order in which their messages are shown. */
const getEnabledSeatSelectionRules = (settings: RuleSettings) => {
  const {
    cannotLeaveGapsBetweenSelectedSeats: gaps,
    cannotLeaveSingleSeatGapFromAisle: aisle,
    cannotLeaveSingleSeatGapFromUnavailableSeat: unavailable,
    mustFillSofaSeats: sofas,
    mustRespectSeatSelectionLimits: limits,
    mustSelectAssociatedWheelchairSeat: wheelchair,
  } = settings;
  // A rule that is switched off gives an empty array, which flat() removes, so the list holds only
  // rules. The last two take no options.
  return [
    gaps.enabled ? cannotLeaveGapsBetweenSelectedSeatsRule(gaps.options) : [],
    aisle.enabled ? cannotLeaveSingleSeatGapFromAisleRule(aisle.options) : [],
    unavailable.enabled ? cannotLeaveSingleSeatGapFromUnavailableSeatRule(unavailable.options) : [],
    sofas.enabled ? mustFillSofaSeatsRule(sofas.options) : [],
    limits.enabled ? mustRespectSeatSelectionLimitsRule() : [],
    wheelchair.enabled ? mustSelectAssociatedWheelchairSeatRule() : [],
  ].flat();
};

/**
 * The type makes the compiler refuse a rule without an entry here, or an entry that isn't the key
 * of a display text. A new rule needs a line here as well as in the list above.
 */
const messageKeys = {
  CannotLeaveGapsBetweenSelectedSeats: "errorGapBetweenSelectedSeatsMessage",
  CannotLeaveSingleSeatGapFromAisle: "errorSingleSeatGapFromAisleMessage",
  CannotLeaveSingleSeatGapFromUnavailableSeat: "errorSingleSeatGapFromUnavailableSeatMessage",
  MustFillSofaSeats: "errorEntireSofaNotSelectedMessage",
  MustSelectAssociatedWheelchairSeat: "errorCompanionSeatNotSelectedMessage",
  MustRespectSeatSelectionLimits: "errorNotAllSeatsSelectedMessage",
} as const satisfies Record<SeatSelectionRuleName, keyof SeatPickerDisplayText>;

/**
 * The limits rule has two texts. With 0 seats chosen the guest is told that none are selected;
 * with 1 or more, the text from the table says that not all are.
 */
const getViolatedRuleMessage = (
  name: SeatSelectionRuleName,
  selectedSeatCount: number,
  texts: SeatPickerDisplayText,
) =>
  name === SeatSelectionRuleName.MustRespectSeatSelectionLimits && selectedSeatCount === 0
    ? texts.errorNoSeatsSelectedMessage
    : texts[messageKeys[name]];

/**
 * The name is kept beside the message because SeatPicker looks for the limits rule by it to colour
 * its counter.
 */
export interface SeatSelectionViolation {
  name: SeatSelectionRuleName;
  message: string;
}

/** Whether the seats can be booked, with a message for each rule that they break. */
export const validateSelectedSeats = (
  settings: RuleSettings,
  texts: SeatPickerDisplayText,
  data: SeatMapData,
  selectedSeats: readonly Seat[],
) => {
  const rules = getEnabledSeatSelectionRules(settings);
  const { isValid, violatedRules } = validateSeatSelection(rules, data, selectedSeats);
  return {
    isValid,
    violatedRules: violatedRules.map((name): SeatSelectionViolation => ({
      name,
      message: getViolatedRuleMessage(name, selectedSeats.length, texts),
    })),
  };
};
