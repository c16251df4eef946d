/*
 * Shows a short label on the next ticket: when the film starts, or what is happening at the
 * showtime now. The status is worked out afresh on each render from the order's showtime and the
 * showtime record, and then mapped to the key of a display text. A status without a text gives no
 * label at all.
 */
import { isToday } from "ulk-domain/browsing";
import { getOrderShowtimeStatus } from "ulk-domain/order/completion";
import { isActiveShowtimeStatus } from "ulk-domain/seats";
import type { CompletedShowtimeStatus } from "ulk-domain/seats";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { useEachSecond } from "../ticket/useEachSecond.ts";
import type { CompletedOrderListProps } from "./CompletedOrderList.defaults.ts";
import { useCompletedOrderListComponent } from "./CompletedOrderListContext.ts";
import type { Visit } from "./describeOrder.ts";

const css = cssBlock("wx-completed-order-list-order-status");

/**
 * Partial on purpose, since a status may have no entry. The values are keys and not texts, so
 * custom display texts take effect.
 */
const labels: Partial<
  Record<CompletedShowtimeStatus, keyof CompletedOrderListProps["displayText"]>
> = {
  pending: "orderStatusShowtimePendingFormat",
  admittingNow: "orderStatusShowtimeAdmittingNowLabel",
  admitted: "orderStatusShowtimeAdmittedLabel",
  nowPlaying: "orderStatusShowtimeNowPlayingLabel",
};

/** When the next showtime starts, or what happens there now. */
export const CompletedOrderListOrderStatusIndicator = ({ orderShowtime, showtime }: Visit) => {
  const { displayText, data } = useCompletedOrderListComponent();
  const i18n = useI18n();
  const status = getOrderShowtimeStatus(orderShowtime, showtime);
  // Has to stay above the early return, because React needs the same hooks on every render,
  // including those where the status has no label.
  useEachSecond(isActiveShowtimeStatus(status));

  const { startsAt } = showtime.schedule;
  // Only a pending showtime has a second text for today, with the hour in place of the date. One
  // on another day, say 7 March 2026, reads "Up next" and 7/03/26.
  const label =
    status === "pending" && isToday(startsAt)
      ? "orderStatusShowtimePendingTodayFormat"
      : labels[status];
  if (!label) return null;
  // As on the ticket itself, the start is given in the site's time zone, if the site is known.
  const { ianaTimeZoneName } = data.relatedData.sites.getOptional(showtime.siteId) ?? {};
  return (
    <span className={css.block({ status })}>
      {i18n.template(displayText[label], { startsAt }, { date: { ianaTimeZoneName } })}
    </span>
  );
};
CompletedOrderListOrderStatusIndicator.displayName = "CompletedOrderListOrderStatusIndicator";
