import { isActiveOrUnpaidOrderStatus } from "ulk-domain/order/completion";
import { isCompletedStandardOrder } from "ulk-domain/order/lifecycle";
import { Barcode } from "../../basics/barcode/Barcode.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import "./CompletedOrderBarcode.css";

const css = cssBlock("wx-completed-order-barcode");

/** What is scanned at the door. */
export const CompletedOrderBarcode = () => {
  const { order, state, config } = useCompletedOrderComponent();
  return isCompletedStandardOrder(order) && order.booking ? (
    <Barcode
      className={css.block()}
      type={config.barcodeType}
      value={order.booking.id}
      showLabel
      disabled={!isActiveOrUnpaidOrderStatus(state.orderStatus)}
    />
  ) : null;
};
CompletedOrderBarcode.displayName = "CompletedOrderBarcode";
