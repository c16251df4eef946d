/*
 * Shows the food menu for the showtime named in the route, within an order that must already have
 * a site and an ID. The proceed button calls the checkout hook, which saves the picker's choice
 * through the shared ref and then opens either the review or the checkout of the same showtime.
 * One cart state links the navigation bar, the toast and that decision. The tip form is opened
 * from the cart but rendered by the toast, so both take their parts from one hook call.
 */
import { observer } from "mobx-react-lite";
import { useFoodAndBeverageLanguageText } from "nolvi-mobile-core/settings";
import { getOrderId, getOrderSiteId } from "ulk-domain/order/lifecycle";
import { cssBlock } from "ulk-ui/frame";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import {
  useNavigateToShowtimeCheckout,
  useNavigateToShowtimeConfirmOrder,
} from "../../navigation/destinations.ts";
import { ShowtimeRoutePath } from "../../navigation/routePaths.ts";
import { useRouteParams } from "../../navigation/useNavigation.ts";
import { MobileOrderExpiryCountdown } from "../../ordering/cart/MobileOrderExpiryCountdown.tsx";
import { OrderCartToast } from "../../ordering/cart/OrderCartToast.tsx";
import { useOrderCartProps } from "../../ordering/cart/useOrderCartProps.ts";
import { MobileShowtimeSummary } from "../../ordering/context/MobileShowtimeSummary.tsx";
import { MobileStandardOrderContext } from "../../ordering/context/MobileStandardOrderContext.tsx";
import { MobileSiteItemPicker } from "../../ordering/items/MobileSiteItemPicker.tsx";
import { OrderItemDeliveryModeWrapper } from "../../ordering/items/OrderItemDeliveryModeWrapper.tsx";
import { useOrderCartToast } from "../../ordering/cart/useOrderCartToast.ts";
import { useOrderTips } from "../../ordering/tip/useOrderTips.ts";
import { useFoodCheckout } from "./useFoodCheckout.ts";

const css = cssBlock("nm-ticketing-food-and-drink-page");

/**
 * The site is checked first, so an order without site and ID reports only "orderSiteId is null".
 * Undefined means that the page has what it needs.
 */
const getPageStateError = () => {
  if (!getOrderSiteId()) return "orderSiteId is null";
  return getOrderId() ? undefined : "orderId is null";
};

/** Food for a showtime, after its tickets. */
export const TicketingFoodAndDrinkPage = observer(() => {
  // The same ID goes to both order contexts and to both next steps, which keeps the summary, the
  // menu and the navigation on one showtime.
  const { showtimeId } = useRouteParams(ShowtimeRoutePath.ShowtimeFoodAndDrink);
  const { ticketingHeading, proceedButtonLabel } =
    useFoodAndBeverageLanguageText().pages.foodAndBeverage;
  const navigateToConfirmOrder = useNavigateToShowtimeConfirmOrder();
  const navigateToCheckout = useNavigateToShowtimeCheckout();
  const cart = useOrderCartToast();
  // The ref must stay attached to the picker below. If it is null, proceed gets undefined instead
  // of a success, logs an error and opens no next step.
  const { pickerRef, isProceeding, proceed } = useFoodCheckout({
    cart,
    // The hook calls this without arguments, so the showtime is bound here.
    reviewOrder: () => navigateToConfirmOrder(showtimeId),
    // The flag comes from the hook, which awaits it just before this step, and is passed on behind
    // the showtime.
    checkOut: (areDetailsComplete) => navigateToCheckout(showtimeId, areDetailsComplete),
  });
  // Both parts must come from the same call: the opener goes to the cart's tip button, the modal
  // props to the toast that shows the form.
  const { orderTipModalProps, openOrderTipFormModal } = useOrderTips();
  const orderCartProps = useOrderCartProps({
    showRemoveButton: true,
    forceHideBookingFee: false,
    onChangeTipButtonClick: openOrderTipFormModal,
  });
  return (
    <Page
      className={css.block()}
      heading={ticketingHeading}
      enableRefresh
      pageStateErrorMessage={getPageStateError()}
      navigationBarProps={{
        proceedButtonLabel,
        onProceedButtonClicked: proceed,
        isLoading: isProceeding,
        isOrderCartToastOpen: cart.isCartOpen,
        onOrderCartButtonClicked: cart.toggleCart,
      }}
      floatingElement={
        <OrderCartToast
          show={cart.isCartOpen}
          orderCartProps={orderCartProps}
          orderTipFormModalProps={orderTipModalProps}
          headerElement={
            <MobileStandardOrderContext showtimeId={showtimeId}>
              <MobileShowtimeSummary />
            </MobileStandardOrderContext>
          }
        />
      }
    >
      <MobileOrderExpiryCountdown />
      <PageSection className={css.element("content")}>
        <MobileStandardOrderContext showtimeId={showtimeId}>
          <OrderItemDeliveryModeWrapper />
          <MobileSiteItemPicker ref={pickerRef} />
        </MobileStandardOrderContext>
      </PageSection>
    </Page>
  );
});
TicketingFoodAndDrinkPage.displayName = "TicketingFoodAndDrinkPage";
