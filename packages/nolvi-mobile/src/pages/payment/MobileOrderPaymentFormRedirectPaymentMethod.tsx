import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { cdnClient } from "ulk-domain/media";
import { checkTermsAndConditionsAccepted } from "ulk-domain/order/completion";
import { Image } from "ulk-ui/basics";
import { useI18n } from "ulk-ui/frame";
import { showTermsNotAcceptedNotification } from "ulk-ui/order/terms";
import { useOrderPaymentForm } from "ulk-ui/payments/form";
import type { RedirectPaymentMethodProps } from "ulk-ui/payments/form";
import { getMethodType, MobileOrderPaymentFormMethod } from "./MobileOrderPaymentFormMethod.tsx";
import { useMobilePaymentFormContext } from "./MobilePaymentFormContext.ts";

/** Opens the page of a payment provider. */
export const MobileOrderPaymentFormRedirectPaymentMethod = (props: RedirectPaymentMethodProps) => {
  const { paymentMethod, onClick, totalPaymentMethods } = props;
  const { displayText, cdnOptions } = useOrderPaymentForm();
  const i18n = useI18n();
  const payment = useMobilePaymentFormContext();

  const pay = async () => {
    if (!checkTermsAndConditionsAccepted()) {
      showTermsNotAcceptedNotification(displayText.errorTermsAndConditionsNotAcceptedMessage);
      return;
    }
    payment.setIsPaymentProcessing(true);
    try {
      if (await payment.beginPayment()) await onClick(paymentMethod);
    } catch (error) {
      mobileCoreLogger.error("failed to launch redirect payment", error);
      payment.setIsPaymentProcessing(false);
    }
  };
  return (
    <MobileOrderPaymentFormMethod
      type={getMethodType(totalPaymentMethods)}
      disabled={payment.isPaymentProcessing}
      paymentMethodName={i18n.translatable(paymentMethod.name)}
      paymentMethodImage={
        <Image
          className="nm-mobile-order-payment-form-method__image"
          src={cdnClient.instance
            .webPaymentMethod(paymentMethod.id)
            .icon(cdnOptions.paymentMethodIcon)}
          placeholderType="redirectPaymentMethodIcon"
          alt=""
        />
      }
      onClick={pay}
    />
  );
};
MobileOrderPaymentFormRedirectPaymentMethod.displayName =
  "MobileOrderPaymentFormRedirectPaymentMethod";
