/*
 * Collects the customer's details and then either opens the payment or, for an unpaid booking,
 * completes the order at once. The proceed button only submits the form through its ref; the
 * form's success event then calls continueOrder, which takes the next step. Loading state comes
 * back from the form in the same way, by an event. The page needs an order when it is entered, and
 * reloads the app with an error if there is none.
 */
import { useTransactionLanguageText } from "nolvi-mobile-core/settings";
import { useRef, useState } from "react";
import { UnknownChangeError } from "ulk-domain/errors";
import { showErrorNotification } from "ulk-domain/notifications";
import { completeOrder } from "ulk-domain/order/completion";
import {
  getOrderBookingMode,
  getOrderEnd,
  hasOrder,
  reportOrderCompleted,
} from "ulk-domain/order/lifecycle";
import { BookingMode } from "ulk-domain/sales-api/contract";
import { cssBlock } from "ulk-ui/frame";
import { WexelCustomerDetailsFormComponent } from "ulk-ui/order/customer-details";
import type { CustomerDetailsFormHandle } from "ulk-ui/order/customer-details";
import { isOrderNotReadyError } from "ulk-domain/order/payments";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { useReloadAppWithError } from "../../frame/useReloadApp.ts";
import {
  useNavigateToFoodAndDrinkPayment,
  useNavigateToShowtimePayment,
} from "../../navigation/destinations.ts";
import { ShowtimeRoutePath } from "../../navigation/routePaths.ts";
import { useRouteParams } from "../../navigation/useNavigation.ts";
import { usePageEnterEffect } from "../../navigation/usePageEnterEffect.ts";
import { MobileOrderExpiryCountdown } from "../../ordering/cart/MobileOrderExpiryCountdown.tsx";
import { useShowCorrections } from "../../ordering/corrections/useShowCorrections.ts";
import { CustomerDetailsFormSections } from "../../ordering/customer-details/CustomerDetailsFormSections.tsx";
import { useCustomerDetailsForm } from "../../ordering/customer-details/useCustomerDetailsForm.ts";

const css = cssBlock("nm-customer-details-page");

/** Asks who the order is for, before the payment. */
export const CustomerDetailsPage = () => {
  // Food alone has no showtime.
  const { showtimeId } = useRouteParams(ShowtimeRoutePath.ShowtimeConfirmDetails);
  const { omnichannel, pages } = useTransactionLanguageText().transaction;
  const texts = pages.customerDetails;
  const { sections, validation } = useCustomerDetailsForm();
  const form = useRef<CustomerDetailsFormHandle>(null);
  // Set by the form's onFormSubmittingStateChanged event, not by proceed.
  const [isProceeding, setIsProceeding] = useState(false);
  // Remembered, as a completed order is gone before the page is.
  const [isPaid] = useState(() => getOrderBookingMode() === BookingMode.Paid);

  const reloadWithError = useReloadAppWithError();
  usePageEnterEffect(() => {
    // Checked on entering and not while drawing, so an order that is cleared by its completion
    // here doesn't set it off.
    if (!hasOrder()) reloadWithError("No valid order on entering customer-details");
  });

  // The latest failure replaces the one before, which has the same text.
  const showFailure = (message: string, error?: unknown) =>
    showErrorNotification({ id: "order-customer-details-error", messages: [message] }, error);
  // Success does nothing here, as continueOrder is called by the form's event; calling it here too
  // would run the step twice. A falsy result, which includes undefined when no form is mounted,
  // shows the failure.
  const proceed = async () => {
    if (!(await form.current?.attemptSubmit()))
      showFailure(texts.failedToSubmitCustomerDetailsFormErrorMessage);
  };
  useShowCorrections();
  const navigateToShowtimePayment = useNavigateToShowtimePayment();
  const navigateToFoodPayment = useNavigateToFoodAndDrinkPayment();
  // Runs after a successful submit. Errors of completeOrder end here: they are either left to
  // other parts of the app or shown as a notification, and the guest stays on the page.
  const continueOrder = async () => {
    // A paid booking returns before completeOrder, so this page never completes it. With a
    // showtimeId it goes to the showtime's payment, without one to the payment for food.
    if (isPaid) return showtimeId ? navigateToShowtimePayment(showtimeId) : navigateToFoodPayment();
    try {
      // A reservation is paid at the cinema. Its ticket opens by itself.
      await completeOrder({ onBeforeClearOrder: reportOrderCompleted });
    } catch (error) {
      // The page says what has changed, or the ticket opens by itself.
      if (isOrderNotReadyError(error) || getOrderEnd()) return;
      // With this error it isn't known whether the order went through, so it has a text of its
      // own. The text for a failure could lead the guest to book a second time.
      const isUnknown = error instanceof UnknownChangeError;
      showFailure(
        isUnknown ? texts.completionUnknownMessage : texts.completionFailedMessage,
        error,
      );
    }
  };

  // The button's label uses the remembered isPaid, so it keeps its wording even after the order
  // has been cleared.
  return (
    <Page
      className={css.block()}
      heading={texts.customerDetailsFormHeading}
      navigationBarProps={{
        proceedButtonLabel: isPaid
          ? texts.proceedButtonPaidBookingLabel
          : texts.proceedButtonUnpaidBookingLabel,
        onProceedButtonClicked: proceed,
        isLoading: isProceeding,
      }}
    >
      <MobileOrderExpiryCountdown />
      <PageSection>
        <div className={css.element("form")}>
          <WexelCustomerDetailsFormComponent
            ref={form}
            config={{ validation }}
            displayText={{
              errorFailedToSaveTitle: omnichannel.customerDetailsForm.errorFailedToSaveTitle,
              errorFailedToSaveMessage: omnichannel.customerDetailsForm.errorFailedToSaveMessage,
            }}
            events={{
              onAfterSuccessfulSubmit: continueOrder,
              onFormSubmittingStateChanged: setIsProceeding,
            }}
          >
            <CustomerDetailsFormSections sections={sections} />
          </WexelCustomerDetailsFormComponent>
        </div>
      </PageSection>
    </Page>
  );
};
CustomerDetailsPage.displayName = "CustomerDetailsPage";
