/*
 * Describes a ticket in its row: a heading, a longer text, and then either why it can't be
 * redeemed or the details of its voucher, card or discount. The texts come from formatters that
 * return nothing when they don't apply, and the local line function turns that into no paragraph.
 */
import { observer } from "mobx-react-lite";
import { getTicketDescription } from "ulk-domain/order/seats-and-tickets";
import { Heading } from "../../basics/heading/Heading.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useDisplayText, useI18n } from "../../frame/useUlkContext.ts";
import {
  getTicketLineDescription,
  getTicketLineRedemptionMessage,
} from "../line/ticketLineTexts.ts";
import { getTicketDiscountDetails, getTicketRedemptionDetails } from "./formatTicketDetails.ts";
import { useTicketPicker } from "./TicketPickerContext.ts";
import type { TicketPickerTableRowProps } from "./TicketPickerContext.ts";

type TicketPickerTableRowDetailsProps = Pick<TicketPickerTableRowProps, "ticket" | "ticketType">;

const css = cssBlock("wx-ticket-picker-table-row-details");

/** What the ticket is, and who can have it. */
export const TicketPickerTableRowDetails = observer((props: TicketPickerTableRowDetailsProps) => {
  const { ticket, ticketType } = props;
  const { showtimeId, displayText } = useTicketPicker();
  const { ticketDetailsFormat } = useDisplayText().order;
  const i18n = useI18n();
  // Worked out before drawing because it decides between two layouts. With a message, the
  // redemption and discount details are left out, so a guest isn't told of remaining uses beside a
  // reason not to use them.
  const unavailableMessage = getTicketLineRedemptionMessage(
    showtimeId,
    ticketType,
    ticket,
    displayText,
    i18n,
  );
  // Undefined or empty text draws no paragraph, so no empty element takes up space in the row.
  const line = (element: string, text: string | undefined) =>
    text && <p className={css.element(element)}>{text}</p>;
  // The heading and long description don't depend on the message, so a ticket that can't be
  // redeemed can still be recognised.
  return (
    <div className={css.block()}>
      <Heading level="h3" className={css.element("description")}>
        {i18n.translatable(getTicketDescription(showtimeId, ticket))}
      </Heading>
      {line(
        "long-description",
        getTicketLineDescription(showtimeId, ticketType, ticketDetailsFormat, i18n),
      )}
      {unavailableMessage ? (
        line("unavailable-message", unavailableMessage)
      ) : (
        <>
          {line(
            "redemption-details",
            getTicketRedemptionDetails(displayText, i18n, showtimeId, ticket),
          )}
          {line(
            "discount-details",
            getTicketDiscountDetails(displayText, i18n, showtimeId, ticket),
          )}
        </>
      )}
    </div>
  );
});
TicketPickerTableRowDetails.displayName = "TicketPickerTableRowDetails";
