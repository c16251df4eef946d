/*
 * Draws one button for a payment method whose payment takes place on the provider's page. The
 * translated name serves as visible text and fills both the aria label and the icon's alternative
 * text. The form's configuration decides whether icon and name appear, while the parent supplies
 * the status and the click handler.
 */
import { cdnClient } from "ulk-domain/media";
import { Image } from "../../basics/image/Image.tsx";
import { LoadingIndicator } from "../../basics/loading-indicator/LoadingIndicator.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { LoadingIndicatorType } from "../../frame/vocabulary.ts";
import { RedirectPaymentMethodStatus } from "./OrderPaymentForm.defaults.ts";
import type { RedirectPaymentMethodProps } from "./OrderPaymentForm.defaults.ts";
import { useOrderPaymentForm } from "./OrderPaymentFormContext.ts";

const css = cssBlock("wx-order-payment-form-redirect-payment-method");

/** Opens the page of a payment provider. */
export const OrderPaymentFormRedirectPaymentMethod = (props: RedirectPaymentMethodProps) => {
  const { paymentMethod, status, onClick } = props;
  const { config, cdnOptions } = useOrderPaymentForm();
  // The two settings are independent. With both off the button has no visible content of its own,
  // and only the aria label still names it.
  const { showIcons, showNames } = config.redirectPaymentMethods;
  const { i18n, accessibilityText } = useUlkContext();
  const name = i18n.translatable(paymentMethod.name);
  const names = { paymentMethodName: name };
  // The explicit button type keeps a click from submitting a form around it. Only the Disabled
  // status sets the disabled attribute, whereas Loading adds the indicator after icon and name.
  return (
    <button
      type="button"
      className={css.block({ status })}
      disabled={status === RedirectPaymentMethodStatus.Disabled}
      aria-label={i18n.template(
        accessibilityText.redirectPaymentMethodButtonAriaLabelFormat,
        names,
      )}
      onClick={() => void onClick(paymentMethod)}
    >
      {showIcons && (
        <Image
          className={css.element("icon")}
          src={cdnClient.instance
            .webPaymentMethod(paymentMethod.id)
            .icon(cdnOptions.paymentMethodIcon)}
          placeholderType="redirectPaymentMethodIcon"
          alt={i18n.template(accessibilityText.redirectPaymentMethodIconAltTextFormat, names)}
        />
      )}
      {showNames && <span className={css.element("name")}>{name}</span>}
      {status === RedirectPaymentMethodStatus.Loading && (
        <LoadingIndicator type={LoadingIndicatorType.Horizontal} />
      )}
    </button>
  );
};
OrderPaymentFormRedirectPaymentMethod.displayName = "OrderPaymentFormRedirectPaymentMethod";
