/*
 * Connects the shared order payment form to the page's payment. The form reports what happens
 * through its events, and these are passed on as steps of the payment: begin, open the provider's
 * page, complete, fail or unknown. The payment also goes into the context, where the button of a
 * redirect method finds out whether it is blocked.
 */
import { PaymentView } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useTransactionLanguageText } from "nolvi-mobile-core/settings";
import { useEffect, useState } from "react";
import { reportOrderCompleted } from "ulk-domain/order/lifecycle";
import { isPaymentRequired } from "ulk-domain/order/totals";
import { WebPaymentMethodType } from "ulk-domain/sales-api/contract";
import type { WebPaymentMethod } from "ulk-domain/sales-api/contract";
import { useI18n } from "ulk-ui/frame";
import { PaymentClientErrorCode, WexelOrderPaymentFormComponent } from "ulk-ui/payments/form";
import { MobileOrderPaymentFormEmbeddedPaymentMethod } from "./MobileOrderPaymentFormEmbeddedPaymentMethod.tsx";
import { MobileOrderPaymentFormRedirectPaymentMethod } from "./MobileOrderPaymentFormRedirectPaymentMethod.tsx";
import { MobilePaymentFormProvider } from "./MobilePaymentFormContext.ts";
import type { Payment } from "./usePayment.ts";

/**
 * Made once outside the component, so each render passes the form the same object.
 */
const subcomponents = {
  OrderPaymentFormEmbeddedPaymentMethod: MobileOrderPaymentFormEmbeddedPaymentMethod,
  OrderPaymentFormRedirectPaymentMethod: MobileOrderPaymentFormRedirectPaymentMethod,
};

/** Where the providers' pages send the guest back to. */
const useRedirectReturnUrl = () => {
  // Undefined until the device has answered, and it stays so if the call fails, which is only
  // logged. The form has to cope with a missing address.
  const [redirectReturnUrl, setRedirectReturnUrl] = useState<string>();
  useEffect(() => {
    PaymentView.getRedirectPaymentRedirectUrl()
      .then(({ redirectUrl }) => setRedirectReturnUrl(redirectUrl))
      .catch((error: unknown) => mobileCoreLogger.error("Failed to load redirect url", error));
  }, []);
  return redirectReturnUrl;
};

/** What is left to pay, and the buttons that open a page for it. */
export const PaymentForm = ({ payment }: { payment: Payment }) => {
  const { payment: paymentTexts, transaction } = useTransactionLanguageText();
  const i18n = useI18n();
  const redirectReturnUrl = useRedirectReturnUrl();

  // The form calls this with the address of the provider's page. openPaymentView has already put
  // back the former payment status and step when it throws, so all that is left here is to log the
  // error and tell the guest. The error isn't thrown again, so for the form the call ends
  // normally.
  const openProviderPage = async (redirectUrl: string, name: WebPaymentMethod["name"]) => {
    try {
      const title = i18n.translatable(name);
      await payment.openPaymentView(WebPaymentMethodType.Redirect, redirectUrl, title);
    } catch (error) {
      mobileCoreLogger.error("Failed to open redirect payment", error);
      payment.fail("failed-to-open-payment-page");
    }
  };
  return (
    <MobilePaymentFormProvider value={payment}>
      <WexelOrderPaymentFormComponent
        displayText={{
          ...paymentTexts.omnichannel.orderPaymentForm,
          errorTermsAndConditionsNotAcceptedMessage:
            transaction.omnichannel.termsAndConditions.errorTermsAndConditionsNotAcceptedMessage,
        }}
        config={{
          redirectReturnUrl,
          redirectPaymentMethods: { show: true, navigateToRedirectUrlFn: openProviderPage },
        }}
        events={{
          // Without a payment, the running order action blocks the page, and no event would free it.
          onPaymentStarted: () => !isPaymentRequired() || payment.beginPayment(),
          onPaymentSuccessful: reportOrderCompleted,
          // When completing the order has failed, the guest may have paid already, so they get the
          // message for an unknown outcome instead of a notice that invites them to pay again.
          // Other failures go to fail with their cause, which shows no notice if the cause is that
          // the order isn't ready.
          onPaymentFailed: ({ errorCode, cause }) => {
            // The page has said so, as soon as it knew.
            if (errorCode === PaymentClientErrorCode.PaymentDeclined) return;
            if (errorCode === PaymentClientErrorCode.OrderCompletionFailed) payment.showUnknown();
            else payment.fail("failed-to-complete-payment", cause);
          },
        }}
        subcomponents={subcomponents}
      />
    </MobilePaymentFormProvider>
  );
};
PaymentForm.displayName = "PaymentForm";
