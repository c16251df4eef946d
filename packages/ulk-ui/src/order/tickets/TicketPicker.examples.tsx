/*
 * Shows the ticket picker with tickets, without any, and while loading. The ticket types and the
 * discount are merged into the store as the module loads, so they are there before an example is
 * drawn. The tickets then refer to them by id.
 */
import { mergeTicketRelatedData } from "ulk-domain/stores";
import {
  createExampleTicket,
  createExampleTicketType,
  ExampleTicketPicker,
  exampleShowtimeId,
} from "./exampleTickets.tsx";
import { TicketPickerSkeleton } from "./TicketPickerSkeleton.tsx";

mergeTicketRelatedData(
  {
    ticketTypes: [
      createExampleTicketType("adult", "Adult"),
      createExampleTicketType(
        "student",
        "Student or trainee",
        "Tuesdays, with a valid student card",
      ),
      createExampleTicketType(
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
  exampleShowtimeId,
  3_600_000,
);

/**
 * The ids repeat those merged above. Only the student ticket carries the matinee discount, which
 * takes 2 off.
 */
const tickets = [
  createExampleTicket("student", 11.1, { discountId: "matinee" }),
  createExampleTicket("adult", 16.9),
  createExampleTicket("companion", 13.9),
];

/**
 * The first example also shows the error for a missing choice.
 */
export const ticketPickerExamples = {
  "None is chosen yet": <ExampleTicketPicker tickets={tickets} hasError />,
  "Nothing for this guest": <ExampleTicketPicker tickets={[]} />,
  Loading: <TicketPickerSkeleton />,
};
