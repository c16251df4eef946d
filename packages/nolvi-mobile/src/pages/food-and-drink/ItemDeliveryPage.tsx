/*
 * Offers the food menu of one site for a parent order and takes the chosen food to checkout. The
 * route names the site, the parent order and the delivery mode; on page entry, site and parent
 * order become the current purchase, after a question if food would be lost by it. The menu is
 * mounted only while no other purchase is current and the parent order isn't refunded, and a
 * refunded one gets the incomplete-order section instead. The proceed button runs the checkout
 * hook, which reaches the mounted picker through its ref and then opens the review or the
 * checkout.
 */
import { observer } from "mobx-react-lite";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useFoodAndBeverageLanguageText } from "nolvi-mobile-core/settings";
import { useState } from "react";
import { getSite } from "ulk-domain/browsing";
import { hasOrderItems, isParentOrderRefunded } from "ulk-domain/order/contents";
import { beginPurchase, isOtherPurchase, wouldLoseFood } from "ulk-domain/order/context";
import type { ItemDeliveryMode } from "ulk-domain/order/deliveries";
import { cssBlock } from "ulk-ui/frame";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { useAskOnEntry } from "../../frame/useAskToLoseItems.ts";
import {
  useNavigateHome,
  useNavigateToFoodAndDrinkCheckout,
  useNavigateToFoodAndDrinkConfirmOrder,
} from "../../navigation/destinations.ts";
import { FoodAndDrinkRoutePath } from "../../navigation/routePaths.ts";
import { useRouteParams } from "../../navigation/useNavigation.ts";
import { usePageEnterEffect } from "../../navigation/usePageEnterEffect.ts";
import { MobileOrderExpiryCountdown } from "../../ordering/cart/MobileOrderExpiryCountdown.tsx";
import { MobileStandardOrderContext } from "../../ordering/context/MobileStandardOrderContext.tsx";
import { useOrderCartToast } from "../../ordering/cart/useOrderCartToast.ts";
import { IncompleteOrder } from "../../ordering/corrections/IncompleteOrder.tsx";
import { ItemDeliveryCartToast } from "../../ordering/items/ItemDeliveryCartToast.tsx";
import { ItemDeliveryHeader } from "../../ordering/items/ItemDeliveryHeader.tsx";
import { MobileSiteItemPicker } from "../../ordering/items/MobileSiteItemPicker.tsx";
import { OrderItemDeliveryModeWrapper } from "../../ordering/items/OrderItemDeliveryModeWrapper.tsx";
import { getFoodBarProps } from "./getFoodBarProps.ts";
import { useFoodCheckout } from "./useFoodCheckout.ts";

const css = cssBlock("nm-item-delivery-page");

/** Food that is added to a completed order. */
export const ItemDeliveryPage = observer(() => {
  const { siteId, parentOrderId, deliveryMode } = useRouteParams(
    FoodAndDrinkRoutePath.FoodAndDrinkItemDelivery,
  );
  const { foodAndBeverageOnlyHeading, proceedButtonLabel } =
    useFoodAndBeverageLanguageText().pages.foodAndBeverage;
  // Held here because the page frame shows it, while ItemDeliveryHeader, deep inside the order
  // context, reports changes through setHeading. The general heading is only the initial value.
  const [heading, setHeading] = useState(foodAndBeverageOnlyHeading);
  const navigateHome = useNavigateHome();
  const cart = useOrderCartToast();
  // The checkout shares this cart state with the bar and the toast: it reads whether the cart is
  // open before closing it, and an open cart skips the review step.
  const checkout = useFoodCheckout({
    cart,
    reviewOrder: useNavigateToFoodAndDrinkConfirmOrder(),
    checkOut: useNavigateToFoodAndDrinkCheckout(),
  });
  // An order for something else would belong to another menu.
  const subject = { siteId, parentOrderId };
  // While another purchase is current this is false, so neither the picker nor the bar is there to
  // work on the wrong order.
  const isOwnOrder = !isOtherPurchase(subject);
  // Known once the menu has loaded the ticket anew.
  const isRefunded = isParentOrderRefunded(parentOrderId);
  const askOnEntry = useAskOnEntry();
  // The question is asked only if food would be lost. A refusal skips beginPurchase and leaves the
  // earlier purchase as it was.
  const begin = async () => {
    if (!wouldLoseFood(subject) || (await askOnEntry())) beginPurchase(subject);
  };
  // Without a site no purchase can begin, so the guest is sent home and the current purchase stays
  // untouched.
  usePageEnterEffect(() => {
    if (siteId) void begin();
    else {
      mobileCoreLogger.error("Site ID is not available");
      navigateHome();
    }
  });

  // The first two conditions come before the item check, so items of another purchase or of a
  // refunded parent don't count. With an empty order this is false, and the page has neither a
  // proceed button nor a cart toast.
  const hasItems = isOwnOrder && !isRefunded && hasOrderItems();
  return (
    <Page
      className={css.block()}
      heading={heading}
      enableRefresh
      isPageLoading={checkout.isProceeding}
      navigationBarProps={
        hasItems ? getFoodBarProps(checkout, cart, proceedButtonLabel) : undefined
      }
      floatingElement={
        hasItems && (
          <ItemDeliveryCartToast isOpen={cart.isCartOpen} siteName={getSite(siteId)?.name} />
        )
      }
    >
      {isRefunded && (
        <PageSection>
          <IncompleteOrder parentOrderId={parentOrderId} />
        </PageSection>
      )}
      {isOwnOrder && !isRefunded && (
        <MobileStandardOrderContext
          siteId={siteId}
          parentOrderId={parentOrderId}
          deliveryMode={deliveryMode as ItemDeliveryMode}
        >
          <ItemDeliveryHeader
            defaultHeading={foodAndBeverageOnlyHeading}
            onHeadingChange={setHeading}
          >
            <MobileOrderExpiryCountdown />
            <PageSection className={css.element("content")}>
              <OrderItemDeliveryModeWrapper />
              <MobileSiteItemPicker
                siteId={siteId}
                minimumRequiredItems={1}
                ref={checkout.pickerRef}
              />
            </PageSection>
          </ItemDeliveryHeader>
        </MobileStandardOrderContext>
      )}
    </Page>
  );
});
ItemDeliveryPage.displayName = "ItemDeliveryPage";
