/*
 * Offers payment by gift card in a section that folds open. Settings and texts for the transaction
 * become the form's config and its fields' labels; the gift card form keeps its own submit button
 * here, unlike forms shown in a modal. Nothing is reported to the parent, as the component takes
 * no props.
 */
import {
  useTransactionConfiguration,
  useTransactionLanguageText,
} from "nolvi-mobile-core/settings";
import { Accordion, AccordionSection } from "ulk-ui/basics";
import {
  GiftCardPaymentFormFieldName,
  WexelGiftCardPaymentFormComponent,
  WexelGiftCardPaymentFormFieldComponent,
} from "ulk-ui/payments/gift-card";
import { pickFieldTexts } from "../../controls/pickFieldTexts.ts";

/** Takes gift cards, for all or a part of the order. */
export const GiftCardPaymentFormAccordion = () => {
  const { omnichannel, pages } = useTransactionLanguageText().payment;
  // Takes the two fields' texts out of the form's, so that what is left can be passed on as the
  // form's own.
  const { cardNumber, pin, ...displayText } = omnichannel.giftCardPaymentForm;
  // Gathered again by name, because the fields are drawn in a loop and pickFieldTexts looks up the
  // texts for each name.
  const fieldTexts = { cardNumber, pin };
  // Affects validation alone: the loop draws a field for each name in the enum, whether or not a
  // pin is required. An absent setting means that it is not.
  const requirePin = Boolean(useTransactionConfiguration().giftCardPaymentForm?.requirePin);
  return (
    <Accordion headingLevel="h2" className="nm-gift-card-payment-form-accordion">
      <AccordionSection
        id="gift-card-payment"
        title={pages.payment.giftCardPaymentFormHeading}
        subtitle={pages.payment.giftCardPaymentFormMessage}
        drawWhenOpened
      >
        <WexelGiftCardPaymentFormComponent
          displayText={displayText}
          config={{ showFieldLabels: true, validation: { pin: { required: requirePin } } }}
        >
          {Object.values(GiftCardPaymentFormFieldName).map((name) => (
            <WexelGiftCardPaymentFormFieldComponent
              key={name}
              name={name}
              {...pickFieldTexts(fieldTexts, name)}
            />
          ))}
        </WexelGiftCardPaymentFormComponent>
      </AccordionSection>
    </Accordion>
  );
};
GiftCardPaymentFormAccordion.displayName = "GiftCardPaymentFormAccordion";
