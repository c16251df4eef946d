/*
 * Finds the rule that decides each seat's look, narrowing from site and layout to area, row and
 * seat. The result maps seat ids to rules, and a seat that no rule matches has no entry. Rules
 * enter the map in reverse: a later entry replaces an earlier one with the same key, so the first
 * rule in the list is the one that stays.
 */
import type { SeatMapData } from "ulk-domain/seats";
import type {
  AreaCategory,
  Seat,
  SeatLayoutArea,
  SeatLayoutRow,
} from "ulk-domain/sales-api/contract";
import type { SeatAppearanceRule } from "../../../frame/settings/seatPickerVocabulary.ts";

/**
 * An empty list is not the same as a missing one: it matches no seat at all.
 */
type Criteria = SeatAppearanceRule["criteria"];

/** A criterion that is left out holds for every seat. */
const isListed = <Value>(list: readonly Value[] | undefined, ...values: (Value | undefined)[]) =>
  !list || list.some((value) => values.includes(value));

/** Chains name an area by its code, or in their own language. */
const getNames = ({ hopk, name: { text } }: AreaCategory) => [hopk, text];

const isAreaMatch = (
  { areaCategories, areaNumbers }: Criteria,
  { number, areaCategoryId }: SeatLayoutArea,
  data: SeatMapData,
) => {
  // May be undefined, and then the area passes whatever areaCategories asks for; only areaNumbers
  // can still exclude it.
  const category = data.areaCategories.find(({ id }) => id === areaCategoryId);
  return (
    isListed(areaNumbers, number) && (!category || isListed(areaCategories, ...getNames(category)))
  );
};

/**
 * A friend's seat counts as "Friend" alone, so a rule for "Normal" passes it by even if that is
 * its type.
 */
const isSeatMatch = ({ seatTypes, columnNumbers }: Criteria, seat: Seat, isFriend: boolean) =>
  isListed(seatTypes, isFriend ? "Friend" : seat.type) &&
  isListed(columnNumbers, seat.position.columnNumber);

/** The seats that a rule is for. */
const getSeatsMatchingAppearanceRule = (
  { criteria }: SeatAppearanceRule,
  data: SeatMapData,
): Seat[] => {
  const { seatLayout, siteId, friendSeatIds = [] } = data;
  // Site and layout hold for the whole map, so a mismatch ends the search before any area is
  // looked at.
  if (!isListed(criteria.siteIds, siteId)) return [];
  if (!isListed(criteria.seatLayoutIds, seatLayout.id)) return [];
  const isRowMatch = ({ number }: SeatLayoutRow) => isListed(criteria.rowNumbers, number);
  return seatLayout.areas
    .filter((area) => isAreaMatch(criteria, area, data))
    .flatMap(({ rows }) => rows ?? [])
    .filter(isRowMatch)
    .flatMap(({ seats }) => seats)
    .filter((seat) => isSeatMatch(criteria, seat, friendSeatIds.includes(seat.id)));
};

/** Of several rules for a seat, the first one wins. */
export const getAppearanceRulesBySeatId = (
  rules: readonly SeatAppearanceRule[],
  data: SeatMapData,
): ReadonlyMap<string, SeatAppearanceRule> =>
  new Map(
    rules
      .toReversed()
      .flatMap((rule) =>
        getSeatsMatchingAppearanceRule(rule, data).map(({ id }) => [id, rule] as const),
      ),
  );
