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
import { PaymentStep } from "./usePayment.ts";
import type { Payment } from "./usePayment.ts";

interface PaymentFormProps {
  payment: Payment;
  isDisabled: boolean;
}

const subcomponents = {
  OrderPaymentFormEmbeddedPaymentMethod: MobileOrderPaymentFormEmbeddedPaymentMethod,
  OrderPaymentFormRedirectPaymentMethod: MobileOrderPaymentFormRedirectPaymentMethod,
};

/** Where the providers' pages send the guest back to. */
const useRedirectReturnUrl = () => {
  const [redirectReturnUrl, setRedirectReturnUrl] = useState<string>();
  useEffect(() => {
    PaymentView.getRedirectPaymentRedirectUrl()
      .then(({ redirectUrl }) => setRedirectReturnUrl(redirectUrl))
      .catch((error: unknown) => mobileCoreLogger.error("Failed to load redirect url", error));
  }, []);
  return redirectReturnUrl;
};

/** What is left to pay, and the buttons that open a page for it. */
export const PaymentForm = ({ payment, isDisabled }: PaymentFormProps) => {
  const { setStep, showFailure, openPaymentView } = payment;
  const { payment: paymentTexts, transaction } = useTransactionLanguageText();
  const i18n = useI18n();
  const redirectReturnUrl = useRedirectReturnUrl();

  const openProviderPage = async (redirectUrl: string, name: WebPaymentMethod["name"]) => {
    try {
      const title = i18n.translatable(name);
      await openPaymentView(WebPaymentMethodType.Redirect, redirectUrl, title);
    } catch (error) {
      mobileCoreLogger.error("Failed to open redirect payment", error);
      showFailure("failed-to-open-payment-page");
    }
  };
  return (
    <MobilePaymentFormProvider value={{ ...payment, isPaymentProcessing: isDisabled }}>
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
          onPaymentStarted: () => {
            // Without a payment, the running order action blocks the page, and no event would free it.
            if (isPaymentRequired()) payment.setIsPaymentProcessing(true);
          },
          onPaymentSuccessful: reportOrderCompleted,
          onPaymentFailed: ({ errorCode, cause }) => {
            // The page has said so, as soon as it knew.
            if (errorCode === PaymentClientErrorCode.PaymentDeclined) return;
            const isUnknown = errorCode === PaymentClientErrorCode.OrderCompletionFailed;
            setStep(isUnknown ? PaymentStep.Unknown : PaymentStep.Ready);
            if (!isUnknown) showFailure("failed-to-complete-payment", cause);
          },
        }}
        subcomponents={subcomponents}
      />
    </MobilePaymentFormProvider>
  );
};
PaymentForm.displayName = "PaymentForm";
