/*
 * Defines the fixed loyalty data of the demo chain: clubs, levels, balances and subscriptions,
 * each in a lookup by id. The demo people refer to these records by their ids. The exemption from
 * booking fees follows such an id: the member's level is looked up, and a missing or unknown level
 * means that fees are due.
 */
import type {
  BalanceType,
  Club,
  ClubLevel,
  Member,
  Subscription,
  SubscriptionBillingOption,
} from "ulk-domain/sales-api/contract";
import { byId } from "../chain/byId.ts";
import { price } from "../chain/money.ts";
import { text } from "../chain/texts.ts";

export const clubsById = byId<Club>([
  { id: 1, name: text("Lichtkreis") },
  { id: 2, name: text("Lichtkreis Junior") },
]);

/**
 * The flag decides about the fees, not the rank: only level 4 has it set.
 */
export const clubLevelsById = byId<ClubLevel>([
  { id: 1, name: text("Bronze"), isExemptFromBookingFees: false },
  { id: 2, name: text("Silver", "Argent", "Silber"), isExemptFromBookingFees: false },
  { id: 3, name: text("Gold", "Or"), isExemptFromBookingFees: false },
  { id: 4, name: text("Patron", "Mécène", "Förderkreis"), isExemptFromBookingFees: true },
]);

/** These members pay no booking fees. */
export const isExemptFromBookingFees = ({ clubMembership: { clubLevelId } }: Member) =>
  clubLevelsById.get(clubLevelId ?? NaN)?.isExemptFromBookingFees ?? false;

/** The balance that pays for orders. */
export const primaryBalanceType = {
  id: "points",
  name: text("Lichtkreis points", "Points Lichtkreis", "Lichtkreis-Punkte"),
  unitName: text("points", "points", "Punkte"),
  unitDecimalPlaces: 0,
  paymentConversionRate: 0.01,
  isPrimary: true,
} satisfies BalanceType;

/**
 * Contains primaryBalanceType, so the id that recordPurchase writes into transactions is also a
 * key here.
 */
export const balanceTypesById = byId<BalanceType>([
  primaryBalanceType,
  {
    id: "stamps",
    name: text("Popcorn stamps", "Tampons pop-corn", "Popcornstempel"),
    unitName: text("stamps", "tampons", "Stempel"),
    unitDecimalPlaces: 0,
    isPrimary: false,
  },
]);

/**
 * The frozen subscription among the demo people uses this as its reactivation price.
 */
export const monthlyPrice = price(19.9, 7);

/** All subscriptions are paid by the month. */
export const billingOptionOf = (subscriptionId: string): SubscriptionBillingOption => ({
  id: `${subscriptionId}-by-month`,
  subscriptionId,
  billingPeriodInMonths: 1,
  isRecurring: true,
});

/**
 * redemptionCardsOf compares with the id "duo" to share a card between friends, so that id can't
 * be renamed here alone.
 */
export const subscriptionsById = byId<Subscription>([
  { id: "monthly", name: text("Lichtkreis monthly", "Lichtkreis mensuel", "Lichtkreis monatlich") },
  { id: "duo", name: text("Lichtkreis for two", "Lichtkreis à deux", "Lichtkreis zu zweit") },
  { id: "weekday", name: text("Lichtkreis weekdays", "Lichtkreis en semaine") },
]);
