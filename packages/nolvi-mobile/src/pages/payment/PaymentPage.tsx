/*
 * Puts together the last page of an order: summary, customer details, terms and the ways to pay. A
 * single usePayment call holds the state of the payment, and its step decides whether the guest
 * sees this content or a message in its place. The same state locks the inputs, the refresh and
 * the back button while something is running. The form gets the payment object itself, so what
 * happens in the form comes back here as a new step or progress text.
 */
import { observer } from "mobx-react-lite";
import { useSharedLanguageText, useTransactionLanguageText } from "nolvi-mobile-core/settings";
import { getSite } from "ulk-domain/browsing";
import { getOrderSiteId, hasOrder } from "ulk-domain/order/lifecycle";
import { Button, Heading } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { WexelOrderTermsAndConditionsComponent } from "ulk-ui/order/terms";
import { FullPageErrorMessage } from "../../frame/FullPageErrorMessage.tsx";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { useNavigateHome } from "../../navigation/destinations.ts";
import { ShowtimeRoutePath } from "../../navigation/routePaths.ts";
import { useHardwareBackButton } from "../../navigation/useHardwareBackButton.ts";
import { useIsPageVisible } from "../../navigation/useIsPageVisible.ts";
import { useRouteParams } from "../../navigation/useNavigation.ts";
import { waitForTransition } from "../../navigation/useIsTransitionAnimationCompleted.ts";
import { usePageEnterEffect } from "../../navigation/usePageEnterEffect.ts";
import { MobileOrderExpiryCountdown } from "../../ordering/cart/MobileOrderExpiryCountdown.tsx";
import { MobileShowtimeSummary } from "../../ordering/context/MobileShowtimeSummary.tsx";
import { MobileStandardOrderContext } from "../../ordering/context/MobileStandardOrderContext.tsx";
import { IncompleteOrder } from "../../ordering/corrections/IncompleteOrder.tsx";
import { useFindMissingStep } from "../../ordering/corrections/useFindMissingStep.ts";
import { useSavedOrder } from "../../ordering/corrections/useSavedOrder.ts";
import { useShowCorrections } from "../../ordering/corrections/useShowCorrections.ts";
import { SiteLocationHeader } from "../../ordering/context/SiteLocationHeader.tsx";
import { MobileDealVoucherForm } from "./MobileDealVoucherForm.tsx";
import { OrderCartAccordion } from "./OrderCartAccordion.tsx";
import { PartialPayments } from "./PartialPayments.tsx";
import { PaymentCustomerDetails } from "./PaymentCustomerDetails.tsx";
import { PaymentForm } from "./PaymentForm.tsx";
import { PaymentProgress, useFocusAfter } from "./PaymentProgress.tsx";
import { PaymentStep, usePayment } from "./usePayment.ts";
import type { Payment } from "./usePayment.ts";
import "./PaymentPage.css";

const css = cssBlock("nm-payment-page");

const useTexts = () => useTransactionLanguageText().payment;

/** What the order is for. */
const OrderSummary = observer(({ showtimeId }: { showtimeId?: string }) => {
  const { orderSummaryHeading } = useTexts().pages.payment;
  // Without a showtime the order is for food alone, so the booking fee is hidden. Both branches
  // below use this one element.
  const cart = <OrderCartAccordion title={orderSummaryHeading} hideBookingFee={!showtimeId} />;
  if (showtimeId)
    return (
      <MobileStandardOrderContext showtimeId={showtimeId}>
        <MobileShowtimeSummary />
        <MobileDealVoucherForm />
        {cart}
      </MobileStandardOrderContext>
    );
  // An order may have no site id, for instance once it has been cleared, and the site may not be
  // found. The header is then left out and the rest still drawn.
  const siteId = getOrderSiteId();
  const site = siteId ? getSite(siteId) : undefined;
  return (
    <>
      {site && <SiteLocationHeader siteName={site.name} />}
      <MobileDealVoucherForm />
      {cart}
    </>
  );
});
OrderSummary.displayName = "OrderSummary";

/** In place of the page, when the guest may have paid, or when there is no order any more. */
const PaymentMessage = ({ payment }: { payment: Payment }) => {
  const texts = useTexts().pages.payment;
  const { retryLabel } = useSharedLanguageText().components.button;
  const ends = useTransactionLanguageText().transaction.omnichannel.orderExpiryCountdown;
  const navigateHome = useNavigateHome();
  // After an unknown outcome the guest can ask the server again or go home. Once the order is gone
  // there is nothing to ask about, so going home is the only button and becomes the primary one.
  // mayBePaid then chooses between the texts for a paid and an expired order.
  const isGone = payment.step === PaymentStep.Gone;
  const unknown = [texts.orderCompletionFailedHeading, texts.orderCompletionFailedDescription];
  const gone = payment.mayBePaid
    ? [ends.paidModalHeading, ends.paidModalMessage]
    : [ends.expiredModalHeading, ends.expiredModalMessage];
  const [title, description] = isGone ? gone : unknown;
  return (
    <FullPageErrorMessage
      className={css.element("message", { error: true })}
      iconName="payment-error-message"
      title={title}
      description={description}
    >
      {!isGone && <Button color="Primary" label={retryLabel} onClick={payment.retry} />}
      <Button
        color={isGone ? "Primary" : undefined}
        label={texts.homeButtonLabel}
        onClick={navigateHome}
      />
    </FullPageErrorMessage>
  );
};
PaymentMessage.displayName = "PaymentMessage";

/** The last step of an order: everything about it once more, and the ways to pay. */
export const PaymentPage = observer(() => {
  // Orders of food alone have none.
  const { showtimeId } = useRouteParams(ShowtimeRoutePath.ShowtimePayment) as {
    showtimeId?: string;
  };
  const { pages } = useTexts();
  const { label, requiredMessage } =
    useTransactionLanguageText().transaction.omnichannel.termsAndConditions;
  const { heading } = pages.payment;
  const isPageVisible = useIsPageVisible();
  const navigateHome = useNavigateHome();
  const payment = usePayment();
  // The two flags differ: any running order action sets isDisabled, but canLeave turns false only
  // for a payment, an order that has ended or the expiry action. During another action the inputs
  // are locked while the guest can still go back.
  const { step, progress, isPaymentProcessing: isDisabled, canLeave } = payment;
  // Progress is undefined when nothing is being said about a payment. When it becomes undefined
  // again, the heading gets the focus, unless another element has it by then.
  const paymentHeading = useFocusAfter(progress !== undefined);

  useSavedOrder(isPageVisible);
  useShowCorrections({ isMissingStepShown: true });
  // Checked on entering the page only, and navigation waits until the transition has finished. An
  // order that goes away later is handled by the payment's steps.
  usePageEnterEffect(() => {
    if (!hasOrder()) void waitForTransition().then(navigateHome);
  });
  // Not passing the press on swallows it, which keeps the guest here during a payment.
  useHardwareBackButton((processNextHandler) => {
    if (canLeave) processNextHandler();
  });

  const findMissingStep = useFindMissingStep();
  // The form is taken away in the Processing step and made anew afterwards, so it keeps no state
  // of its own and loads its return address again. In the Opening step it has to stay, because it
  // still has to open the provider's page. An order with a missing step shows what is incomplete
  // instead of any way to pay.
  const getContent = () => {
    if (step === PaymentStep.Unknown || step === PaymentStep.Gone)
      return <PaymentMessage payment={payment} />;
    return (
      <>
        <MobileOrderExpiryCountdown />
        <PageSection>
          <OrderSummary showtimeId={showtimeId} />
        </PageSection>
        <PageSection>
          <PaymentCustomerDetails isDisabled={isDisabled} />
          <WexelOrderTermsAndConditionsComponent displayText={{ label, requiredMessage }} />
          <Heading ref={paymentHeading} tabIndex={-1} level="h2" className={css.element("heading")}>
            {heading}
          </Heading>
          {findMissingStep() ? (
            <IncompleteOrder />
          ) : (
            <>
              <PartialPayments isDisabled={isDisabled} />
              <div className={css.element("form")}>
                {isPageVisible && step !== PaymentStep.Processing && (
                  <PaymentForm payment={payment} />
                )}
              </div>
            </>
          )}
        </PageSection>
      </>
    );
  };
  // The content stays in place below the progress message, and the class tells the stylesheet that
  // a payment is running. Removing the content instead would also remove the form that is opening
  // the payment.
  return (
    <Page
      className={css.block({ isPaying: Boolean(progress) })}
      heading={heading}
      isPageLoading={!canLeave}
      enableRefresh={!isDisabled}
    >
      <PaymentProgress message={progress} />
      {getContent()}
    </Page>
  );
});
PaymentPage.displayName = "PaymentPage";
