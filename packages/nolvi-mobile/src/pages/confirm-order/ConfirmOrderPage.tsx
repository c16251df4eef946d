/*
 * Shows the cart for a last look and leads on to the checkout. The order itself comes from the
 * order store, while the showtime id in the route decides which checkout follows and whether the
 * booking fee is hidden. The tip's modal state lives in useOrderTips: the cart gets both the
 * callback that opens the modal and the props that draw it. Proceeding saves the tip before it
 * checks the customer details and navigates.
 */
import { observer } from "mobx-react-lite";
import { useTransactionLanguageText } from "nolvi-mobile-core/settings";
import { getSite } from "ulk-domain/browsing";
import { getOrderCartCount, getOrderShowtimes } from "ulk-domain/order/contents";
import { saveOrderTip } from "ulk-domain/order/deliveries";
import { getOrderSiteId, hasOrder } from "ulk-domain/order/lifecycle";
import { cssBlock, useRunning } from "ulk-ui/frame";
import { Page } from "../../frame/Page.tsx";
import {
  useNavigateToFoodAndDrinkCheckout,
  useNavigateToShowtimeCheckout,
} from "../../navigation/destinations.ts";
import { ShowtimeRoutePath } from "../../navigation/routePaths.ts";
import { useRouteParams } from "../../navigation/useNavigation.ts";
import { MobileOrderCart } from "../../ordering/cart/MobileOrderCart.tsx";
import { MobileOrderExpiryCountdown } from "../../ordering/cart/MobileOrderExpiryCountdown.tsx";
import { useOrderCartProps } from "../../ordering/cart/useOrderCartProps.ts";
import { MobileShowtimeSummary } from "../../ordering/context/MobileShowtimeSummary.tsx";
import { MobileStandardOrderContext } from "../../ordering/context/MobileStandardOrderContext.tsx";
import { SiteLocationHeader } from "../../ordering/context/SiteLocationHeader.tsx";
import { useGetIsCustomerDetailsCompleted } from "../../ordering/customer-details/useGetIsCustomerDetailsCompleted.ts";
import { useOrderTips } from "../../ordering/tip/useOrderTips.ts";

const css = cssBlock("nm-confirm-order-page");

/** What the order is for; undefined without an order. */
const getHeader = (showtimeId: string | undefined) => {
  // Showtimes come first: an order with both tickets and food is headed by its showtime, not by
  // its site.
  if (hasOrder() && getOrderShowtimes().length > 0)
    return (
      <MobileStandardOrderContext showtimeId={showtimeId}>
        <MobileShowtimeSummary />
      </MobileStandardOrderContext>
    );
  // An order without showtimes is headed by its site. A missing site id, or one that getSite
  // doesn't find, gives undefined, and then the page leaves out the whole cart and not just its
  // header.
  const siteId = getOrderSiteId();
  const site = siteId ? getSite(siteId) : undefined;
  return site && <SiteLocationHeader siteName={site.name} />;
};

/** The whole order once more, before the guest says who they are and pays. */
export const ConfirmOrderPage = observer(() => {
  // Orders of food alone have none.
  const { showtimeId } = useRouteParams(ShowtimeRoutePath.ShowtimeConfirmOrder) as {
    /**
     * The cast makes the id optional, so the compiler insists that the code below handles its
     * absence.
     */
    showtimeId?: string;
  };
  const { confirmOrder } = useTransactionLanguageText().transaction.pages;
  const { orderTipModalProps, openOrderTipFormModal } = useOrderTips();
  // An absent showtimeId turns forceHideBookingFee on. If the chain takes no tips, the modal's
  // props are undefined although the callback still exists.
  const orderCartProps = useOrderCartProps({
    showRemoveButton: false,
    forceHideBookingFee: !showtimeId,
    onChangeTipButtonClick: openOrderTipFormModal,
  });
  const getIsCustomerDetailsCompleted = useGetIsCustomerDetailsCompleted();
  const navigateToShowtimeCheckout = useNavigateToShowtimeCheckout();
  const navigateToFoodAndDrinkCheckout = useNavigateToFoodAndDrinkCheckout();

  // The tip has to be settled before the guest leaves for the payment. Its failure is swallowed,
  // so it can't keep them from paying. isProceeding shows the button as loading until the steps
  // are done.
  const [isProceeding, proceed] = useRunning(async () => {
    // One that couldn't be saved when the guest chose it. The payment page shows which tip the order has.
    await saveOrderTip().catch(() => {});
    // Both checkouts take this answer, so it is awaited before either is opened.
    const areDetailsComplete = await getIsCustomerDetailsCompleted();
    if (showtimeId) navigateToShowtimeCheckout(showtimeId, areDetailsComplete);
    else navigateToFoodAndDrinkCheckout(areDetailsComplete);
  });
  // Called as a plain function and not drawn as a component, so observables it reads are tracked
  // by this page, and an undefined result can be tested below.
  const headerElement = getHeader(showtimeId);
  return (
    <Page
      className={css.block()}
      heading={confirmOrder.heading}
      pageStateErrorMessage={hasOrder() ? undefined : "No order"}
      navigationBarProps={{
        proceedButtonLabel: confirmOrder.proceedButtonLabel,
        onProceedButtonClicked: proceed,
        isLoading: isProceeding,
        disableProceedButton: getOrderCartCount() < 1,
      }}
    >
      <MobileOrderExpiryCountdown />
      {headerElement && (
        <MobileOrderCart
          orderCartProps={orderCartProps}
          headerElement={headerElement}
          orderTipFormModalProps={orderTipModalProps}
        />
      )}
    </Page>
  );
});
ConfirmOrderPage.displayName = "ConfirmOrderPage";
