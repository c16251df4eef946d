/*
 * Holds an example of `StandardOrderContextMessage` for each of its message types, under a label
 * that names the situation. They share the default texts and icons, and their callbacks do
 * nothing.
 */
import type { ComponentProps } from "react";
import { standardOrderContextDefaults } from "./StandardOrderContext.defaults.ts";
import {
  StandardOrderContextMessage,
  StandardOrderContextMessageType,
} from "./StandardOrderContextMessage.tsx";

const { displayText, assets } = standardOrderContextDefaults;
/**
 * Needed although it does nothing, because the message leaves out its action button without it.
 */
const events = { onMessageActionButtonClicked: () => {} };
const settings: Pick<
  ComponentProps<typeof StandardOrderContextMessage>,
  "displayText" | "assets" | "events"
> = { displayText, assets, events };

const { FailedToLoadData, FutureAdvanceBookingPeriod, NoShowtimeForScreen, ShowtimeUnavailable } =
  StandardOrderContextMessageType;

/**
 * The start in 2099 is far from today, so the first example shows the text for a later day.
 */
export const standardOrderContextMessageExamples = {
  "Not on sale yet": (
    <StandardOrderContextMessage
      {...settings}
      messageType={FutureAdvanceBookingPeriod}
      bookingPeriod={{
        startsAt: "2099-01-05T10:00:00Z",
        restriction: "None",
        orderBookingModes: ["Paid"],
      }}
    />
  ),
  "Only for others": (
    <StandardOrderContextMessage {...settings} messageType={ShowtimeUnavailable} />
  ),
  "Nothing plays here": (
    <StandardOrderContextMessage {...settings} messageType={NoShowtimeForScreen} />
  ),
  "Failed to load": (
    <StandardOrderContextMessage {...settings} messageType={FailedToLoadData} onRetry={() => {}} />
  ),
};
