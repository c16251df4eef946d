/*
 * Checks the seat picker's settings and texts at runtime. Small builders make the checks for
 * appearances, sets of appearances and selection rules, with the check of the varying part passed
 * in. These are assembled into a plain record of the settings an order's seat map can override,
 * and the full config schema spreads that record and adds the remaining settings. The options of
 * the selection rules are checked by schemas from the domain package.
 */
import { NotificationType } from "ulk-domain/notifications";
import { SeatAvailabilityStatus, SeatType } from "ulk-domain/sales-api/contract";
import {
  aisleGapRuleOptionsSchema,
  gapsRuleOptionsSchema,
  sofaRuleOptionsSchema,
  unavailableSeatGapRuleOptionsSchema,
} from "ulk-domain/seats";
import { translatableTextSchema, validators } from "ulk-domain/validation";
import type { SchemaCheck } from "ulk-domain/validation";
import { defaultSeatPickerDisplayText } from "./defaultSeatPickerDisplayText.ts";
import {
  LegendPosition,
  RowLabelShape,
  ScreenPosition,
  ZoomButtonsPosition,
} from "./seatPickerVocabulary.ts";
import { textsSchema } from "./textsSchema.ts";

const { any, array, boolean, nonEmptyString, number, object, oneOf, optional, string } = validators;

/**
 * For sizes and distances, which may be 0 but not negative. Label offsets use a plain `number()`
 * instead, since defaults such as -3 are valid.
 */
const length = number({ min: 0 });
/**
 * Appearance rules can also target "Friend", which is added to the seat types here. Legend items
 * accept `SeatType` only and have `showAsFriend` for this.
 */
const seatTypes = [...Object.values(SeatType), "Friend"] as const;
/**
 * A criterion is either left out or names at least one item: `areaNumbers: []` is rejected, while
 * no `areaNumbers` passes.
 */
const someOf = <Item>(items: SchemaCheck<Item>) => optional(array({ items, minLength: 1 }));

/**
 * The icon name's check is a parameter because a base appearance must name an icon, while an
 * appearance in a rule may leave it out.
 */
const appearanceWith = <Name extends string | undefined>(iconName: SchemaCheck<Name>) =>
  object({
    iconName,
    iconFillColor: optional(nonEmptyString),
    iconFillColorHover: optional(nonEmptyString),
    iconStrokeColor: optional(nonEmptyString),
    iconStrokeColorHover: optional(nonEmptyString),
    showLabels: optional(boolean()),
    labelFillColor: optional(nonEmptyString),
    labelFillColorHover: optional(nonEmptyString),
    labelOffsetX: optional(number()),
    labelOffsetY: optional(number()),
  });

/**
 * Only `default` takes the check unchanged, so it is required unless the caller passes an optional
 * check. The other states can be left out in either case.
 */
const appearanceSetOf = <Appearance>(appearance: SchemaCheck<Appearance>) =>
  object({
    default: appearance,
    selected: optional(appearance),
    unavailable: optional(appearance),
    house: optional(appearance),
  });

const appearance = appearanceWith(nonEmptyString);
/**
 * A kind of seat can be missing as a whole, but once given it needs a `default` with an icon name.
 */
const appearanceSet = optional(appearanceSetOf(appearance));

/**
 * Every level of a rule's appearance is optional, so a rule can change a single detail: `{
 * selected: { iconFillColor: "red" } }` passes without a `default` or an icon name.
 */
const appearanceRule = object({
  id: nonEmptyString,
  criteria: object({
    areaNumbers: someOf(number()),
    rowNumbers: someOf(number()),
    columnNumbers: someOf(number()),
    areaCategories: someOf(nonEmptyString),
    seatLayoutIds: someOf(nonEmptyString),
    siteIds: someOf(nonEmptyString),
    seatTypes: someOf(oneOf(seatTypes)),
  }),
  customisations: object({
    className: optional(nonEmptyString),
    appearance: optional(appearanceSetOf(optional(appearanceWith(optional(nonEmptyString))))),
  }),
});

const legendItem = object({
  label: any([string(), translatableTextSchema]),
  seatType: oneOf(SeatType),
  showAsUnavailable: optional(boolean()),
  showAsSelected: optional(boolean()),
  showAsFriend: optional(boolean()),
  showAsHouse: optional(boolean()),
  customIconName: optional(nonEmptyString),
  iconFillColor: optional(nonEmptyString),
  customClass: optional(nonEmptyString),
  appearanceRuleId: optional(nonEmptyString),
  alwaysShow: optional(boolean()),
});

/**
 * For rules with options; those that can only be switched on or off use `rule`.
 */
const ruleWith = <Options>(options: SchemaCheck<Options>) =>
  object({ enabled: boolean(), options });
const rule = object({ enabled: boolean() });

/** Settings that the seat map of an order can override. */
export const orderSeatMapChecks = {
  screen: object({
    height: length,
    margin: length,
    bevelOffset: length,
    position: oneOf(ScreenPosition),
  }),
  seats: object({
    minimumSize: length,
    margin: length,
    legacyMode: boolean(),
    appearance: object({
      default: appearance,
      normal: appearanceSet,
      wheelchair: appearanceSet,
      companion: appearanceSet,
      sofaLeft: appearanceSet,
      sofaMiddle: appearanceSet,
      sofaRight: appearanceSet,
      friend: appearanceSet,
    }),
    appearanceRules: array({ items: appearanceRule }),
    allowSeatsInUnallocatedAreasToBeSelected: boolean(),
    defaultAvailabilityStatus: oneOf(SeatAvailabilityStatus),
  }),
  rowLabels: object({
    size: length,
    margin: length,
    shape: oneOf(RowLabelShape),
    borderRadius: length,
    borderWidth: length,
  }),
  areaLabels: object({ show: boolean(), margin: length }),
  legend: object({
    position: oneOf(LegendPosition),
    items: array({ items: legendItem }),
    seatSize: length,
  }),
  notification: object({
    show: boolean(),
    style: oneOf(NotificationType),
    displayInline: boolean(),
  }),
  navigation: object({
    showPanButtons: boolean(),
    showZoomButtons: boolean(),
    zoomButtonsPosition: oneOf(ZoomButtonsPosition),
  }),
  selectionRules: object({
    cannotLeaveGapsBetweenSelectedSeats: ruleWith(gapsRuleOptionsSchema),
    cannotLeaveSingleSeatGapFromAisle: ruleWith(aisleGapRuleOptionsSchema),
    cannotLeaveSingleSeatGapFromUnavailableSeat: ruleWith(unavailableSeatGapRuleOptionsSchema),
    mustFillSofaSeats: ruleWith(sofaRuleOptionsSchema),
    mustSelectAssociatedWheelchairSeat: rule,
    mustRespectSeatSelectionLimits: rule,
  }),
};

/**
 * The counter, the keyboard instructions and the map's padding are added here, outside the record
 * of settings that an order can override.
 */
export const seatPickerConfigSchema = object({
  ...orderSeatMapChecks,
  showCounter: boolean(),
  showKeyboardInstructions: boolean(),
  map: object({ paddingY: length }),
});

/**
 * The defaults contain `screenNameFormat`, so it would be required without this entry, which
 * replaces the derived check.
 */
export const seatPickerDisplayTextSchema = textsSchema(defaultSeatPickerDisplayText, {
  screenNameFormat: optional(nonEmptyString),
});
