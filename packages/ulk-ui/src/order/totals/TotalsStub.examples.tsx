/*
 * Shows the total's stub with one or two lines in it, on its own and at the end of a receipt,
 * where a tip line stands above it.
 */
import { OrderLine } from "../line/OrderLine.tsx";
import { TotalsStub } from "./TotalsStub.tsx";

const SeatsAndTotal = ({ seats, total }: { seats: string; total: string }) => (
  <TotalsStub>
    <OrderLine label="Seats" price={seats} />
    <OrderLine label="Total" price={total} />
  </TotalsStub>
);

/**
 * The prices are ready texts, so these examples need no order. The long list of seats tries out a
 * line with little room.
 */
export const totalsStubExamples = {
  "At the foot of the page": <SeatsAndTotal seats="F6–F8" total="€41.70" />,
  "Many seats": <SeatsAndTotal seats="F6–F8, G6–G8, K11" total="€97.30" />,
  "Nothing chosen yet": <SeatsAndTotal seats="–" total="€0.00" />,
  "At the end of a receipt": (
    <>
      <OrderLine label="Tip (0%)" price="€0.00" />
      <TotalsStub>
        <OrderLine label="Total" price="€58.20" />
      </TotalsStub>
    </>
  ),
};
