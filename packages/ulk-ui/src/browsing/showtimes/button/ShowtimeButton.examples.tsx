/*
 * Shows the showtime button with different attributes, time formats and states. The button looks
 * up screens and attributes by id, so both are put into the store when this module loads, before
 * an example is drawn.
 */
import type { Showtime } from "ulk-domain/sales-api/contract";
import { mergeBrowsingRelatedData } from "ulk-domain/stores";
import { exampleAttributes } from "../../../basics/attributes/exampleAttributes.ts";
import { ShowtimeButton } from "./ShowtimeButton.tsx";

/**
 * Its id is the `screenId` of the example showtime, which is how the button finds the name.
 */
const screen = { id: "4", name: { text: "Saal 4", translations: [] } };
mergeBrowsingRelatedData({ attributes: exampleAttributes, screens: [screen] }, 3_600_000);

interface EveningProps extends Partial<Pick<Showtime, "attributeIds" | "isSoldOut">> {
  showScreenName?: boolean;
  showtimeTimeFormat?: string;
  showtimeAmPmFormat?: string;
}

/**
 * The defaults give a plain evening showtime, so each example names only what differs.
 */
const Evening = ({ attributeIds = [], isSoldOut = false, ...props }: EveningProps) => {
  const { showScreenName, showtimeTimeFormat = "h:mm", showtimeAmPmFormat = "A" } = props;
  // Has just the fields that the button reads. Because of the cast below, the compiler won't
  // notice if the button starts to need another one.
  const showtime = { id: "1", screenId: screen.id, attributeIds, isSoldOut };
  // In Berlin, an hour ahead of UTC in December, this is 19:30: "7:30" with "h:mm" and "19:30"
  // with "HH:mm".
  const schedule = { startsAt: "2026-12-22T18:30:00Z" };
  return (
    <div style={{ display: "grid", width: 112 }}>
      <ShowtimeButton
        showtime={{ ...showtime, schedule } as unknown as Showtime}
        ianaTimeZoneName="Europe/Berlin"
        displayText={{ showtimeTimeFormat, showtimeAmPmFormat }}
        config={{ showScreenName, showtimeUrlFactory: ({ id }) => `/showtimes/${id}` }}
        cdnOptions={{ attributeIcon: {}, heroAttributeIcon: {}, promotedAttributeIcon: {} }}
      />
    </div>
  );
};

export const showtimeButtonExamples = {
  "In the evening": <Evening />,
  "On a clock of 24 hours": <Evening showtimeTimeFormat="HH:mm" showtimeAmPmFormat="" />,
  "With its screen, and what is special": <Evening showScreenName attributeIds={["ov", "ad"]} />,
  "A premiere in the dome": <Evening attributeIds={["premiere", "dome", "ov"]} />,
  "Sold out": <Evening isSoldOut attributeIds={["ov"]} />,
};
