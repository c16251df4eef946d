/*
 * Merges the settings and texts given to one seat map over those from the context, and keeps the
 * result the same object until either side changes.
 */
import { useMemo } from "react";
import { deepMerge } from "ulk-domain/records";
import type { DeepPartial } from "ulk-domain/records";
import { useUnchanged } from "../../../frame/hooks/useUnchanged.ts";
import type { SeatPickerConfig } from "../../../frame/settings/defaultSeatPickerConfig.ts";
import type { SeatPickerDisplayText } from "../../../frame/settings/defaultSeatPickerDisplayText.ts";
import { useConfig, useDisplayText } from "../../../frame/useUlkContext.ts";

/** The settings of all seat maps with those of this one. New ones draw the whole hall again. */
export const useSeatingConfig = (given: DeepPartial<SeatPickerConfig>) => {
  const { seating } = useConfig();
  // A caller may write the settings as a new object on each render, which would defeat the memo
  // below without this.
  const own = useUnchanged(given);
  return useMemo(() => deepMerge<SeatPickerConfig>(seating, own), [seating, own]);
};

export const useSeatPickerDisplayText = (given: Partial<SeatPickerDisplayText>) => {
  const { seatPicker } = useDisplayText();
  const own = useUnchanged(given);
  return useMemo(() => deepMerge<SeatPickerDisplayText>(seatPicker, own), [seatPicker, own]);
};
