/*
 * Decides which legend items apply to a hall. One function collects rule ids and seat kinds from
 * the areas open to the guest, another the types of seats without a rule from all areas. The
 * filter then keeps an item if it is always shown, if its rule id is among the kinds, or, without
 * a rule id, if its seat type is among the types.
 */
import { SeatType } from "ulk-domain/sales-api/contract";
import type { SeatLayoutArea } from "ulk-domain/sales-api/contract";
import type { SeatMapData } from "ulk-domain/seats";
import type {
  LegendItem,
  SeatAppearanceRule,
} from "../../../frame/settings/seatPickerVocabulary.ts";

type RulesBySeatId = ReadonlyMap<string, SeatAppearanceRule>;

const LegendSeatKind = {
  Normal: "Normal",
  Wheelchair: "Wheelchair",
  Companion: "Companion",
  Sofa: "Sofa",
  Friend: "Friend",
} as const;
type LegendSeatKind = keyof typeof LegendSeatKind;

/**
 * The `Record` makes the compiler ask for a kind whenever a seat type is added.
 */
const kindsOfTypes: Record<SeatType, LegendSeatKind> = {
  [SeatType.Normal]: "Normal",
  [SeatType.Wheelchair]: "Wheelchair",
  [SeatType.Companion]: "Companion",
  [SeatType.SofaLeft]: "Sofa",
  [SeatType.SofaMiddle]: "Sofa",
  [SeatType.SofaRight]: "Sofa",
};

/**
 * An area without `rows` simply has no seats.
 */
const getSeats = (areas: readonly SeatLayoutArea[]) =>
  areas.flatMap(({ rows }) => (rows ?? []).flatMap(({ seats }) => seats));

/** The ids of the rules that change how seats look, and the kinds of all others. */
export const getLegendSeatKinds = (data: SeatMapData, rules: RulesBySeatId) => {
  const { seatLayout, seatSelectionLimits, friendSeatIds = [] } = data;
  const { limitsPerAreaCategory = {} } = seatSelectionLimits;
  // Only a maximum of exactly 0 closes an area. A category without a limit gives undefined here
  // and stays open.
  const open = seatLayout.areas.filter(
    ({ areaCategoryId }) => limitsPerAreaCategory[areaCategoryId]?.max !== 0,
  );
  // A rule takes the place of the kind: a normal seat with the rule "vip" and one without any give
  // "vip" and "Normal".
  const kinds = new Set<string>(
    getSeats(open).map(({ id, type }) => rules.get(id)?.id ?? kindsOfTypes[type]),
  );
  // Rule ids and kinds share one set, so an item can also name "Friend" as its rule id to appear
  // when there are friends' seats.
  return friendSeatIds.length > 0 ? kinds.add(LegendSeatKind.Friend) : kinds;
};

/** The types of the seats that look as usual. */
export const getUnruledSeatTypes = ({ seatLayout }: SeatMapData, rules: RulesBySeatId) =>
  new Set(
    getSeats(seatLayout.areas)
      .filter(({ id }) => !rules.has(id))
      .map(({ type }) => type),
  );

/** The legend explains only what the guest can see. */
export const filterLegendItems = (
  items: readonly LegendItem[],
  kinds: ReadonlySet<string>,
  seatTypes: ReadonlySet<SeatType>,
) =>
  items.filter(
    ({ alwaysShow, appearanceRuleId, seatType }) =>
      alwaysShow ||
      (appearanceRuleId === undefined ? seatTypes.has(seatType) : kinds.has(appearanceRuleId)),
  );
