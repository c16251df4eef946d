import { ItemPickerItemModal } from "../modal/ItemPickerItemModal.tsx";
import { itemPickerSettings } from "../settings/itemPickerSettings.ts";

/** For the public component that shows a menu. */
export const itemPickerDefaults = {
  ...itemPickerSettings,
  subcomponents: { ItemModal: ItemPickerItemModal },
};
