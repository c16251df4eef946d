import { TicketStub } from "./TicketStub.tsx";

export const ticketStubExamples = {
  "To hold": <TicketStub>Row F, seat 7</TicketStub>,
  "To press": <TicketStub onClick={() => {}}>Row F, seat 8</TicketStub>,
  "With a tear line: what it is above, what it costs below": (
    <TicketStub foot="Paid, €7.50">Popcorn, large, salted</TicketStub>
  ),
  "To press, with a long name": (
    <TicketStub href="#order" foot="Kurhaus-Lichtspiele Bad Elmenhorst, Großer Saal">
      Die außergewöhnliche Donau{"\u00AD"}dampfschifffahrts{"\u00AD"}gesellschaft
    </TicketStub>
  ),
};
