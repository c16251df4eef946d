/*
 * Builds the price list of a showtime, area by area. In each area it joins ordinary prices,
 * discounts, rewards that pay for a ticket, and fixed prices for vouchers and cards. Reductions
 * start from the ordinary price with its supplements, while the fixed prices ignore area and time.
 * Ticket lines are later matched against these rows by their keys, so a way to buy that has no row
 * here can't be used.
 */
import type {
  DiscountCalculation,
  MonetaryValue,
  Showtime,
  TicketPrice,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { price } from "../chain/money.ts";
import { rewardsById } from "../members/rewards.ts";
import { discountsFor } from "./discountTerms.ts";
import { occasions } from "./occasions.ts";
import type { Occasion } from "./occasions.ts";
import {
  areaSupplements,
  bookingFee,
  eveningSupplement,
  redemptionPrices,
  rewardOccasions,
  ticketTax,
} from "./priceList.ts";
import type { PriceKey } from "./priceList.ts";
import { reduce } from "./reduce.ts";
import { ticketKinds } from "./ticketKinds.ts";
import type { TicketKindId, TicketKindRow } from "./ticketKinds.ts";
import { ticketTypeIdIn } from "./ticketTypes.ts";

/**
 * Widened to the row type, so that optional fields can be read from any kind.
 */
const kinds: Record<TicketKindId, TicketKindRow> = ticketKinds;

/**
 * A kind without nested tickets counts as one guest. A family counts 4, and the wheelchair package
 * counts 1 because its companion is free.
 */
const payingGuestsOf = ({ tickets }: TicketKindRow) =>
  Object.entries(tickets ?? { itself: 1 }).reduce(
    (sum, [kind, count]) => (kind === "companion" ? sum : sum + count),
    0,
  );

/** The price of that kind of ticket without any reduction. */
const ordinaryPrice = (showtime: Showtime, area: string, kind: TicketKindRow) => {
  // An area without a supplement in the list adds nothing.
  const forArea = (areaSupplements as Record<string, number>)[area] ?? 0;
  const forEvening = occasions.evening(showtime) ? eveningSupplement : 0;
  // A family in the lounge in the evening costs 49 + 4 * (4 + 2) = 73.
  return price((kind.price ?? 0) + payingGuestsOf(kind) * (forArea + forEvening), ticketTax);
};

/**
 * Without an occasion the answer is yes at any time.
 */
const isAt = (showtime: Showtime, occasion?: Occasion) =>
  !occasion || occasions[occasion](showtime);

/** Rewards that pay for a ticket, with how they reduce the price for an adult. */
const ticketRewardsFor = (showtime: Showtime) =>
  [...rewardsById.values()].flatMap(({ id: rewardId, type, discountCalculation }) =>
    type === "Ticket" && discountCalculation && isAt(showtime, rewardOccasions[rewardId])
      ? [{ rewardId, calculation: discountCalculation }]
      : [],
  );

const pricesInArea = (chain: Chain, showtime: Showtime, area: string): TicketPrice[] => {
  // The key is spread last, so that a voucher's codes replace the empty list. A row that costs
  // nothing has no booking fee.
  const row = (kind: string, amount: MonetaryValue, key: PriceKey): TicketPrice => ({
    ticketTypeId: ticketTypeIdIn(area, kind),
    price: amount,
    bookingFee: amount.valueIncludingTax > 0 ? { amountIncludingTax: bookingFee } : undefined,
    voucherTypeCodes: [],
    ...key,
  });
  const reducedRow = (kind: TicketKindId, calculation: DiscountCalculation, key: PriceKey) => {
    // A student card in the stalls before the evening takes 20 percent off 10.5, which gives 8.4
    // and saves 2.1.
    const ordinary = ordinaryPrice(showtime, area, kinds[kind]);
    const { price: reduced, amountSaved } = reduce(ordinary, calculation);
    return row(kind, reduced, { ...key, discount: { amountSaved, calculation } });
  };

  // Kinds without a price, companion and pass, get no ordinary row. A pass is listed through the
  // subscriptions alone.
  return [
    ...Object.entries(kinds)
      .filter(([, kind]) => kind.price)
      .map(([id, kind]) =>
        row(id, ordinaryPrice(showtime, area, kind), {
          restrictions: kind.isForMembers ? ["Member"] : [],
        }),
      ),
    ...discountsFor(chain, showtime).map(([discountId, { kind, calculation }]) =>
      reducedRow(kind, calculation, { restrictions: ["Discount"], discountId }),
    ),
    ...ticketRewardsFor(showtime).map(({ rewardId, calculation }) =>
      reducedRow("adult", calculation, { restrictions: ["MemberReward"], rewardId }),
    ),
    ...redemptionPrices
      .filter(([, , , occasion]) => isAt(showtime, occasion))
      .map(([kind, amount, key]) => row(kind, price(amount, ticketTax), key)),
  ];
};

/** Every way to buy a ticket for a showtime. */
export const ticketPricesOf = (chain: Chain, showtime: Showtime): TicketPrice[] =>
  showtime.areaCategories.flatMap(({ areaCategoryId }) =>
    pricesInArea(chain, showtime, areaCategoryId),
  );
