export { ItemPickerSkeleton } from "./picker/ItemPickerSkeleton.tsx";
export { ItemPickerMode } from "./settings/itemPickerSettings.ts";
