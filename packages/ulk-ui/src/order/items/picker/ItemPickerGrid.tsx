import { observer } from "mobx-react-lite";
import { sortItemButtonsByAvailability } from "ulk-domain/order/items";
import { isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import type { PricedItem } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useOrderContextShowtimeId } from "../../context/useOrderContextShowtimeId.ts";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import { ItemPickerItemButton } from "./ItemPickerItemButton.tsx";
import "./ItemPickerGrid.css";

const css = cssBlock("wx-item-picker-grid");

/** The items of a page; those that can't be ordered are at the end. */
export const ItemPickerGrid = observer(({ buttons }: { buttons: readonly PricedItem[] }) => {
  const { config } = useItemPicker();
  const sorted = sortItemButtonsByAvailability(buttons, useOrderContextShowtimeId());
  return (
    <ul className={css.block({ disabled: !config.readonly && isOrderActionInProgress() })}>
      {/* An item can be on a page twice. */}
      {sorted.map((button, index) => (
        <ItemPickerItemButton key={`${button.itemId}-${index}`} button={button} />
      ))}
    </ul>
  );
});
ItemPickerGrid.displayName = "ItemPickerGrid";
