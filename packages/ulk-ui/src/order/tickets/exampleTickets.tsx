/*
 * Makes ticket data and a picker that needs no loading, for examples and measurements. Ticket
 * types go into the domain's stores, while the options are returned to be passed as props, and
 * both meet through exampleShowtimeId. ExampleTicketPicker fills the context from the defaults and
 * skips the loading and validation of TicketPicker.
 */
import type { TicketOption } from "ulk-domain/order/contents";
import type { TicketType } from "ulk-domain/sales-api/contract";
import { mergeTicketRelatedData } from "ulk-domain/stores";
import { LoadedTicketPicker } from "./LoadedTicketPicker.tsx";
import { ticketPickerDefaults } from "./TicketPicker.defaults.ts";
import { TicketPickerContext } from "./TicketPickerContext.ts";

export const exampleShowtimeId = "ferry";

const text = (words: string) => ({ text: words, translations: [] });

export const createExampleTicketType = (
  id: string,
  description: string,
  about?: string,
): TicketType => ({
  id,
  type: "Normal",
  isRestrictedToMembers: false,
  displayPriority: 1,
  description: text(description),
  longDescription: about ? text(about) : undefined,
});

/**
 * The source is spread last, so it can add a voucherId or replace the price. With an amount of
 * 12.5, the price is 12.5 with and without tax.
 */
export const createExampleTicket = (
  ticketTypeId: string,
  amount: number,
  source: Partial<TicketOption> = {},
): TicketOption => ({
  ticketTypeId,
  price: { valueIncludingTax: amount, valueExcludingTax: amount, tax: 0 },
  bookingFee: { amountIncludingTax: 1.25 },
  ...source,
});

/** One ticket of each of many types, for measurements. */
export const storeManyTickets = (count: number) => {
  // A count of 2 gives the ids "0" and "1", and so "Ticket 0" and "Ticket 1".
  const ids = Array.from({ length: count }, (_, index) => String(index));
  const ticketTypes = ids.map((id) =>
    createExampleTicketType(id, `Ticket ${id}`, "With a valid student card"),
  );
  // Has to happen before the rows are drawn, since they look up each type by its id under this
  // showtime.
  mergeTicketRelatedData({ ticketTypes }, exampleShowtimeId, 3_600_000);
  return ids.map((id) => createExampleTicket(id, 12.5));
};

interface ExampleTicketPickerProps {
  tickets: readonly TicketOption[];
  /**
   * Passes one validation error when true and an empty list otherwise.
   */
  hasError?: boolean;
}

/** The picker once everything is loaded. */
export const ExampleTicketPicker = ({ tickets, hasError }: ExampleTicketPickerProps) => (
  <TicketPickerContext
    value={{ ...ticketPickerDefaults, componentId: "example", showtimeId: exampleShowtimeId }}
  >
    <LoadedTicketPicker
      tickets={tickets}
      errors={hasError ? [0] : []}
      onErrorsCleared={() => {}}
      noStandardTicketsIconName={ticketPickerDefaults.assets.noStandardTicketsIconName}
    />
  </TicketPickerContext>
);
ExampleTicketPicker.displayName = "ExampleTicketPicker";
