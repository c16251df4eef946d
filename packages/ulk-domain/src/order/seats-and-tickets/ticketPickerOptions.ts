import { hasAllocatedSeating } from "../../seats/hasAllocatedSeating.ts";
import type { TranslatableText } from "../../sales-api/contract/shared.ts";
import { keepList } from "../../stores/selector.ts";
import { getMatchingTicketCount } from "../contents/orderShowtimeContents.ts";
import { getTicketRedemptionCardRedemptionDetails } from "../contents/orderTicketRedemptionCards.ts";
import type { TicketOption } from "../contents/orderTickets.ts";
import { getOrderVoucherRedemptionDetails } from "../contents/orderVouchers.ts";
import { getTicketType } from "../contents/ticketTypes.ts";
import { getReward } from "../../member/account/memberRewards.ts";
import { hasDiscountAvailability } from "../prices/loadDiscountAvailability.ts";
import { getOfferedTicketOptions } from "../prices/sellableTickets.ts";
import { isLoyaltyTicket, isTicketPromotionLimited } from "../prices/ticketPromotions.ts";
import { getTicketLimitStatus, isRewardUnavailable, TicketLimitStatus } from "./getTicketLimits.ts";
import { countSeatsInArea } from "./ticketRoom.ts";

/**
 * What the guest can choose from: with seats picked first, only tickets for their areas, unless
 * others are to be shown too. Undefined until the prices are loaded, and the discounts that are
 * available.
 */
export const getTicketPickerOptions = (
  showtimeId: string,
  showTicketsInUnselectedAreaCategories = false,
) => {
  const options = hasDiscountAvailability({ showtimeId })
    ? getOfferedTicketOptions(showtimeId)
    : undefined;
  if (!options || showTicketsInUnselectedAreaCategories || !hasAllocatedSeating(showtimeId))
    return options;
  const isForChosenSeat = ({ ticketTypeId }: TicketOption) =>
    countSeatsInArea(showtimeId, getTicketType(showtimeId, ticketTypeId).areaCategoryId) > 0;
  return keepList(options.filter(isForChosenSeat));
};

/** The name of the reward that the ticket is bought with, or of the ticket type. */
export const getTicketDescription = (
  showtimeId: string,
  { rewardId, ticketTypeId }: TicketOption,
) =>
  (rewardId ? getReward(rewardId)?.name : undefined) ??
  getTicketType(showtimeId, ticketTypeId).description;

/** When the guest added the voucher or card that pays for the ticket. */
const getAddedAt = ({ voucherId, ticketRedemptionCardId }: TicketOption) => {
  if (voucherId) return getOrderVoucherRedemptionDetails(voucherId).addedAt;
  return ticketRedemptionCardId
    ? getTicketRedemptionCardRedemptionDetails(ticketRedemptionCardId).addedAt
    : undefined;
};

/** What the guest has added comes first, then what only members get. */
const getRank = (showtimeId: string, option: TicketOption) => {
  if (option.voucherId || option.ticketRedemptionCardId) return 1;
  return isLoyaltyTicket(showtimeId, option) ? 2 : 3;
};

/**
 * The most useful tickets first, and those that can't be bought last. Prices of one ticket type with
 * the same priority stand together, the lowest first.
 */
export const sortTicketOptions = (
  showtimeId: string,
  options: readonly TicketOption[],
  compareTexts: (one: TranslatableText, other: TranslatableText) => number,
) => {
  const ticketTypeIds = options.map(({ ticketTypeId }) => ticketTypeId);
  const rows = options.map((option) => ({
    option,
    keys: [
      getTicketLimitStatus(showtimeId, option) === TicketLimitStatus.NotAllowed ? 1 : 0,
      getRank(showtimeId, option),
      Date.parse(getAddedAt(option) ?? "") || 0,
      getTicketType(showtimeId, option.ticketTypeId).displayPriority,
      ticketTypeIds.indexOf(option.ticketTypeId),
      option.price.valueIncludingTax,
    ],
  }));
  const compare = (one: (typeof rows)[number], other: (typeof rows)[number]) =>
    one.keys.map((key, index) => key - (other.keys[index] ?? 0)).find((difference) => difference) ??
    compareTexts(
      getTicketDescription(showtimeId, one.option),
      getTicketDescription(showtimeId, other.option),
    );
  return rows.toSorted(compare).map(({ option }) => option);
};

/**
 * Without the tickets that nobody would buy, as a discount or reward without a limit makes the same
 * ticket type cheaper. Tickets that are chosen already stay, or the guest couldn't remove them. A
 * reward that doesn't pay for this showtime hides none, or the member couldn't buy the ticket at all.
 */
export const removeDearerTicketOptions = (showtimeId: string, options: readonly TicketOption[]) => {
  const lowestPrices = new Map<string, number>();
  for (const option of options) {
    const { ticketTypeId, price } = option;
    const isOpenToAll =
      (option.discountId || option.rewardId) &&
      !isTicketPromotionLimited(showtimeId, option) &&
      !isRewardUnavailable(showtimeId, option);
    const lowest = lowestPrices.get(ticketTypeId) ?? Infinity;
    if (isOpenToAll && price.valueIncludingTax < lowest)
      lowestPrices.set(ticketTypeId, price.valueIncludingTax);
  }
  return options.filter(
    (option) =>
      option.price.valueIncludingTax <= (lowestPrices.get(option.ticketTypeId) ?? Infinity) ||
      getMatchingTicketCount(showtimeId, option) > 0,
  );
};
