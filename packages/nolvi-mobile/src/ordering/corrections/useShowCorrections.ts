/*
 * Watches for parts of the order that were corrected and turns them into one warning, with the
 * current contents, the amount still to pay and a button to the right step. While the page is
 * visible, a reaction on the corrected parts calls `show`, which clears them, asks
 * `useFindMissingStep` whether the order can be completed at all, and otherwise picks the step
 * from the parts that changed. The texts come from functions that read the order when the warning
 * is made, not when the page is drawn.
 */
import {
  useFoodAndBeverageLanguageText,
  useTicketsLanguageText,
  useTransactionLanguageText,
} from "nolvi-mobile-core/settings";
import { reaction } from "mobx";
import { useEffect, useEffectEvent } from "react";
import { showWarningNotification } from "ulk-domain/notifications";
import {
  findOrderTicketType,
  getItemLineModifiers,
  getFirstOrderShowtime,
  getOrderItems,
  getOrderRelatedItem,
  getOrderShowtimes,
  groupOrderLines,
} from "ulk-domain/order/contents";
import {
  getItemDeliveriesComment,
  getItemDeliveryMode,
  ItemDeliveryMode,
} from "ulk-domain/order/deliveries";
import {
  clearCorrectedParts,
  getCorrectedParts,
  getOrderOutstandingAmount,
  isUnpaidStandardBooking,
} from "ulk-domain/order/totals";
import type { OrderPart } from "ulk-domain/order/totals";
import { isTruthy } from "ulk-domain/records";
import type { OrderItemLine } from "ulk-domain/sales-api/contract";
import { useDisplayText, useI18n } from "ulk-ui/frame";
import { formatSeatLabels } from "ulk-ui/order/seats";
import { useIsPageVisible } from "../../navigation/useIsPageVisible.ts";
import { areSeatsFirst } from "./areSeatsFirst.ts";
import { useFindMissingStep } from "./useFindMissingStep.ts";
import { useOrderSteps } from "./useOrderSteps.ts";

/**
 * These orders give precedence, not layout: the first entry that was corrected decides which step
 * the button opens.
 */
const seatsFirst = ["Seats", "Tickets", "Items"] as const;
const ticketsFirst = ["Tickets", "Seats", "Items"] as const;

/** What the order has now, in a few words. */
const useDescriptions = (): Partial<Record<OrderPart, () => string[]>> => {
  const { selectedSeatsLabel } = useTicketsLanguageText().omnichannel.showtimeSummary;
  const { pickupTabLabel, deliveryTabLabel } =
    useFoodAndBeverageLanguageText().omnichannel.orderItemDeliveryModePicker;
  const { order, seat } = useDisplayText();
  const i18n = useI18n();
  // Lines with the same description become one text with their quantity, so the description must
  // contain everything that should keep two lines apart.
  const count = <Line>(lines: readonly Line[], describe: (line: Line) => string) =>
    groupOrderLines(lines, describe).map(({ key: description, quantity }) =>
      i18n.template(order.ticketDetailsFormat, { quantity, description }),
    );
  const quote = (comment: string | undefined) =>
    comment && i18n.template(order.patronCommentFormat, { comment });
  const getItemName = (itemId: string) =>
    i18n.translatable(getOrderRelatedItem(itemId)?.name) ?? "";
  // An item with extras or a comment gets them in brackets, as in "Popcorn (Butter, Salt)";
  // without either it is just "Popcorn". Since this text is also the key for grouping, the same
  // popcorn with other extras stays a line of its own.
  const describeItem = (line: OrderItemLine) => {
    const extras = getItemLineModifiers(line).map(({ itemId }) => getItemName(itemId));
    const details = [...extras, quote(line.comment)].filter(isTruthy).join(", ");
    return details ? `${getItemName(line.itemId)} (${details})` : getItemName(line.itemId);
  };
  return {
    // Seats are named by their labels in a single text, and no seats give an empty list, so the
    // label never stands alone.
    Seats: () => {
      const seats = getOrderShowtimes().flatMap((showtime) => showtime.seats ?? []);
      return seats.length > 0
        ? [`${selectedSeatsLabel} ${formatSeatLabels(seats, seat, i18n)}`]
        : [];
    },
    Tickets: () =>
      count(
        getOrderShowtimes().flatMap((showtime) => showtime.tickets ?? []),
        ({ ticketTypeId }) =>
          i18n.translatable(findOrderTicketType(ticketTypeId)?.description) ?? "",
      ),
    Items: () => {
      const items = getOrderItems();
      if (items.length === 0) return [];
      // Any mode other than Delivery, also none at all, is described with the pickup label.
      const isDelivered = getItemDeliveryMode() === ItemDeliveryMode.Delivery;
      return [
        ...count(items, describeItem),
        quote(getItemDeliveriesComment()),
        isDelivered ? deliveryTabLabel : pickupTabLabel,
      ].filter(isTruthy);
    },
  };
};

/**
 * Tells a guest what has changed when their order turned out to be another one than they saw, and
 * leads to the step where they can change it back. For the pages that pay or complete an order; one may
 * show by itself what is missing.
 */
export const useShowCorrections = ({ isMissingStepShown = false } = {}) => {
  const { costRemainingLabel } = useTransactionLanguageText().payment.omnichannel.orderPaymentForm;
  const i18n = useI18n();
  const steps = useOrderSteps();
  const descriptions = useDescriptions();
  const findMissingStep = useFindMissingStep();

  // An effect event, so the reaction below can call it with the latest texts and
  // `isMissingStepShown` without being set up again.
  const show = useEffectEvent((parts: readonly OrderPart[]) => {
    // Cleared before the early return too: a correction that the page shows by itself must not
    // come up again as a warning later.
    clearCorrectedParts();
    const missing = findMissingStep();
    if (missing && isMissingStepShown) return;
    const showtimeId = getFirstOrderShowtime()?.showtimeId;
    // What is chosen second is chosen anew after each change of the first.
    const order = showtimeId && !areSeatsFirst(showtimeId) ? ticketsFirst : seatsFirst;
    // If both seats and tickets were corrected, the button leads to whichever is chosen first.
    // With tickets first, parts of Seats and Tickets give Tickets, because going to the seats
    // would leave the earlier choice unchanged.
    const changed = order.find((part) => parts.includes(part));
    // A missing step goes before a changed one. If neither is found, the warning has no button.
    const step = missing?.step ?? (changed && steps[changed]);
    const remaining = i18n.currency(getOrderOutstandingAmount());
    // Parts without a description add nothing. If all of them are empty, the text is an empty
    // string, which `isTruthy` drops from the messages.
    const contents = parts.flatMap((part) => descriptions[part]?.() ?? []).join(", ");
    showWarningNotification({
      id: "order-corrected",
      title:
        missing || isUnpaidStandardBooking() ? undefined : `${costRemainingLabel} ${remaining}`,
      // A button of the notification would cover those of the page, with which the guest can go on.
      messages: [
        missing?.message ?? contents,
        step && { text: step.label, onClick: step.open },
      ].filter(isTruthy),
    });
  });
  // Hidden pages don't listen, so a page further back can't take and clear the corrections meant
  // for the visible one. Those made in the meantime are still reported when the page becomes
  // visible, through `fireImmediately`. The effect returns the reaction's disposer, which ends the
  // listening.
  const isVisible = useIsPageVisible();
  useEffect(
    () =>
      isVisible
        ? reaction(getCorrectedParts, (parts) => parts.length > 0 && show(parts), {
            fireImmediately: true,
          })
        : undefined,
    [isVisible],
  );
};
