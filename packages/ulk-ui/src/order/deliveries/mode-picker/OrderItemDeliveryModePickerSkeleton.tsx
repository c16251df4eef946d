/*
 * Stands in for the picker while it loads, as two tab shapes of which one looks selected. It
 * shares the block name and the stylesheet of the picker, so a change to either affects both.
 */
import { cssBlock } from "../../../frame/cssBlock.ts";
import "./OrderItemDeliveryModePicker.css";

const css = cssBlock("wx-order-item-delivery-mode-picker");
const skeleton = { skeleton: true };

export const OrderItemDeliveryModePickerSkeleton = () => (
  <div
    className={css.block(skeleton)}
    data-testid="wx-order-item-delivery-mode-picker--skeleton"
    aria-busy="true"
  >
    <div className={css.element("tabs")}>
      <div className={css.element("tab-selected", skeleton, "wx-skeleton")} />
      <div className={css.element("tab", skeleton, "wx-skeleton")} />
    </div>
  </div>
);
OrderItemDeliveryModePickerSkeleton.displayName = "OrderItemDeliveryModePickerSkeleton";
