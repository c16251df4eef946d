/*
 * Turns the offered tickets into table rows: sorts them, drops the options that
 * removeDearerTicketOptions rules out, and draws the rest with the context's Row, which an app may
 * have replaced. Quantity changes pass straight through to the parent's callback, so no choice is
 * stored here.
 */
import { observer } from "mobx-react-lite";
import type { TicketOption } from "ulk-domain/order/contents";
import { getTicketType } from "ulk-domain/order/contents";
import { removeDearerTicketOptions, sortTicketOptions } from "ulk-domain/order/seats-and-tickets";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { useTicketPicker } from "./TicketPickerContext.ts";
import type { TicketPickerTableRowProps } from "./TicketPickerContext.ts";

interface TicketPickerTableBodyProps extends Pick<
  TicketPickerTableRowProps,
  "onTicketQuantityChanged"
> {
  tickets: readonly TicketOption[];
}

const css = cssBlock("wx-ticket-picker-table-body");

export const TicketPickerTableBody = observer((props: TicketPickerTableBodyProps) => {
  const { showtimeId, subcomponents } = useTicketPicker();
  const i18n = useI18n();
  // The domain decides the order but leaves comparing texts to i18n, so names sort as the guest
  // reads them.
  const sorted = sortTicketOptions(showtimeId, props.tickets, (one, other) =>
    i18n.compareTranslatable(one, other),
  );
  // The key is the whole option, because one ticket type can appear several times, for example
  // with and without a voucher. An option whose price changes gets a new key, and its row is
  // mounted afresh.
  return (
    <div className={css.block()}>
      {removeDearerTicketOptions(showtimeId, sorted).map((ticket) => (
        <subcomponents.Row
          key={JSON.stringify(ticket)}
          ticket={ticket}
          ticketType={getTicketType(showtimeId, ticket.ticketTypeId)}
          onTicketQuantityChanged={props.onTicketQuantityChanged}
        />
      ))}
    </div>
  );
});
TicketPickerTableBody.displayName = "TicketPickerTableBody";
