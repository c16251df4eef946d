/*
 * Adapts a redirect payment method of the shared payment form to the mobile button. The name is
 * translated, the icon's address is built from the method's id and the form's icon options, and a
 * tap hands the whole method back to the form's own onClick. The button is blocked while the
 * page's payment is processing, which it reads from the context, so it has to be drawn inside
 * MobilePaymentFormProvider.
 */
import { cdnClient } from "ulk-domain/media";
import { Image } from "ulk-ui/basics";
import { useI18n } from "ulk-ui/frame";
import { useOrderPaymentForm } from "ulk-ui/payments/form";
import type { RedirectPaymentMethodProps } from "ulk-ui/payments/form";
import { getMethodType, MobileOrderPaymentFormMethod } from "./MobileOrderPaymentFormMethod.tsx";
import { useMobilePaymentFormContext } from "./MobilePaymentFormContext.ts";

/** Opens the page of a payment provider. */
export const MobileOrderPaymentFormRedirectPaymentMethod = (props: RedirectPaymentMethodProps) => {
  // The total decides the shape: with 1, the image passed below isn't shown.
  const { paymentMethod, onClick, totalPaymentMethods } = props;
  const { cdnOptions } = useOrderPaymentForm();
  const i18n = useI18n();
  const { isPaymentProcessing } = useMobilePaymentFormContext();
  return (
    <MobileOrderPaymentFormMethod
      type={getMethodType(totalPaymentMethods)}
      disabled={isPaymentProcessing}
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
      onClick={() => onClick(paymentMethod)}
    />
  );
};
MobileOrderPaymentFormRedirectPaymentMethod.displayName =
  "MobileOrderPaymentFormRedirectPaymentMethod";
