/*
 * Lets the guest choose a cinema, fill a food order there and go on to checkout. useFoodOrder
 * holds the cinema and the state of the order, useOrderCartToast the open state of the cart, and
 * useFoodCheckout gets that cart, the two next pages and, through its ref, the item picker. The
 * menu needs a cinema and an order; the bar and the cart also need items in it.
 */
import { observer } from "mobx-react-lite";
import { useFoodAndBeverageLanguageText } from "nolvi-mobile-core/settings";
import { getSite } from "ulk-domain/browsing";
import { hasOrderItems } from "ulk-domain/order/contents";
import { leaveExpiredFoodOrder } from "ulk-domain/order/items";
import { cssBlock } from "ulk-ui/frame";
import { ItemPickerMode, ItemPickerSkeleton } from "ulk-ui/order/items";
import { SingleSiteSelectionDropdownWrapper } from "../../browsing/sites/SingleSiteSelectionDropdownWrapper.tsx";
import { useSingleSite } from "../../browsing/sites/useSingleSite.ts";
import { FullPageLoading } from "../../frame/FullPageLoading.tsx";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import {
  useNavigateToFoodAndDrinkCheckout,
  useNavigateToFoodAndDrinkConfirmOrder,
} from "../../navigation/destinations.ts";
import { usePageEnterEffect } from "../../navigation/usePageEnterEffect.ts";
import { MobileStandardOrderContext } from "../../ordering/context/MobileStandardOrderContext.tsx";
import { useOrderCartToast } from "../../ordering/cart/useOrderCartToast.ts";
import { ItemDeliveryCartToast } from "../../ordering/items/ItemDeliveryCartToast.tsx";
import { MobileSiteItemPicker } from "../../ordering/items/MobileSiteItemPicker.tsx";
import { OrderItemDeliveryModeWrapper } from "../../ordering/items/OrderItemDeliveryModeWrapper.tsx";
import { getFoodBarProps } from "./getFoodBarProps.ts";
import { useFoodCheckout } from "./useFoodCheckout.ts";
import { useFoodOrder } from "./useFoodOrder.ts";

const css = cssBlock("nm-food-and-drink-page");

/** Food without a film, at a cinema that the guest chooses. */
export const FoodAndDrinkPage = observer(() => {
  const { foodAndBeverageOnlyHeading: heading, proceedButtonLabel } =
    useFoodAndBeverageLanguageText().pages.foodAndBeverage;
  const { siteId, isSwitchingSite, hasFoodOrder, chooseSite, renewOrder } = useFoodOrder();
  const cart = useOrderCartToast();
  // Both destinations come from hooks, called here on each render; the checkout gets the resulting
  // functions.
  const checkout = useFoodCheckout({
    cart,
    reviewOrder: useNavigateToFoodAndDrinkConfirmOrder(),
    checkOut: useNavigateToFoodAndDrinkCheckout(),
  });
  // Runs on entering the page. The void operator keeps the promise from becoming the effect's
  // return value.
  usePageEnterEffect(() => void renewOrder());
  // Closes the cart before the switch begins. The switch is not awaited; isSwitchingSite shows a
  // skeleton meanwhile.
  const changeSite = ({ id }: { id: string }) => {
    cart.closeCart();
    void chooseSite(id);
  };
  // Gets the same function as the dropdown, so a cinema reported by the hook takes the same path
  // as one that the guest picks.
  const { isLoading, isSingleSite } = useSingleSite(changeSite);
  // The hooks stand above this return, because React needs the same hooks whether the cinemas are
  // loading or not.
  if (isLoading)
    return (
      <Page heading={heading}>
        <FullPageLoading />
      </Page>
    );

  // Needed for the dropdown and the cart's cinema name. The menu goes by the id instead.
  const site = siteId ? getSite(siteId) : undefined;
  // The check for undefined also narrows siteId where hasMenu is true, so it can be passed on as
  // it is.
  const hasMenu = siteId !== undefined && hasFoodOrder;
  // Items alone are not enough: with items in the order but hasFoodOrder false, neither the bar
  // nor the cart appears.
  const hasCart = hasMenu && hasOrderItems();
  // Replaces the checkout's own function in the bar. It is listed after the spread there; the
  // other way round, the expired order would not be left first.
  const proceed = async () => {
    // This page shows no countdown. Without an order the menu creates one for the food.
    leaveExpiredFoodOrder();
    // Comes after the step above, so that the checkout starts from what is left of the order.
    await checkout.proceed();
  };
  return (
    <Page
      className={css.block()}
      heading={heading}
      enableRefresh
      isPageLoading={checkout.isProceeding}
      navigationBarProps={
        hasCart ? getFoodBarProps({ ...checkout, proceed }, cart, proceedButtonLabel) : undefined
      }
      floatingElement={
        hasCart && <ItemDeliveryCartToast isOpen={cart.isCartOpen} siteName={site?.name} />
      }
    >
      <PageSection className={css.element("item-picker-wrapper", { isSingleSite })}>
        {!isSingleSite && (
          <SingleSiteSelectionDropdownWrapper
            hideHeader={false}
            hideNoSiteSelectedMessage={false}
            selectedSite={site}
            onSiteSelected={changeSite}
          />
        )}
        {isSwitchingSite && <ItemPickerSkeleton mode={ItemPickerMode.List} />}
        {hasMenu && (
          <MobileStandardOrderContext siteId={siteId}>
            <OrderItemDeliveryModeWrapper />
            <MobileSiteItemPicker minimumRequiredItems={1} ref={checkout.pickerRef} />
          </MobileStandardOrderContext>
        )}
      </PageSection>
    </Page>
  );
});
FoodAndDrinkPage.displayName = "FoodAndDrinkPage";
