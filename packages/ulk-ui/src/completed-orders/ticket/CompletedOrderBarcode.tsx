/*
 * Draws the booking id of the order in the context as a labelled barcode, in the symbology that
 * the config names. An order that isn't a completed standard one, or has no booking, draws
 * nothing. When the status is neither active nor unpaid, the barcode stays in place but is
 * disabled.
 */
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
  // Any type other than the QR code gets the `wide` modifier.
  const isSquare = config.barcodeType === BarcodeType.QrCode;
  return isCompletedStandardOrder(order) && order.booking ? (
    <Barcode
      className={css.block({ wide: !isSquare })}
      type={config.barcodeType}
      // Comes with the ticket: it may be opened at the door, on a bad network.
      symbology={isSquare ? QrCode : undefined}
      value={order.booking.id}
      showLabel
      disabled={!isActiveOrUnpaidOrderStatus(state.orderStatus)}
    />
  ) : null;
};
CompletedOrderBarcode.displayName = "CompletedOrderBarcode";
