/*
 * Draws the contents of an order: a header from the caller, the cart itself, a summary of how the
 * items are prepared and, if wanted, the form for the tip. The caller supplies the cart's
 * settings, while the texts of the summary come from the food and beverage settings. It is an
 * observer, so what it reads from the order during rendering, such as the total savings, can bring
 * it up to date.
 */
import { observer } from "mobx-react-lite";
import { useFoodAndBeverageLanguageText } from "nolvi-mobile-core/settings";
import type { ComponentProps, ReactNode } from "react";
import { isZeroMonetaryValue } from "ulk-domain/money";
import { getOrderTotalSavings } from "ulk-domain/order/totals";
import { cssBlock } from "ulk-ui/frame";
import { WexelOrderCartComponent } from "ulk-ui/order/cart";
import { WexelOrderItemPreparationSummaryComponent } from "ulk-ui/order/deliveries";
import { PageSection } from "../../frame/PageSection.tsx";
import { OrderTipFormModal } from "../tip/OrderTipFormModal.tsx";
import type { OrderCartProps } from "./useOrderCartProps.ts";
import "./MobileOrderCart.css";

/**
 * Only the cart's own props are required. Without a `headerElement` the header section is still
 * rendered, just empty.
 */
export interface MobileOrderCartProps {
  orderCartProps: OrderCartProps;
  /** What the order is for: a showtime or a cinema. */
  headerElement?: ReactNode;
  /** Without them the guest can't change the tip. */
  orderTipFormModalProps?: ComponentProps<typeof OrderTipFormModal>;
}

const css = cssBlock("nm-order-cart");

/** Everything that the guest is about to pay for. */
export const MobileOrderCart = observer((props: MobileOrderCartProps) => {
  const { orderCartProps, headerElement, orderTipFormModalProps } = props;
  const { omnichannel, pages } = useFoodAndBeverageLanguageText();
  // The tip form is a sibling of the styled block, not a part of it. In the summary's texts the
  // additional message comes after the spread, so it wins over an entry of the same name there.
  return (
    <>
      <div
        className={css.block({ hasNoTotalSavings: isZeroMonetaryValue(getOrderTotalSavings()) })}
      >
        <PageSection className={css.element("header")}>{headerElement}</PageSection>
        <PageSection className={css.element("content")}>
          <WexelOrderCartComponent {...orderCartProps} />
          <WexelOrderItemPreparationSummaryComponent
            displayText={{
              ...omnichannel.orderItemDeliveryModePicker,
              additionalPreparationSummaryMessage: pages.foodAndBeverage.orderSummaryMessageText,
            }}
          />
        </PageSection>
      </div>
      {orderTipFormModalProps && <OrderTipFormModal {...orderTipFormModalProps} />}
    </>
  );
});
// The function given to `observer` is anonymous, so developer tools have no name for it without
// this.
MobileOrderCart.displayName = "OrderCart";
