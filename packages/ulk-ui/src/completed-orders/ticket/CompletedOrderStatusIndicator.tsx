/*
 * Shows either a countdown to the showtime or a text about the status, as isCountedDown decides at
 * each render. Nothing but the clock changes between those renders, so useEachSecond has to cause
 * them while the showtime is pending.
 */
import { Countdown } from "../../basics/countdown/Countdown.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { getCountdownFormat, getStatusLabel, isCountedDown } from "./orderStatusTexts.ts";
import { useEachSecond } from "./useEachSecond.ts";
import "./CompletedOrderStatusIndicator.css";

const css = cssBlock("wx-completed-order-status-indicator");

/** What happens next with the ticket. Soon before the showtime it counts down. */
export const CompletedOrderStatusIndicator = () => {
  const { state, config, displayText, relatedData } = useCompletedOrderComponent();
  const { currentShowtime, orderStatus } = state;
  const i18n = useI18n();
  // The time decides whether and how it counts, and which day is today.
  useEachSecond(currentShowtime?.status === "pending");

  const threshold = config.showtimeCountdownThresholdInMinutes;
  const startsAt = currentShowtime?.showtime.schedule.startsAt;
  // Without a showtime this is an invalid date. It is never counted to, as isCountedDown is then
  // false.
  const start = new Date(startsAt ?? NaN);
  // Its time zone goes to the template, so that `startsAt` can be written in the time of the
  // cinema and not of the device.
  const site = relatedData.sites.getOptional(currentShowtime?.showtime.siteId ?? "");
  // The modifier prefers the status of the showtime, while the label looks at the order first: an
  // unpaid order with a pending showtime has the modifier `pending` and the unpaid text.
  return (
    <div className={css.block({ status: currentShowtime?.status ?? orderStatus })}>
      {isCountedDown(currentShowtime, threshold) ? (
        <Countdown
          className={css.element("countdown")}
          targetDate={start}
          labelFormat={getCountdownFormat(start, displayText)}
        />
      ) : (
        <span className={css.element("label")}>
          {i18n.template(
            getStatusLabel(state, displayText),
            { startsAt },
            { date: { ianaTimeZoneName: site?.ianaTimeZoneName } },
          )}
        </span>
      )}
    </div>
  );
};
CompletedOrderStatusIndicator.displayName = "CompletedOrderStatusIndicator";
