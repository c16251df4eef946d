/*
 * Adds the payment method that opens the web shop's card page in an embedded view. After the terms
 * are accepted, pay begins the payment, checks for an order, fetches the member's token while the
 * order is prepared, builds the page's address and opens the view. Progress and failure are
 * reported through the shared payment form context, which also disables the button while a payment
 * is under way.
 */
import { PaymentViewType } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useTransactionLanguageText } from "nolvi-mobile-core/settings";
import { withTimeout } from "ulk-domain/http";
import { getLastingMemberToken } from "ulk-domain/member/session";
import { getOrderId, registerInProgressAction } from "ulk-domain/order/lifecycle";
import { prepareOrderPayment } from "ulk-domain/order/payments";
import { useOrderPaymentForm } from "ulk-ui/payments/form";
import type { EmbeddedPaymentMethodProps } from "ulk-ui/payments/form";
import { useStandalonePaymentUrl } from "../../payment-view/standaloneUrls.ts";
import { getMethodType, MobileOrderPaymentFormMethod } from "./MobileOrderPaymentFormMethod.tsx";
import { useMobilePaymentFormContext } from "./MobilePaymentFormContext.ts";

/** In milliseconds. */
const longestTokenWait = 10_000;

/** Without a token that arrives in time, members pay without their saved cards. */
const getMemberToken = async () => {
  try {
    // Passes the function itself and not a promise, so withTimeout starts the call. The limit is
    // ten seconds.
    const token = await withTimeout(getLastingMemberToken, longestTokenWait);
    return token ? JSON.stringify(token) : "";
  } catch (error) {
    // The error is logged and goes no further, so a missing token does not stop the payment.
    mobileCoreLogger.error("Failed to get loyalty auth token for payments", error);
    return "";
  }
};

/** Opens the web shop's page for cards. */
export const MobileOrderPaymentFormEmbeddedPaymentMethod = (props: EmbeddedPaymentMethodProps) => {
  const texts = useTransactionLanguageText().payment.pages.payment;
  const { ifTermsAccepted } = useOrderPaymentForm();
  const getStandalonePaymentUrl = useStandalonePaymentUrl();
  const payment = useMobilePaymentFormContext();

  const pay = async () => {
    // A falsy answer ends the attempt before anything has been registered or requested.
    if (!(await payment.beginPayment())) return;
    // Read after the payment has begun; without an order there is no page to open, so the payment
    // is failed explicitly.
    const orderId = getOrderId();
    if (!orderId) {
      mobileCoreLogger.error("Failed to open the payment page: no order id");
      payment.fail("failed-to-get-order-id");
      return;
    }
    // Until the page for cards is open, nothing else shows that the order is in use.
    const endNavigation = registerInProgressAction("navigate-to-redirect-url");
    // From here on the registered action must be ended, whichever way the block is left; the
    // finally below sees to that.
    try {
      // The two run side by side to save time. Since getMemberToken catches its own errors, a
      // rejection here comes from preparing the order, and then the payment page is not opened.
      const [token] = await Promise.all([getMemberToken(), prepareOrderPayment()]);
      const url = await getStandalonePaymentUrl(orderId);
      const name = texts.embeddedPaymentWindowHeading;
      await payment.openPaymentView(PaymentViewType.Embedded, url, name, token);
    } catch (error) {
      // Covers preparing the order, getting the address and opening the view alike; the error is
      // also handed to the form with a code for the failed step.
      mobileCoreLogger.error(`Failed to open the payment page: ${String(error)}`);
      payment.fail("failed-to-open-payment-page", error);
    } finally {
      // Runs after openPaymentView has settled, on success as well as failure, so the order is not
      // left marked as in use by this navigation.
      endNavigation();
    }
  };
  // The button's type depends on how many payment methods there are in total. pay is handed to
  // ifTermsAccepted and not called directly, so the terms come first.
  return (
    <MobileOrderPaymentFormMethod
      type={getMethodType(props.totalPaymentMethods)}
      disabled={payment.isPaymentProcessing}
      paymentMethodName={texts.linkToPaymentPageButton}
      onClick={() => ifTermsAccepted(pay)}
    />
  );
};
MobileOrderPaymentFormEmbeddedPaymentMethod.displayName =
  "MobileOrderPaymentFormEmbeddedPaymentMethod";
