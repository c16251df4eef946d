/*
 * Builds the default settings of the seat map. Small constants for seat icons, legend entries and
 * gap rule options are made first and then placed in one nested object, which also sets sizes,
 * positions, notifications and selection rules. The config type is inferred from that object, so
 * the defaults decide which settings exist. Entries such as the screen position are cast to their
 * full union, as the inferred type would otherwise allow just the default value.
 */
import { NotificationType } from "ulk-domain/notifications";
import { SeatAvailabilityStatus, SeatType } from "ulk-domain/sales-api/contract";
import {
  LegendPosition,
  RowLabelShape,
  ScreenPosition,
  ZoomButtonsPosition,
} from "./seatPickerVocabulary.ts";
import type {
  LegendItem,
  SeatAppearance,
  SeatAppearanceRule,
  SeatAppearanceSet,
} from "./seatPickerVocabulary.ts";

/**
 * Derives the icons of the selected and house states by suffix: "sofa-left-seat" gives
 * "sofa-left-seat-selected" and "sofa-left-seat-house". A given `label` replaces `{ showLabels:
 * false }` entirely, so the sofa seats leave `showLabels` unset in their default state.
 */
const appearanceOf = (iconName: string, label?: SeatAppearance): SeatAppearanceSet => ({
  default: { iconName, ...(label ?? { showLabels: false }) },
  selected: { iconName: `${iconName}-selected`, showLabels: false },
  house: { iconName: `${iconName}-house`, showLabels: false },
});

/**
 * The names recur as keys of the `appearance` check in `orderSeatMapChecks`, so a new kind has to
 * be added in both places.
 */
type SeatKind =
  | "normal"
  | "wheelchair"
  | "companion"
  | "sofaLeft"
  | "sofaMiddle"
  | "sofaRight"
  | "friend";

/**
 * The top-level `default` is a single appearance, while each kind has a set with one appearance
 * per state. `friend` defines no icon for the selected or house state.
 */
const appearance: { default: SeatAppearance } & { [Kind in SeatKind]?: SeatAppearanceSet } = {
  default: { iconName: "normal-seat", showLabels: false, labelOffsetX: 0, labelOffsetY: 0 },
  normal: appearanceOf("normal-seat"),
  wheelchair: appearanceOf("wheelchair-seat"),
  companion: appearanceOf("companion-seat"),
  // Off the arm rests
  sofaLeft: appearanceOf("sofa-left-seat", { labelOffsetX: 3, labelOffsetY: -3 }),
  sofaMiddle: appearanceOf("sofa-middle-seat", { labelOffsetX: 0, labelOffsetY: -3 }),
  sofaRight: appearanceOf("sofa-right-seat", { labelOffsetX: -3, labelOffsetY: -3 }),
  friend: { default: { iconName: "friend-seat", showLabels: false } },
};

/**
 * All sofa seats share one entry, which uses the left seat's type. "Selected", "Unavailable" and
 * "Reserved" describe states, so they reuse the normal type and differ by their flags.
 */
const legendItems: readonly LegendItem[] = [
  {
    label: "Selected",
    seatType: SeatType.Normal,
    showAsSelected: true,
    customIconName: "bullet-point",
    alwaysShow: true,
  },
  {
    label: "Unavailable",
    seatType: SeatType.Normal,
    showAsUnavailable: true,
    customIconName: "bullet-point",
    alwaysShow: true,
  },
  { label: "Normal Seat", seatType: SeatType.Normal },
  { label: "Sofa", seatType: SeatType.SofaLeft },
  { label: "Wheelchair Space", seatType: SeatType.Wheelchair },
  { label: "Companion", seatType: SeatType.Companion },
  { label: "Reserved", seatType: SeatType.Normal, showAsHouse: true, showAsUnavailable: true },
];

/**
 * Both single seat gap rules hold this same object, so a change here affects the aisle rule and
 * the unavailable seat rule together.
 */
const singleGapOptions = {
  ignoreSelectedSofaSeats: true,
  allowWhenAllSeatsBetweenTheSeatGapAndAnUnavailableSeatAreSelected: true,
};

/** Lengths are in units of the drawing, where a seat is at least 44 wide. */
export const defaultSeatPickerConfig = {
  /** Shows "2/3" selected seats when their number is fixed. */
  showCounter: true,
  showKeyboardInstructions: false,
  screen: {
    height: 35,
    margin: 10,
    bevelOffset: 30,
    position: ScreenPosition.Top as ScreenPosition,
  },
  seats: {
    minimumSize: 44,
    margin: 0,
    /** All seats in one size, on a grid. */
    legacyMode: false,
    appearance,
    appearanceRules: [] as readonly SeatAppearanceRule[],
    allowSeatsInUnallocatedAreasToBeSelected: false,
    /** For seats without a status from the server. */
    defaultAvailabilityStatus: SeatAvailabilityStatus.Sold as SeatAvailabilityStatus,
  },
  rowLabels: {
    size: 25,
    margin: 8,
    shape: RowLabelShape.Rectangle as RowLabelShape,
    borderRadius: 3,
    borderWidth: 0,
  },
  areaLabels: { show: false, margin: 10 },
  legend: { position: LegendPosition.Top as LegendPosition, items: legendItems, seatSize: 25 },
  /** How a selection that breaks a rule is reported. */
  notification: {
    show: true,
    style: NotificationType.Warning as NotificationType,
    displayInline: true,
  },
  navigation: {
    showPanButtons: false,
    showZoomButtons: true,
    zoomButtonsPosition: ZoomButtonsPosition.Auto as ZoomButtonsPosition,
  },
  selectionRules: {
    cannotLeaveGapsBetweenSelectedSeats: {
      enabled: true,
      options: { allowGapsWithMultipleSeatsBetweenSelectedSeats: false },
    },
    cannotLeaveSingleSeatGapFromAisle: { enabled: true, options: singleGapOptions },
    cannotLeaveSingleSeatGapFromUnavailableSeat: { enabled: true, options: singleGapOptions },
    mustFillSofaSeats: { enabled: true, options: { allowSinglePartialSofa: false } },
    mustSelectAssociatedWheelchairSeat: { enabled: true },
    mustRespectSeatSelectionLimits: { enabled: true },
  },
  map: { paddingY: 20 },
};
export type SeatPickerConfig = typeof defaultSeatPickerConfig;
