/*
 * Draws the order in progress, from its showtimes and items to the totals, the comment and the
 * button to go on. OrderCart first makes sure that the records the order refers to are there:
 * while they are missing it passes undefined to Loaded, along with the function that loads them.
 * Then OrderCartBody reads the order from the domain and, as an observer, draws again when it
 * changes. The props reach the nested parts through OrderCartContext, and removing an item goes
 * back to the domain.
 */
import { observer } from "mobx-react-lite";
import { trackRemoveItemsFromCart } from "ulk-domain/analytics";
import {
  getOrderItems,
  getOrderShowtimes,
  hasOrderRecords,
  loadOrderRecords,
} from "ulk-domain/order/contents";
import { removeOrderItem } from "ulk-domain/order/items";
import { isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import type { OrderItemLine } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { Heading } from "../../basics/heading/Heading.tsx";
import { Loaded } from "../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import { ButtonColor, IconPosition, Size } from "../../frame/vocabulary.ts";
import { OrderTotals } from "../totals/OrderTotals.tsx";
import { orderCartDefaults, orderCartSchema } from "./OrderCart.defaults.ts";
import type { OrderCartProps } from "./OrderCart.defaults.ts";
import { OrderCartContext } from "./OrderCartContext.ts";
import { OrderCartItemList } from "./OrderCartItemList.tsx";
import { OrderCartShowtime } from "./OrderCartShowtime.tsx";
import { OrderDeliveriesComment } from "./OrderDeliveriesComment.tsx";
import "./OrderCart.css";

const css = cssBlock("wx-order-cart");
const showtimeListCss = cssBlock("wx-order-cart-showtime-list");

/**
 * Reports the removal before it happens, while the line is still part of the order, and doesn't
 * wait for the outcome. The list gets its remove buttons disabled as long as an order action is
 * running.
 */
const removeItem = (itemLine: OrderItemLine) => {
  trackRemoveItemsFromCart({ items: [itemLine] });
  removeOrderItem(itemLine.id);
};

/**
 * Expects the records to be loaded, so it is only drawn inside Loaded.
 */
const OrderCartBody = observer((props: OrderCartProps) => {
  const { config, displayText, assets, events } = props;
  const { itemOnlyTitle, showLabels } = config;
  // Wraps the app's handler and tells whether it is still running, which drives the loading icon
  // of the button at the bottom.
  const [isActionRunning, runAction] = useRunning(events.onActionButtonClicked);
  const orderShowtimes = getOrderShowtimes();
  // Decides between two beginnings that never appear together: the list of showtimes, or the title
  // for an order of items only. With no showtimes and that title turned off, the cart starts with
  // the items.
  const hasShowtimes = orderShowtimes.length > 0;
  return (
    <OrderCartContext value={props}>
      <div className={css.block({ withLabels: showLabels })}>
        {itemOnlyTitle.show && !hasShowtimes && (
          <Heading level={itemOnlyTitle.headingLevel} className={css.element("item-only-heading")}>
            {displayText.itemOnlyTitle}
          </Heading>
        )}
        {hasShowtimes && (
          <ul className={showtimeListCss.block()}>
            {orderShowtimes.map((orderShowtime) => (
              <OrderCartShowtime key={orderShowtime.showtimeId} orderShowtime={orderShowtime} />
            ))}
          </ul>
        )}
        {config.items.show && (
          <OrderCartItemList
            orderItems={getOrderItems()}
            disableRemoveButton={isOrderActionInProgress()}
            onRemoveItem={removeItem}
          />
        )}
        <OrderTotals config={config} events={events} />
        {config.items.showDeliveriesComment && (
          <OrderDeliveriesComment displayText={displayText} assets={assets} />
        )}
        {config.actionButton.show && (
          <div className={css.element("footer")}>
            <Button
              className={css.element("action-button")}
              color={ButtonColor.Primary}
              size={Size.Large}
              label={displayText.actionButtonLabel}
              iconName={assets.actionButtonIconName}
              iconPosition={IconPosition.Right}
              loading={isActionRunning}
              onClick={runAction}
            />
          </div>
        )}
      </div>
    </OrderCartContext>
  );
});
// Set by hand, as the function passed to observer has no name for React's developer tools to show.
OrderCartBody.displayName = "OrderCartBody";

/** Everything in the order in progress, with the guest's unsaved choices, and what it costs. */
export const OrderCart = observer((props: OrderCartProps) => (
  <Loaded load={loadOrderRecords} data={hasOrderRecords() || undefined}>
    {() => <OrderCartBody {...props} />}
  </Loaded>
));
OrderCart.displayName = "OrderCart";

/**
 * The form apps use: they may pass just some of the settings, while the components above count on
 * the complete props.
 */
export const WexelOrderCartComponent = publicComponent(
  OrderCart,
  orderCartDefaults,
  orderCartSchema,
);
