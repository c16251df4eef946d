/*
 * Renders the bottom part of a ticket: counts of tickets, items and orders, a tag for
 * subscriptions, and the price. The ticket works out the item count, order count and total for the
 * whole group and passes them in, while tickets, refund state and order type are read here from
 * the parent order. A count of zero is left out, and so is the order count when there is just one.
 */
import { countOrderTickets, isOrderFullyRefunded } from "ulk-domain/order/contents";
import { isStandardOrder, isSubscriptionOrder } from "ulk-domain/order/lifecycle";
import type { MonetaryValue, Order } from "ulk-domain/sales-api/contract";
import { Icon } from "../../basics/icon/Icon.tsx";
import { Tag, TagColor } from "../../basics/tag/Tag.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { useCompletedOrderListComponent } from "./CompletedOrderListContext.ts";
import "./CompletedOrderListOrderSummary.css";

interface CompletedOrderListOrderSummaryProps {
  parentOrder: Order;
  /**
   * Number of item lines in the whole group, not of pieces: one line for three drinks counts as 1.
   */
  itemCount: number;
  /**
   * Includes the parent, so 2 stands for an order with one child order.
   */
  orderCount: number;
  totalPrice: MonetaryValue;
  isDisabled: boolean;
}

const css = cssBlock("wx-completed-order-list-order-summary");

interface CompletedOrderListSummaryItemProps {
  iconName: string;
  label: string;
  className: string;
}

/**
 * The class passed in is added to the shared list-item class, so each kind of count can be styled
 * separately.
 */
const CompletedOrderListSummaryItem = (props: CompletedOrderListSummaryItemProps) => (
  <li className={css.element("list-item", {}, props.className)}>
    <Icon name={props.iconName} className={css.element("icon")} />
    <span className={css.element("label")}>{props.label}</span>
  </li>
);
CompletedOrderListSummaryItem.displayName = "CompletedOrderListSummaryItem";

const SubscriptionTag = ({ order }: { order: Order }) => {
  const { displayText, data } = useCompletedOrderListComponent();
  const { subscriptionBillingOptions } = data.relatedData;
  // Only an order of the subscription type gets here, and its subscription field can be missing by
  // type, hence the optional chaining.
  const optionId = order.subscription?.subscriptionBillingOptionId ?? "";
  // The billing option is fetched with get and read straight away, unlike sites, which are looked
  // up with getOptional. The data therefore needs the billing option of every subscription order
  // that is shown.
  return (
    <li className={css.element("subscription-tag")}>
      <Tag
        color={TagColor.Primary}
        label={
          subscriptionBillingOptions.get(optionId).isRecurring
            ? displayText.recurringSubscriptionTagLabel
            : displayText.nonRecurringSubscriptionTagLabel
        }
      />
    </li>
  );
};
SubscriptionTag.displayName = "SubscriptionTag";

/** How much the order holds, and what it cost. */
export const CompletedOrderListOrderSummary = (props: CompletedOrderListOrderSummaryProps) => {
  const { parentOrder, itemCount, orderCount, totalPrice, isDisabled } = props;
  const { displayText, assets } = useCompletedOrderListComponent();
  const i18n = useI18n();
  // Counts the parent's tickets only, while the item count also covers the child orders.
  const ticketCount = countOrderTickets(parentOrder, true);
  // Chooses just the icon: popcorn for a standard order and a gift for any other that holds items.
  // The text is the same for both.
  const hasFood = isStandardOrder(parentOrder);
  // The price entry is there for every order, but a fully refunded parent shows the refund label
  // instead of the amount, even if child orders add to the total. With two orders in the group,
  // the last entry reads "x 2 orders" by default.
  return (
    <ul className={css.block({ disabled: isDisabled })}>
      {ticketCount > 0 && (
        <CompletedOrderListSummaryItem
          className={css.element("ticket-count")}
          iconName={assets.ticketCountIconName}
          label={i18n.template(displayText.ticketQuantityFormat, { quantity: ticketCount })}
        />
      )}
      {itemCount > 0 && (
        <CompletedOrderListSummaryItem
          className={css.element("item-count")}
          iconName={hasFood ? assets.itemCountIconName : assets.giftShopItemCountIconName}
          label={i18n.template(displayText.itemQuantityFormat, { quantity: itemCount })}
        />
      )}
      {isSubscriptionOrder(parentOrder) && <SubscriptionTag order={parentOrder} />}
      <li className={css.element("total")}>
        {isOrderFullyRefunded(parentOrder) ? (
          <span className={css.element("refunded-tag")}>{displayText.refundedOrderTagLabel}</span>
        ) : (
          i18n.currency(totalPrice.valueIncludingTax)
        )}
      </li>
      {orderCount > 1 && (
        <CompletedOrderListSummaryItem
          className={css.element("order-count")}
          iconName={assets.orderCountIconName}
          label={i18n.template(displayText.orderCountFormat, { quantity: orderCount })}
        />
      )}
    </ul>
  );
};
CompletedOrderListOrderSummary.displayName = "CompletedOrderListOrderSummary";
