import type { TicketOption } from "ulk-domain/order/contents";
import type { TicketType } from "ulk-domain/sales-api/contract";
import { mergeTicketRelatedData } from "ulk-domain/stores";
import { LoadedTicketPicker } from "./LoadedTicketPicker.tsx";
import { ticketPickerDefaults } from "./TicketPicker.defaults.ts";
import { TicketPickerContext } from "./TicketPickerContext.ts";
import { TicketPickerSkeleton } from "./TicketPickerSkeleton.tsx";

const text = (words: string) => ({ text: words, translations: [] });

const createTicketType = (id: string, description: string, about?: string): TicketType => ({
  id,
  type: "Normal",
  isRestrictedToMembers: false,
  displayPriority: 1,
  description: text(description),
  longDescription: about ? text(about) : undefined,
});

mergeTicketRelatedData(
  {
    ticketTypes: [
      createTicketType("adult", "Adult"),
      createTicketType("student", "Student or trainee", "Tuesdays, with a valid student card"),
      createTicketType(
        "companion",
        "Schwerbehindertenausweis mit Begleitperson",
        "The companion sits free of charge",
      ),
    ],
    discounts: [
      {
        id: "matinee",
        restrictions: [],
        rewardIds: [],
        calculation: { type: "PriceOff", priceOff: 2 },
      },
    ],
  },
  3_600_000,
);

const createTicket = (
  ticketTypeId: string,
  amount: number,
  source: Partial<TicketOption> = {},
): TicketOption => ({
  ticketTypeId,
  price: { valueIncludingTax: amount, valueExcludingTax: amount, tax: 0 },
  bookingFee: { amountIncludingTax: 1.25 },
  ...source,
});

const draw = (tickets: readonly TicketOption[]) => (
  <TicketPickerContext
    value={{ ...ticketPickerDefaults, componentId: "example", showtimeId: "ferry" }}
  >
    <LoadedTicketPicker
      tickets={tickets}
      errors={tickets.length > 1 ? [0] : []}
      onErrorsCleared={() => {}}
      noStandardTicketsIconName={ticketPickerDefaults.assets.noStandardTicketsIconName}
    />
  </TicketPickerContext>
);

export const ticketPickerExamples = {
  "None is chosen yet": draw([
    createTicket("student", 11.1, { discountId: "matinee" }),
    createTicket("adult", 16.9),
    createTicket("companion", 13.9),
  ]),
  "Nothing for this guest": draw([]),
  Loading: <TicketPickerSkeleton />,
};
