/*
 * Sends the chosen seats and tickets of a showtime to the server when they differ from the
 * order's, and mends the guest's choice when the server refuses them. Both exports come from
 * saveChanges and differ in the check that decides whether to save, while the request carries
 * seats and tickets together. On success the order in the answer is stored. On refusal the repair
 * reloads seats or prices and then changes the selection through setOrderSeats or selectTickets,
 * so that a later save doesn't send the same refused choice again.
 */
import { checkShowtime } from "../../browsing/loadShowtimes.ts";
import { OrderErrorCode } from "../../errors/OrderError.ts";
import { logger } from "../../logger/logger.ts";
import { loadMemberRewards } from "../../member/account/memberRewards.ts";
import { isMemberSignedIn } from "../../member/session/isMemberSignedIn.ts";
import { SetShowtimeError, SetShowtimeErrorCode } from "../../sales-api/contract/errors/orders.ts";
import type { OrderTicketLine } from "../../sales-api/contract/orders.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { loadSeatAvailability } from "../../seats/loadSeatAvailability.ts";
import type { Promotion } from "../../stores/orderStates.ts";
import { assertIds } from "../../validation/assertIds.ts";
import { getOrderShowtimeTickets } from "../contents/orderShowtimeContents.ts";
import { ticketChoiceKey } from "../contents/orderTickets.ts";
import { getOrder, getOrderId } from "../lifecycle/currentOrder.ts";
import { assertStandardOrder } from "../lifecycle/orderGuards.ts";
import { runOrderAction } from "../lifecycle/runOrderAction.ts";
import { markAsKnown, storeOrderAnswer } from "../lifecycle/storeOrderAnswer.ts";
import { getRequiredRewardIds } from "../prices/discounts.ts";
import { OrderEntityType } from "../prices/orderEntities.ts";
import { refusePromotions } from "../prices/refusedPromotions.ts";
import { getSellableTicketOptions } from "../prices/sellableTickets.ts";
import { loadShowtimeTickets } from "../prices/ticketPrices.ts";
import { selectTickets } from "./selectShowtime.ts";
import { setOrderSeats } from "./setOrderSeats.ts";
import {
  getShowtimeSelection,
  hasUnsavedSeatChanges,
  hasUnsavedTicketChanges,
  isSelectionSaved,
  toTicketReference,
} from "./unsavedShowtimeChanges.ts";

/**
 * Removes tickets that this guest can no longer buy, as after the end of a discount. The server would
 * refuse every save with them. Returns whether there were any.
 */
const removeUnsellableTickets = (showtimeId: string) => {
  // Without a list of options there is nothing to judge the tickets by, so they stay and the
  // result is false.
  const options = getSellableTicketOptions(showtimeId);
  if (!options) return false;
  const choices = new Set(options.map(ticketChoiceKey));
  const tickets = getOrderShowtimeTickets(showtimeId);
  const sellable = tickets.filter((line) => choices.has(ticketChoiceKey(line)));
  const isAnyRemoved = sellable.length < tickets.length;
  // Only a shorter list is stored, because with tickets picked first selectTickets also clears the
  // seats.
  if (isAnyRemoved) selectTickets(showtimeId, sellable);
  return isAnyRemoved;
};

/**
 * Translates the server's codes for the guest's error. The repair doesn't depend on this table, as
 * it reads the server's codes itself.
 */
const errorCodes = {
  [SetShowtimeErrorCode.SeatsUnavailable]: OrderErrorCode.SeatsUnavailable,
  [SetShowtimeErrorCode.DiscountInvalidForPublicHoliday]:
    OrderErrorCode.DiscountInvalidForPublicHoliday,
  [SetShowtimeErrorCode.DiscountInvalidForFilm]: OrderErrorCode.DiscountInvalidForFilm,
  [SetShowtimeErrorCode.DiscountInvalidForDistributor]:
    OrderErrorCode.DiscountInvalidForDistributor,
  [SetShowtimeErrorCode.ThirdPartySchemeLimitExceeded]:
    OrderErrorCode.ThirdPartySchemeLimitExceeded,
};

/**
 * ThirdPartySchemeLimitExceeded isn't among these, so its repair only removes tickets that the
 * reloaded prices no longer offer.
 */
const discountCodes: readonly SetShowtimeErrorCode[] = [
  SetShowtimeErrorCode.DiscountInvalidForPublicHoliday,
  SetShowtimeErrorCode.DiscountInvalidForFilm,
  SetShowtimeErrorCode.DiscountInvalidForDistributor,
];

/** Whether the member pays for the ticket with a reward, by itself or through a discount. */
const usesReward =
  (showtimeId: string) =>
  ({ rewardId, discountId }: OrderTicketLine) =>
    rewardId !== undefined ||
    getRequiredRewardIds(discountId, { type: OrderEntityType.Ticket, showtimeId }) !== undefined;

/** Removes the tickets with what the server has just refused, even if its lists still offer it. */
const removeRefusedTickets = (showtimeId: string, refused: readonly Promotion[]) => {
  // If the reloaded lists already lack a chosen ticket, removing it is enough and no promotion is
  // marked as refused. Otherwise the second pass relies on refusePromotions having changed the
  // sellable options.
  if (removeUnsellableTickets(showtimeId)) return;
  refusePromotions(refused);
  removeUnsellableTickets(showtimeId);
};

/** Updates what the guest can choose. */
const repairSelection = async (refusal: unknown, orderId: string, showtimeId: string) => {
  // Other failures, such as a lost connection, say nothing about the choice, so it is kept.
  if (!(refusal instanceof SetShowtimeError)) return;
  const { errorCode, discountAvailabilityErrors } = refusal;
  if (errorCode === SetShowtimeErrorCode.SeatsUnavailable) {
    // An empty list goes on to selectSeats, which also clears the tickets if seats are picked
    // first. This happens before the reload, so the refused seats are gone even if loading fails.
    setOrderSeats(showtimeId, []);
    await loadSeatAvailability(showtimeId, orderId, true);
    return;
  }
  const isDiscountRefused = discountCodes.includes(errorCode);
  const isRewardRefused = errorCode === SetShowtimeErrorCode.InvalidLoyaltyRecognition;
  // The lists must be loaded before the tickets are compared with them below, or the old offers
  // would keep the refused tickets.
  await loadShowtimeTickets(showtimeId, isDiscountRefused);
  if (isRewardRefused && isMemberSignedIn()) await loadMemberRewards(true);
  // The guest may have left meanwhile.
  if (getOrderId() !== orderId) return;
  // Read after the loading, as the guest may have changed the tickets in the meantime.
  const tickets = getOrderShowtimeTickets(showtimeId);
  // If the server doesn't name the refused promotions, those of all chosen tickets count as
  // refused. An empty list from the server is taken as it is and refuses none.
  if (isDiscountRefused) removeRefusedTickets(showtimeId, discountAvailabilityErrors ?? tickets);
  else if (isRewardRefused)
    // Another order of the member may hold the reward, such as one on another phone.
    removeRefusedTickets(showtimeId, tickets.filter(usesReward(showtimeId)));
  else removeUnsellableTickets(showtimeId);
};

/** Saves the seats and tickets that are chosen for a showtime, if any. */
const saveOrderShowtimeSelections = async (showtimeId: string, captchaResponse?: string) => {
  const task = "Cannot save showtime";
  const order = assertStandardOrder(getOrder(), task);
  assertIds(task, { showtimeId });
  // The same selection fills the request and is compared with the answer.
  const selection = getShowtimeSelection(showtimeId);
  if (!selection) {
    const problem = `Selections for showtime '${showtimeId}' are already in sync with the API.`;
    logger.debug(`${task}. ${problem}`);
    return;
  }
  await runOrderAction({
    name: "save-order-showtime-selections",
    task,
    guard: assertStandardOrder,
    call: ({ id }, captcha) =>
      ulkapiClient.instance.v1.orders.showtimes.set(id, showtimeId, captcha, {
        seats: selection.seats.map(({ seatId }) => seatId),
        tickets: selection.tickets.map(toTicketReference),
      }),
    // An answer whose order doesn't hold the selection gives no result, even though the call
    // itself went through.
    findResult: (response) => (isSelectionSaved(selection, response.order) ? response : undefined),
    captchaResponse,
    errorCodes,
    // Both repairs start together. A failed reload is only logged, so it doesn't reject the repair
    // as a whole.
    repair: (refusal) =>
      Promise.all([
        checkShowtime(showtimeId, refusal),
        repairSelection(refusal, order.id, showtimeId).catch((error: unknown) =>
          logger.error("Failed to reload the seats or prices of a showtime.", error),
        ),
      ]),
    store: (response) => {
      storeOrderAnswer(response);
      // Food is brought to the new seats.
      markAsKnown("showtimes", "itemDeliveries");
    },
    saved: ["showtime"],
  });
};

const saveChanges =
  (task: string, hasUnsaved: (showtimeId: string) => boolean) =>
  async (showtimeId: string, captchaResponse?: string) => {
    // Runs before the comparison, so an order of the wrong kind is reported even when there is
    // nothing to save.
    assertStandardOrder(getOrder(), task);
    if (hasUnsaved(showtimeId)) await saveOrderShowtimeSelections(showtimeId, captchaResponse);
  };

/** Saves the showtime if the selected seats differ from the order's. */
export const saveOrderSeats = saveChanges("Cannot save order seats", hasUnsavedSeatChanges);

/**
 * Unsaved seats go along in the same request.
 */
export const saveOrderTickets = saveChanges("Cannot save order tickets", hasUnsavedTicketChanges);
