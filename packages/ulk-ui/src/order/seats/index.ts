export type { SeatPickerConfig } from "./defaultSeatPickerConfig.ts";
export { ScreenPosition } from "./seatPickerVocabulary.ts";
export type { LegendItem, SeatAppearance, SeatAppearanceRule } from "./seatPickerVocabulary.ts";
