/*
 * Sets what the transaction list can be configured with: default settings, texts and icon names,
 * and a schema that checks them. The props type is derived from the schema, so the check and the
 * type can't drift apart.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { textsSchema } from "../../frame/settings/textsSchema.ts";

/** What each purchase changed: the member's points, their money, or both. */
export const TransactionTotalsMode = {
  BalanceAdjustment: "BalanceAdjustment",
  Price: "Price",
  PriceAndBalanceAdjustment: "PriceAndBalanceAdjustment",
} as const;
/**
 * Shares its name with the object above. Keys and values are equal there, so the keys serve as the
 * type of the values.
 */
export type TransactionTotalsMode = keyof typeof TransactionTotalsMode;

/**
 * The mode is widened to the whole union, so that a copy of these defaults can take another mode.
 */
export const memberTransactionListDefaults = {
  config: {
    numberOfTransactionsToLoad: 10,
    transactionTotalsMode: TransactionTotalsMode.BalanceAdjustment as TransactionTotalsMode,
  },
  displayText: {
    tableColumnDateHeaderLabel: "Date",
    tableColumnDetailsHeaderLabel: "Details",
    tableColumnBalanceEarnedHeaderLabel: "Points earned",
    tableColumnPaymentHeaderLabel: "Payment",
    buttonLoadMoreLabel: "Load more",
    failedToLoadDataTitle: "Sorry, something went wrong.",
    failedToLoadDataMessage: "Refresh your browser to try loading your transactions again.",
    noTransactionsTitle: "You haven't made any transactions yet.",
    noTransactionsMessage: "Your future transactions will be shown here.",
  },
  assets: {
    noTransactionsIconName: "transactions-info-message",
    failedToLoadDataIconName: "generic-error-message",
  },
};

const { number, object, oneOf } = validators;

/**
 * A page holds at least one transaction. Texts and icon names are checked against the defaults
 * above, so a new one is added there.
 */
export const memberTransactionListSchema = object({
  config: object({
    /** At once. */
    numberOfTransactionsToLoad: number({ min: 1 }),
    transactionTotalsMode: oneOf(TransactionTotalsMode),
  }),
  displayText: textsSchema(memberTransactionListDefaults.displayText),
  assets: textsSchema(memberTransactionListDefaults.assets),
});
export type MemberTransactionListProps = CheckedBy<typeof memberTransactionListSchema>;
