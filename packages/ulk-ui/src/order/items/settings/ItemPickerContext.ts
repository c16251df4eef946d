import { use } from "react";
import { createComponentContext } from "../../../frame/createComponentContext.ts";
import type { ItemPickerSettings } from "./itemPickerSettings.ts";

export const ItemPickerComponentContext = createComponentContext<ItemPickerSettings>();

/** The settings of the menu around a component. */
export const useItemPicker = () => use(ItemPickerComponentContext);
