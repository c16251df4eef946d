/*
 * Examples of ticket stubs with and without a link and a foot, one with soft hyphens that show
 * where a long word may break.
 */
import { TicketStub } from "./TicketStub.tsx";

export const ticketStubExamples = {
  Plain: <TicketStub>Row F, seat 7</TicketStub>,
  Clickable: <TicketStub onClick={() => {}}>Row F, seat 8</TicketStub>,
  "With a foot": <TicketStub foot="Paid, €7.50">Popcorn, large, salted</TicketStub>,
  "Clickable, with a long name": (
    <TicketStub href="#order" foot="Kurhaus-Lichtspiele Bad Elmenhorst, Großer Saal">
      Die außergewöhnliche Donau{"\u00AD"}dampfschifffahrts{"\u00AD"}gesellschaft
    </TicketStub>
  ),
};
