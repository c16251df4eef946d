/*
 * Offers the member balance form and the gift card form above the other ways to pay. Each needs
 * its part of the transaction configuration as well as its texts, and the balance form also needs
 * a loyalty setting. With an order total of zero neither is drawn, as there is nothing to pay a
 * part of.
 */
import { observer } from "mobx-react-lite";
import {
  useSharedConfiguration,
  useTransactionConfiguration,
  useTransactionLanguageText,
} from "nolvi-mobile-core/settings";
import { isZeroMonetaryValue } from "ulk-domain/money";
import { getOrderTotal } from "ulk-domain/order/totals";
import { WexelMemberBalancePaymentFormComponent } from "ulk-ui/payments/member-balance";
import { useNavigateToMemberOrSignIn } from "../../navigation/destinations.ts";
import { GiftCardPaymentFormAccordion } from "./GiftCardPaymentFormAccordion.tsx";

/** What can pay for a part of the order: the member's balance and gift cards. */
export const PartialPayments = observer(({ isDisabled }: { isDisabled: boolean }) => {
  const hasMembers = Boolean(useSharedConfiguration().loyalty);
  const configuration = useTransactionConfiguration();
  const { memberBalancePaymentForm, giftCardPaymentForm } =
    useTransactionLanguageText().payment.omnichannel;
  const navigateToMemberOrSignIn = useNavigateToMemberOrSignIn();
  if (isZeroMonetaryValue(getOrderTotal())) return null;
  return (
    <>
      {hasMembers && configuration.memberBalancePaymentForm && memberBalancePaymentForm && (
        <WexelMemberBalancePaymentFormComponent
          displayText={memberBalancePaymentForm}
          events={{
            // The handler checks isDisabled itself, so a tap on the sign-in button during a
            // payment does nothing. Otherwise it would take the guest away from the page while the
            // payment is running.
            onSignInButtonClicked: () => {
              if (!isDisabled) navigateToMemberOrSignIn();
            },
          }}
        />
      )}
      {configuration.giftCardPaymentForm && giftCardPaymentForm && <GiftCardPaymentFormAccordion />}
    </>
  );
});
PartialPayments.displayName = "PartialPayments";
