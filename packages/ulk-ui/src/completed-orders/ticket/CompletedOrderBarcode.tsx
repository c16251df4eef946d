import { isActiveOrUnpaidOrderStatus } from "ulk-domain/order/completion";
import { isCompletedStandardOrder } from "ulk-domain/order/lifecycle";
import { Barcode, BarcodeType } from "../../basics/barcode/Barcode.tsx";
import { QrCode } from "../../basics/barcode/QrCode.tsx";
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
      // Comes with the ticket: it may be opened at the door, on a bad network.
      symbology={config.barcodeType === BarcodeType.QrCode ? QrCode : undefined}
      value={order.booking.id}
      showLabel
      disabled={!isActiveOrUnpaidOrderStatus(state.orderStatus)}
    />
  ) : null;
};
CompletedOrderBarcode.displayName = "CompletedOrderBarcode";
