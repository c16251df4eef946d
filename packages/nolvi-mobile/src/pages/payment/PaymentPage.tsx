import { observer } from "mobx-react-lite";
import { useSharedLanguageText, useTransactionLanguageText } from "nolvi-mobile-core/settings";
import { useState } from "react";
import { getSite } from "ulk-domain/browsing";
import {
  getOrder,
  getOrderEnd,
  getOrderSiteId,
  hasOrder,
  isEmbeddedPaymentInProgress,
  isOrderActionInProgress,
} from "ulk-domain/order/lifecycle";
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
import { useOwnPathname, usePathname, useRouteParams } from "../../navigation/useNavigation.ts";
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
import { PaymentProgress, useFocusAfter, usePaymentProgress } from "./PaymentProgress.tsx";
import { PaymentStep, usePayment } from "./usePayment.ts";
import type { Payment } from "./usePayment.ts";
import { usePaymentCompleteListener } from "./usePaymentCompleteListener.ts";
import "./PaymentPage.css";

const css = cssBlock("nm-payment-page");

const useTexts = () => useTransactionLanguageText().payment;

/** What the order is for. */
const OrderSummary = observer(({ showtimeId }: { showtimeId?: string }) => {
  const { orderSummaryHeading } = useTexts().pages.payment;
  const cart = <OrderCartAccordion title={orderSummaryHeading} hideBookingFee={!showtimeId} />;
  if (showtimeId)
    return (
      <MobileStandardOrderContext showtimeId={showtimeId}>
        <MobileShowtimeSummary />
        <MobileDealVoucherForm />
        {cart}
      </MobileStandardOrderContext>
    );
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

/** In place of the page, when the guest has paid but has no tickets yet, or may have paid. */
const CompletionFailed = ({ payment }: { payment: Payment }) => {
  const texts = useTexts().pages.payment;
  const { retryLabel } = useSharedLanguageText().components.button;
  const navigateHome = useNavigateHome();
  return (
    <FullPageErrorMessage
      className={css.element("message", { error: true })}
      iconName="payment-error-message"
      title={texts.orderCompletionFailedHeading}
      description={texts.orderCompletionFailedDescription}
    >
      <Button color="Primary" label={retryLabel} onClick={payment.retry} />
      <Button label={texts.homeButtonLabel} onClick={navigateHome} />
    </FullPageErrorMessage>
  );
};
CompletionFailed.displayName = "CompletionFailed";

/** In place of the page, when its order has ended elsewhere, such as with the member's session. */
const OrderGone = ({ mayBePaid }: { mayBePaid: boolean }) => {
  const texts = useTransactionLanguageText().transaction.omnichannel.orderExpiryCountdown;
  const { homeButtonLabel } = useTexts().pages.payment;
  return (
    <FullPageErrorMessage
      className={css.element("message", { error: true })}
      iconName="payment-error-message"
      title={mayBePaid ? texts.paidModalHeading : texts.expiredModalHeading}
      description={mayBePaid ? texts.paidModalMessage : texts.expiredModalMessage}
    >
      <Button color="Primary" label={homeButtonLabel} onClick={useNavigateHome()} />
    </FullPageErrorMessage>
  );
};
OrderGone.displayName = "OrderGone";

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
  const { settlePayment } = payment;
  // Whatever was unknown about a payment: now the order has ended, and the countdown says so.
  const hasEnded = getOrderEnd() !== undefined;
  const order = getOrder();
  const isBeingPaid = order && isEmbeddedPaymentInProgress();
  const [wasBeingPaid, setWasBeingPaid] = useState(isBeingPaid);
  if (order && isBeingPaid !== wasBeingPaid) setWasBeingPaid(isBeingPaid);
  const isGone = !order && wasBeingPaid !== undefined;
  const step = hasEnded || isGone ? PaymentStep.Ready : payment.step;
  const isBusy = step === PaymentStep.Opening || step === PaymentStep.Processing;
  const progress = usePaymentProgress(step);
  const paymentHeading = useFocusAfter(progress !== undefined);
  const isDisabled = isBusy || isOrderActionInProgress() || hasEnded;
  // Without a network, it may take long to find out how an order has ended.
  const canLeave = !isBusy && !isOrderActionInProgress("expire-order") && !hasEnded;

  useSavedOrder(isPageVisible);
  useShowCorrections({ isMissingStepShown: true });
  usePageEnterEffect(() => {
    if (!hasOrder()) void waitForTransition().then(navigateHome);
    else if (isEmbeddedPaymentInProgress()) void settlePayment(true);
  });
  usePaymentCompleteListener(
    () => void settlePayment(false),
    () => void settlePayment(true),
  );
  useHardwareBackButton((processNextHandler) => {
    if (canLeave) processNextHandler();
  });

  const findMissingStep = useFindMissingStep();
  // Who cancels the order leaves the page at once.
  const isOnTop = usePathname() === useOwnPathname();
  const getContent = () => {
    if (isGone && isPageVisible && isOnTop) return <OrderGone mayBePaid={wasBeingPaid} />;
    if (step === PaymentStep.Unknown || step === PaymentStep.Failed)
      return <CompletionFailed payment={payment} />;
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
                {isPageVisible && payment.step !== PaymentStep.Processing && (
                  <PaymentForm payment={payment} isDisabled={isDisabled} />
                )}
              </div>
            </>
          )}
        </PageSection>
      </>
    );
  };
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
