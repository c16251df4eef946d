/*
 * Works out a seat's look from three layers: the settings for all seats, those for its kind, and
 * the rule's. A later layer wins property by property. The kind and the rule both hold variants
 * per state, so each first goes through the same merge of its default with the fitting variant.
 */
import { removeNullish } from "ulk-domain/records";
import { SeatType } from "ulk-domain/sales-api/contract";
import type { SeatPickerConfig } from "../../../frame/settings/defaultSeatPickerConfig.ts";
import type {
  SeatAppearance,
  SeatAppearanceSet,
} from "../../../frame/settings/seatPickerVocabulary.ts";

export interface SeatLookState {
  type: SeatType;
  isAvailable: boolean;
  isSelected: boolean;
  isFriend: boolean;
  /** Kept by the cinema. */
  isHouse: boolean;
}

type AppearanceSettings = SeatPickerConfig["seats"]["appearance"];

const keysOfTypes: Record<SeatType, keyof AppearanceSettings> = {
  [SeatType.Normal]: "normal",
  [SeatType.Wheelchair]: "wheelchair",
  [SeatType.Companion]: "companion",
  [SeatType.SofaLeft]: "sofaLeft",
  [SeatType.SofaMiddle]: "sofaMiddle",
  [SeatType.SofaRight]: "sofaRight",
};

const getAppearanceOfState = (
  appearances: SeatAppearanceSet = {},
  { isAvailable, isSelected, isHouse }: SeatLookState,
): SeatAppearance => {
  const { default: base, selected, unavailable, house } = appearances;
  // The order of these checks sets the priority: a house seat takes the unavailable look with its
  // own on top, and an unavailable seat isn't drawn as selected.
  if (isHouse) return { ...base, ...unavailable, ...house };
  if (!isAvailable) return { ...base, ...unavailable };
  return isSelected ? { ...base, ...selected } : { ...base };
};

/** How a seat is drawn: as all seats, unless its kind, its state or the chain's rule for it differ. */
export const getSeatAppearance = (
  state: SeatLookState,
  settings: AppearanceSettings,
  ofRule?: SeatAppearanceSet,
): SeatAppearance => {
  // Being a friend's outranks the seat's type, and a type without a key falls back to normal.
  const kind = state.isFriend ? "friend" : (keysOfTypes[state.type] ?? "normal");
  // Nullish values are dropped from the rule's layer only, since a plain spread would let an
  // undefined iconName overwrite the one from the settings.
  return {
    ...settings.default,
    ...getAppearanceOfState(settings[kind] as SeatAppearanceSet | undefined, state),
    ...removeNullish(getAppearanceOfState(ofRule, state)),
  };
};
