/*
 * Draws a group of equal tickets as one row: quantity and name, the contents if it is a package,
 * and the price. One line of the group stands for all, and the price functions get it together
 * with the quantity. The ticket type comes from useOrderRecords; if it is missing, name and
 * contents are missing too, but the price remains. A refundable price comes without the discount
 * icon.
 */
import { observer } from "mobx-react-lite";
import {
  getRefundableTicketLinePrice,
  getTicketLinePrice,
  hasOrderLineDiscount,
} from "ulk-domain/order/totals";
import type { OrderTicketLine } from "ulk-domain/sales-api/contract";
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { useOrderRecords } from "./OrderRecordsContext.ts";
import { getPackageContents } from "./ticketLineTexts.ts";
import "./discountIcon.css";
import "./OrderTicket.css";

interface OrderTicketProps {
  ticketLine: OrderTicketLine;
  /** How many equal lines this one stands for. */
  quantity: number;
  /** A template with `quantity` and `description`, in place of the usual one. */
  ticketDetailsTemplate?: string;
  /** What the guest would get back for it. */
  showRefundablePrice?: boolean;
}

const css = cssBlock("wx-order-ticket");

/** Equal tickets of an order, in one line. */
export const OrderTicket = observer((props: OrderTicketProps) => {
  const { ticketLine, quantity, showRefundablePrice } = props;
  const { i18n, displayText, assets } = useUlkContext();
  // Also used for the contents of a package, even where ticketDetailsTemplate replaces it for the
  // ticket itself.
  const { ticketDetailsFormat } = displayText.order;
  // Kept whole, because getPackageContents needs both of its find functions.
  const records = useOrderRecords();
  const ticketType = records.findTicketType(ticketLine);
  // Quantities here are those of a single package: two packages with 2 adults each still list 2
  // adults. Other ticket types give an empty list.
  const contents = ticketType
    ? getPackageContents(ticketType, records, ticketDetailsFormat, i18n)
    : [];
  // The usual price also depends on whether the order is completed, which is known from the
  // records in the context.
  const price = showRefundablePrice
    ? getRefundableTicketLinePrice(ticketLine, quantity)
    : getTicketLinePrice(ticketLine, quantity, records.isCompletedOrder);
  return (
    <li className={css.block()}>
      <div className={css.element("ticket")}>
        <span className={css.element("description")}>
          <span>
            {i18n.template(props.ticketDetailsTemplate ?? ticketDetailsFormat, {
              quantity,
              description: i18n.translatable(ticketType?.description),
            })}
          </span>
          {!showRefundablePrice && hasOrderLineDiscount(ticketLine) && (
            <Icon name={assets.orderDiscountIconName} className={css.element("discount-icon")} />
          )}
        </span>
        {contents.length > 0 && (
          <div className={css.element("details")}>
            {contents.map((content) => (
              <div key={content} className={css.element("details-line")}>
                {content}
              </div>
            ))}
          </div>
        )}
      </div>
      <span className={css.element("price")}>{i18n.monetaryValue(price)}</span>
    </li>
  );
});
OrderTicket.displayName = "OrderTicket";
