/*
 * Loads the ticket prices of a showtime into the store and finds those that a voucher,
 * subscription card or membership card can pay for. An answer is checked on arrival: its related
 * data is merged first, then prices without an amount or a known ticket type are dropped, so that
 * readers needn't check this again. loadShowtimeTickets requests the prices and the available
 * discounts at the same time; a lack of the latter doesn't stop the sale, while failing prices
 * reject.
 */
import { logger } from "../../logger/logger.ts";
import { hasAmount } from "../../money/money.ts";
import { TicketRestriction } from "../../sales-api/contract/tickets.ts";
import type { TicketPrice } from "../../sales-api/contract/tickets.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { ensureLoadable, getLastPayload } from "../../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";
import { mergeTicketRelatedData } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";
import { findTicketType } from "../contents/ticketTypes.ts";
import { tryLoadingDiscountAvailability } from "./loadDiscountAvailability.ts";

/**
 * A price without a list of restrictions has none of them, so the predicates give false for it.
 */
const has = (restriction: TicketRestriction) => (price: TicketPrice) =>
  price.restrictions?.includes(restriction) ?? false;

/**
 * These look at the restriction, not at the id that goes with it: a price with a rewardId but
 * without MemberReward isn't a reward price.
 */
export const isMemberRewardTicketPrice = has(TicketRestriction.MemberReward);
const isMemberSubscriptionCardTicketPrice = has(TicketRestriction.MemberSubscriptionCard);
const isVoucherTicketPrice = has(TicketRestriction.Voucher);
const isThirdPartyMemberCardTicketPrice = has(TicketRestriction.ThirdPartyMemberCard);
export const isDiscountTicketPrice = has(TicketRestriction.Discount);

/**
 * Undefined until loaded, which callers can tell from a list without matches.
 */
export const getTicketPrices = (showtimeId: string) =>
  getLastPayload(stores.salesData.data.ticketPricesByShowtimeId.get(showtimeId));

export const loadTicketPrices = (showtimeId: string, reload = false) =>
  loadWithCache({
    api: () => ulkapiClient.instance.v1.sales.masterData.ticketPrices.getForShowtime(showtimeId),
    state: ensureLoadable(stores.salesData.data.ticketPricesByShowtimeId, showtimeId),
    cacheDuration: getCacheDuration("tickets"),
    onSuccess: ({ ticketPrices, relatedData }, cacheDuration) => {
      // Has to come before the filter: ticket types that arrive with this answer must be in place
      // when findTicketType looks for them.
      mergeTicketRelatedData(relatedData, showtimeId, cacheDuration);
      const known = ticketPrices.filter(
        (one) => hasAmount(one) && findTicketType(showtimeId, one.ticketTypeId),
      );
      // Also covers an empty answer. Throwing makes the load fail instead of showing a showtime
      // that seems to sell nothing.
      if (known.length === 0) throw new Error(`No ticket prices found for showtime ${showtimeId}.`);
      // Some prices left are enough to sell: with 2 of 3 known, those 2 are returned and the third
      // is only logged.
      if (known.length < ticketPrices.length)
        logger.error(
          `Ignored ticket prices without an amount or a known type for showtime ${showtimeId}.`,
        );
      return known;
    },
    reloadCachedData: reload,
  });

/** Loads what a showtime sells, and which discounts are available for it now. */
export const loadShowtimeTickets = (showtimeId: string, reload = false) =>
  Promise.all([
    loadTicketPrices(showtimeId, reload),
    tryLoadingDiscountAvailability({ showtimeId }),
  ]);

/**
 * Gives an empty list if the prices aren't loaded, so the finders below can't tell that from no
 * match. Load the prices first.
 */
const findTicketPrices = (showtimeId: string, accepts: (price: TicketPrice) => boolean) =>
  (getTicketPrices(showtimeId) ?? []).filter(accepts);

/** The prices that a voucher of the type pays for. */
export const getVoucherTicketPrices = (showtimeId: string, voucherTypeCode: string) =>
  findTicketPrices(
    showtimeId,
    (price) => isVoucherTicketPrice(price) && price.voucherTypeCodes?.includes(voucherTypeCode),
  );

/**
 * Both the restriction and the id have to match, so a card doesn't pay for prices of another
 * subscription.
 */
export const getSubscriptionCardTicketPrices = (
  showtimeId: string,
  subscriptionId: string | undefined,
) =>
  findTicketPrices(
    showtimeId,
    (price) =>
      isMemberSubscriptionCardTicketPrice(price) && price.subscriptionId === subscriptionId,
  );

/** The prices for cards of a membership outside the chain. */
export const getThirdPartySchemeTicketPrices = (showtimeId: string, schemeId: string | undefined) =>
  findTicketPrices(
    showtimeId,
    (price) =>
      isThirdPartyMemberCardTicketPrice(price) && price.thirdPartyMemberSchemeId === schemeId,
  );
