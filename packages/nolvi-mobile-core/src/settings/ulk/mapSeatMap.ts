/*
 * Builds the seating part of the library's settings from three sources: the chain's configuration
 * gives the selection rules and labels, its texts name the legend, and the theme gives looks by
 * area and seat type. The legend starts with fixed items and goes on with those of the theme's
 * rules. Such an item points by id to an appearance rule that another module creates, so both
 * sides have to build their ids with the same function.
 */
import { SeatType } from "ulk-domain/sales-api/contract";
import { ScreenPosition } from "ulk-ui/frame";
import type { LegendItem } from "ulk-ui/frame";
import type { AreaConfiguration, LanguageTexts } from "../../content/documents.ts";
import type { SeatLook, SeatMapRule, Theme } from "../../content/Theme.ts";
import { seatMapTexts } from "../../defaults/texts/seatMap.ts";
import { createSeatAppearanceRules, seatAppearanceRuleId } from "./seatAppearanceRules.ts";
import type { UlkContextSettings } from "./UlkContextSettings.ts";

type SeatMapConfiguration = AreaConfiguration["seatMap"];
type LegendTexts = LanguageTexts["seatMap"]["seatMap"]["omnichannel"]["context"]["legend"];

/**
 * Rearranges the chain's flat switches into one entry for each rule, with its exceptions under
 * options. The options are passed on even if their rule is off.
 */
const getSelectionRules = (rules: SeatMapConfiguration["selectionRules"]) => ({
  cannotLeaveGapsBetweenSelectedSeats: {
    enabled: rules.cannotLeaveGapsBetweenSelectedSeats,
    options: {
      allowGapsWithMultipleSeatsBetweenSelectedSeats:
        rules.allowMultipleSeatGapBetweenSelectedSeats,
    },
  },
  cannotLeaveSingleSeatGapFromAisle: {
    enabled: rules.cannotLeaveSingleSeatGapFromAisle,
    options: { ignoreSelectedSofaSeats: rules.allowSingleSeatGapBetweenSofaSeatsAndAisle },
  },
  cannotLeaveSingleSeatGapFromUnavailableSeat: {
    enabled: rules.cannotLeaveSingleSeatGapFromUnavailableSeat,
    // Despite its name, chains use the setting with this meaning.
    options: {
      allowWhenAllSeatsBetweenTheSeatGapAndAnUnavailableSeatAreSelected:
        rules.allowSingleSeatGapBetweenSofaAndUnavailableSeats,
    },
  },
  mustFillSofaSeats: {
    enabled: rules.mustFillSofaSeats,
    options: { allowSinglePartialSofa: rules.allowSinglePartialSofa },
  },
  mustSelectAssociatedWheelchairSeat: { enabled: rules.mustSelectAssociatedWheelchairSeat },
});

/**
 * Labels can be switched on only for the default state of normal and sofa seats. With true, a
 * normal seat has showLabels true by default but false when it is unavailable or a house seat. The
 * other three types get just an icon for house seats, and no word on labels.
 */
const getAppearance = (showLabels = false) => {
  const labelled = (iconName: string) => ({
    default: { showLabels },
    house: { iconName, showLabels: false },
    unavailable: { showLabels: false },
  });
  const house = (iconName: string) => ({ house: { iconName } });
  return {
    normal: labelled("normal-seat"),
    sofaLeft: labelled("sofa-left-seat"),
    sofaMiddle: labelled("sofa-middle-seat"),
    sofaRight: labelled("sofa-right-seat"),
    wheelchair: house("wheelchair-seat"),
    companion: house("companion-seat"),
    friend: house("friend-seat"),
  };
};

/**
 * Stand in one by one for labels that the chain's texts lack.
 */
const builtInLabels = seatMapTexts.seatMap.omnichannel.context.legend;

const getFixedLegend = (texts: Partial<LegendTexts> = {}): LegendItem[] => {
  // An empty label from the chain is kept, as only null and undefined fall back to the built-in
  // one.
  const labelOf = (name: keyof LegendTexts) => texts[name] ?? builtInLabels[name];
  // Shared by the two items that explain a state rather than a type of seat. They use the normal
  // seat type and differ in the flag that is added to them.
  const point = { seatType: SeatType.Normal, customIconName: "bullet-point", alwaysShow: true };
  return [
    { ...point, label: labelOf("normalSelectedLabel"), showAsSelected: true },
    { ...point, label: labelOf("normalUnavailableLabel"), showAsUnavailable: true },
    { label: labelOf("normalAvailableLabel"), seatType: SeatType.Normal },
    { label: "Sofa", seatType: SeatType.SofaLeft },
    { label: labelOf("wheelchairLabel"), seatType: SeatType.Wheelchair },
    { label: labelOf("companionLabel"), seatType: SeatType.Companion },
  ];
};

/** The seat types that a rule adds to the legend. */
const getLegendOfRule = (rule: SeatMapRule): LegendItem[] => {
  // The legend looks at available seats alone. Looks for selected or unavailable ones add no
  // items.
  const { all, companion, normal, sofa, wheelchair } = rule.available ?? {};
  // A sofa has three seat types but gets one item, which its left part represents, both in type
  // and in icon.
  const looks: [SeatType, SeatLook | undefined][] = [
    [SeatType.Companion, companion],
    [SeatType.Normal, normal],
    [SeatType.SofaLeft, sofa && { ...sofa, icon: sofa.icons?.left }],
    [SeatType.Wheelchair, wheelchair],
  ];
  // Returning an empty list drops a type that isn't meant for the legend, and a single object is
  // added as one item.
  return looks.flatMap(([seatType, look]) => {
    if (!look?.showOnLegend) return [];
    // Decides which appearance rule the item points to. In the area VIP, a normal seat with its
    // own colour gives "vip-normal". One that has only showOnLegend gives "vip-all", and takes its
    // icon and colour from the look of all seats.
    const hasOwnLook = Boolean(look.icon || look.color);
    return {
      label: look.legendLabel ?? "",
      seatType,
      customIconName: look.icon ?? all?.icon,
      iconFillColor: look.color ?? all?.color,
      appearanceRuleId: seatAppearanceRuleId(rule, hasOwnLook ? seatType : undefined),
    };
  });
};

/** The defaults of all seat maps. */
export const mapSeatMap = (
  { screenPosition, showAreaLabels, showSeatLabels, selectionRules }: SeatMapConfiguration,
  texts: LanguageTexts["seatMap"] | undefined,
  theme: Theme,
): Partial<UlkContextSettings> => {
  const rules = theme.seatMapRules;
  const mode = theme.modes.find(({ isDefault }) => isDefault);
  // Both are needed, as the appearance rules take colours from the mode. Without a default mode
  // the rules are left out of the legend too, so that no item points to a rule that doesn't exist.
  const hasRules = rules.length > 0 && mode !== undefined;
  return {
    config: {
      seating: {
        showKeyboardInstructions: false,
        areaLabels: { show: showAreaLabels },
        screen: { position: ScreenPosition[screenPosition as ScreenPosition] },
        selectionRules: getSelectionRules(selectionRules),
        legend: {
          items: [
            ...getFixedLegend(texts?.seatMap?.omnichannel?.context?.legend),
            ...(hasRules ? rules.flatMap(getLegendOfRule) : []),
          ],
        },
        seats: {
          appearance: getAppearance(showSeatLabels),
          ...(hasRules && { appearanceRules: createSeatAppearanceRules(rules, mode) }),
        },
      },
    },
  };
};
