/*
 * Turns seats into text for display and for screen readers. Lists are first grouped into runs of
 * neighbouring seats, and a longer run is shown by its first and last label. The joined text and
 * the list with placeholders are both built from those runs, so they name the same seats alike.
 * The wording comes from the given texts, which the formatter fills in.
 */
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { intersperse } from "ulk-domain/records";
import { SeatType } from "ulk-domain/sales-api/contract";
import type { OrderSeat, Seat } from "ulk-domain/sales-api/contract";
import type { AccessibilityText } from "../../../frame/settings/defaultAccessibilityText.ts";
import type { GlobalDisplayText } from "../../../frame/settings/defaultGlobalDisplayText.ts";
import type { I18nFormatter } from "../../../texts/I18nFormatter.ts";
import { getSeatNumber, groupConsecutiveSeats } from "./groupConsecutiveSeats.ts";
import type { LabelledSeat } from "./groupConsecutiveSeats.ts";

export type SeatTexts = GlobalDisplayText["seat"];

/** Such as "F6". */
export const formatSeatLabel = (seat: LabelledSeat, texts: SeatTexts, i18n: I18nFormatter) =>
  i18n.template(texts.labelFormat, { seatLabel: getSeatNumber(seat), rowLabel: seat.rowLabel });

/**
 * Grouping also sorts, so the order of the given seats doesn't matter. F8, F6, F11 and F7 in
 * neighbouring columns, but for a gap before F11, give two entries: F6 to F8, and F11.
 */
const formatRuns = (seats: readonly LabelledSeat[], texts: SeatTexts, i18n: I18nFormatter) =>
  groupConsecutiveSeats(seats).map((run) => {
    const [firstSeatLabel = "", lastSeatLabel] = [run[0], run.at(-1)].map(
      (seat) => seat && formatSeatLabel(seat, texts, i18n),
    );
    // In a run of one, first and last are the same seat, and a range would name it twice.
    return run.length > 1
      ? i18n.template(texts.groupFormat, { firstSeatLabel, lastSeatLabel })
      : firstSeatLabel;
  });

/** Such as "F6–F8, K11"; undefined without seats. */
export const formatSeatLabels = (
  seats: readonly LabelledSeat[],
  texts: SeatTexts,
  i18n: I18nFormatter,
) => (seats.length > 0 ? formatRuns(seats, texts, i18n).join(texts.groupSeparator) : undefined);

/** The chosen seats and a placeholder for each that is still missing, for `DisplayText`. */
export const formatSeatLabelsWithCount = (
  seats: readonly LabelledSeat[],
  texts: SeatTexts,
  i18n: I18nFormatter,
  count: number,
): DisplayTextLabel => {
  // Counts seats, not runs: with 5 to choose and A5, A6 and B2 chosen, 2 placeholders follow. Max
  // keeps the number at 0 when more are chosen than asked for.
  const missing = Array.from(
    { length: Math.max(0, count - seats.length) },
    () => texts.placeholderLabel,
  );
  // Separators become entries of their own here instead of being joined into one string.
  return intersperse([...formatRuns(seats, texts, i18n), ...missing], texts.groupSeparator).flat();
};

/** The names of the seats' areas, each once. */
export const formatAreaNames = (
  seats: readonly OrderSeat[],
  { areaNameSeparator }: SeatTexts,
  i18n: I18nFormatter,
) => {
  if (seats.length === 0) return undefined;
  // Sorted while the area numbers are still at hand, so the names follow the areas and not the
  // order of the seats.
  const names = seats
    .toSorted((one, other) => one.position.areaNumber - other.position.areaNumber)
    .map(({ areaName }) => i18n.translatable(areaName));
  // A Set keeps the first place of each value, so the order by area survives. It compares
  // translated names, so two areas with the same name appear once.
  return [...new Set(names)].join(areaNameSeparator);
};

/**
 * The satisfies clause makes the compiler ask for an entry per seat type, while "as const" keeps
 * the exact key names for the lookup below.
 */
const ariaLabelKeys = {
  [SeatType.Normal]: "normalSeatAriaLabelFormat",
  [SeatType.Wheelchair]: "wheelchairSeatAriaLabelFormat",
  [SeatType.Companion]: "companionSeatAriaLabelFormat",
  [SeatType.SofaLeft]: "sofaLeftSeatAriaLabelFormat",
  [SeatType.SofaMiddle]: "sofaMiddleSeatAriaLabelFormat",
  [SeatType.SofaRight]: "sofaRightSeatAriaLabelFormat",
} as const satisfies Record<SeatType, keyof AccessibilityText>;

/** What a screen reader says of a seat in the seat map. */
export const getSeatAriaLabel = (
  seat: Seat,
  isAvailable: boolean,
  accessibilityText: AccessibilityText,
  texts: SeatTexts,
  i18n: I18nFormatter,
) => {
  // Availability is decided first, so the type of an unavailable seat isn't announced. A type that
  // the table lacks gets the normal label.
  const key = isAvailable
    ? (ariaLabelKeys[seat.type] ?? ariaLabelKeys.Normal)
    : "unavailableSeatAriaLabelFormat";
  return i18n.template(accessibilityText[key], {
    formattedSeatLabel: formatSeatLabel(seat, texts, i18n),
  });
};
