/*
 * Renders the guest's orders as a list or a carousel, after groupCompletedOrders has sorted the
 * flat orders into parents with their children. The settings and data are shared through a
 * context, from which each ticket and its parts read them, so only the group itself is passed down
 * as props. When no group is left, a message takes the place of the whole list, or nothing at all
 * if the config turns the message off. The exported Wexel component is this one wrapped with its
 * defaults and schema.
 */
import { useMemo } from "react";
import { groupCompletedOrders } from "ulk-domain/order/completion";
import { Button } from "../../basics/button/Button.tsx";
import { Carousel } from "../../basics/carousel/Carousel.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import {
  completedOrderListDefaults,
  CompletedOrderListMode,
  completedOrderListSchema,
} from "./CompletedOrderList.defaults.ts";
import type { CompletedOrderListProps } from "./CompletedOrderList.defaults.ts";
import { CompletedOrderListContext } from "./CompletedOrderListContext.ts";
import { CompletedOrderListMessage } from "./CompletedOrderListMessage.tsx";
import { CompletedOrderListOrder } from "./CompletedOrderListOrder.tsx";
import "./CompletedOrderList.css";

const css = cssBlock("wx-completed-order-list");
const listCss = cssBlock("wx-completed-order-list-list");
const carouselCss = cssBlock("wx-completed-order-list-carousel");

const NoOrders = (props: CompletedOrderListProps) => {
  const { config, displayText, events } = props;
  if (!config.showNoOrdersMessage) return null;
  // The list's own children arrive with the spread, but the nested content replaces them, so a
  // link meant to follow the last order is not shown here. Without a click handler the message has
  // no button.
  return (
    <CompletedOrderListMessage {...props} messageType="NoOrders">
      {events.onNoOrdersActionButtonClicked && (
        <Button
          color={ButtonColor.Primary}
          label={displayText.noOrdersActionButtonLabel}
          onClick={events.onNoOrdersActionButtonClicked}
        />
      )}
    </CompletedOrderListMessage>
  );
};
NoOrders.displayName = "NoOrders";

/** The guest's orders, each as a ticket with what was added to it. */
export const CompletedOrderList = (props: CompletedOrderListProps) => {
  const { data, config, displayText, assets, cdnOptions, events, className, children } = props;
  // A new object on each render would make every component that reads the context render again.
  // The hook also has to stay above the early return below, as React needs the same hooks on every
  // render. The className and children are left out because only this component uses them.
  const value = useMemo(
    () => ({ data, config, displayText, assets, cdnOptions, events }),
    [data, config, displayText, assets, cdnOptions, events],
  );
  // The whole config is handed over, and an empty result can therefore also mean that orders exist
  // but none of them made it into a group.
  const groups = groupCompletedOrders(data.orders, data.relatedData, config);
  if (groups.length === 0) return <NoOrders {...props} />;

  const isList = config.mode === CompletedOrderListMode.List;
  const itemCss = isList ? listCss : carouselCss;
  // The same items serve both modes and differ only in their class. In the carousel the children
  // are wrapped in an li, since they become one more slide, while in the list they follow after
  // the ul.
  const items = groups.map((group) => (
    <li key={group.parentOrder.id} className={itemCss.element("list-item")}>
      <CompletedOrderListOrder {...group} />
    </li>
  ));
  return (
    <CompletedOrderListContext value={value}>
      <div className={css.block({}, className)}>
        {isList ? (
          <div className={listCss.block()}>
            <ul className={listCss.element("list")}>{items}</ul>
            {children}
          </div>
        ) : (
          <div className={carouselCss.block()}>
            <Carousel config={config.carousel.config} disabled={config.carousel.disabled}>
              {items}
              {children && <li className={carouselCss.element("list-item")}>{children}</li>}
            </Carousel>
          </div>
        )}
      </div>
    </CompletedOrderListContext>
  );
};
CompletedOrderList.displayName = "CompletedOrderList";

/**
 * Users of this component may pass just part of the config, as the examples do, whereas the inner
 * one expects complete props. Inside the package, the inner one needs every value supplied.
 */
export const WexelCompletedOrderListComponent = publicComponent(
  CompletedOrderList,
  completedOrderListDefaults,
  completedOrderListSchema,
);
