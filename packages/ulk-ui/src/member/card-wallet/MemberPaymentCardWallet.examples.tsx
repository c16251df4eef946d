/*
 * Shows the wallet with a range of cards and while it loads. The view is drawn directly inside its
 * context, past the component that needs a signed-in member and loads the cards.
 */
import type { MemberPaymentCard } from "ulk-domain/sales-api/contract";
import { MemberPaymentCardWalletSkeleton } from "./MemberPaymentCardWallet.tsx";
import { memberPaymentCardWalletDefaults } from "./MemberPaymentCardWallet.defaults.ts";
import { MemberPaymentCardWalletContext } from "./MemberPaymentCardWalletContext.ts";
import { MemberPaymentCardWalletView } from "./MemberPaymentCardWalletView.tsx";

/**
 * Expiry dates are reckoned from today, so the same cards stay valid or expired whenever the
 * examples are drawn.
 */
const thisYear = new Date().getFullYear();
/**
 * getMonth counts from 0, so January becomes 1 here.
 */
const thisMonth = new Date().getMonth() + 1;

/**
 * The digits double as the id, so they must differ between cards. Years are cut to two digits:
 * 2031 becomes 31.
 */
const createCard = (type: string, digits: string, expiryYear: number): MemberPaymentCard => ({
  id: digits,
  cardDetails: {
    maskedCardNumber: `**** ${digits}`,
    type,
    expiryMonth: thisMonth,
    expiryYear: expiryYear % 100,
  },
  isUsedForRecurringSubscriptionBilling: false,
});

/**
 * The four default types come first, all good for two more years. Then follow a type that the
 * defaults don't list, in its last month, and a card that expired a year ago.
 */
const cards = [
  createCard("MasterCard", "4242", thisYear + 2),
  createCard("Visa", "1881", thisYear + 2),
  createCard("American Express", "1005", thisYear + 2),
  createCard("Maestro", "2203", thisYear + 2),
  createCard("Nordbank Debit", "0187", thisYear),
  createCard("Maestro", "7730", thisYear - 1),
];

export const memberPaymentCardWalletExamples = {
  Cards: (
    <MemberPaymentCardWalletContext
      value={{
        ...memberPaymentCardWalletDefaults,
        config: { ...memberPaymentCardWalletDefaults.config, addPaymentCardButton: { show: true } },
      }}
    >
      <MemberPaymentCardWalletView cards={cards} />
    </MemberPaymentCardWalletContext>
  ),
  Loading: <MemberPaymentCardWalletSkeleton />,
};
