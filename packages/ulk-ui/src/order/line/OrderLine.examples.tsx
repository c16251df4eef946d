/*
 * Shows OrderLine plain, with a filled placeholder, with an icon and with a button. The prices are
 * finished strings, because OrderLine doesn't format them.
 */
import { OrderLine } from "./OrderLine.tsx";

export const orderLineExamples = {
  "What something costs": <OrderLine label="2 × Adult" price="€29.80" />,
  Long: (
    <OrderLine
      label="Subtotal (Incl. booking fee of ${bookingFee})"
      labelTemplateParameters={{ bookingFee: "€2.25" }}
      price="€1,058.20"
    />
  ),
  "Something saved": <OrderLine label="Your savings" iconName="star" price="€3.00" />,
  "With a change to make": (
    <OrderLine label="Tip (0%)" price="€0.00" button={{ label: "Change", onClick: () => {} }} />
  ),
};
