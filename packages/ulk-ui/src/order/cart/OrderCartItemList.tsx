/*
 * Lists the items of an order in the cart, with a remove button on each if the config asks for it,
 * and keeps the focus near the place where an item went. A click only notes the position and hands
 * the item to the given callback. The focus moves later, in an effect that runs once `orderItems`
 * has changed. Refs carry the position, the neighbour of the list and the time of the last removal
 * between the two.
 */
import { observer } from "mobx-react-lite";
import { use, useEffect, useRef } from "react";
import type { OrderItemLine } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { focusInPlace, focusNextButton } from "../../frame/focusNextButton.ts";
import { whenPainted } from "../../frame/prefetch.ts";
import { OrderItem } from "../line/OrderItem.tsx";
import { OrderCartContext } from "./OrderCartContext.ts";
import { OrderCartSectionDivider } from "./OrderCartSectionDivider.tsx";

interface OrderCartItemListProps {
  orderItems: readonly OrderItemLine[];
  disableRemoveButton: boolean;
  onRemoveItem: (itemLine: OrderItemLine) => void;
}

const css = cssBlock("wx-order-cart-item-list");

/** In milliseconds. Who sees an item go too late taps again, and by then the next one lies there. */
const pauseAfterRemoval = 500;

/**
 * Removes one item at a time. With it goes the button that has the focus, so that of the next item takes it, or
 * what follows beside the tickets.
 */
const useRemoval = (
  orderItems: readonly OrderItemLine[],
  onRemoveItem: (itemLine: OrderItemLine) => void,
) => {
  const list = useRef<HTMLUListElement>(null);
  /** Stays when the list goes with its last item. */
  const tickets = useRef<Element>(null);
  // Set by a click and cleared by the effect, so that items that change without a removal here
  // leave the focus alone.
  const removedIndex = useRef<number>(undefined);
  // Lets the first removal pass, however soon after the page opens it comes.
  const lastRemoval = useRef(-Infinity);
  useEffect(() => {
    const index = removedIndex.current;
    if (index === undefined) return;
    removedIndex.current = undefined;
    // Called at once and again after painting, so that the pause counts from when the guest can
    // see the change.
    const noteRemoval = () => {
      lastRemoval.current = performance.now();
    };
    noteRemoval();
    // Slow phones draw much later.
    void whenPainted().then(noteRemoval);
    const buttons = list.current?.querySelectorAll<HTMLElement>(".wx-order-item > button") ?? [];
    // The next item now has the index of the removed one. If the last of four went, index 3 is
    // limited to 2, the new last one.
    if (buttons.length > 0) focusInPlace(buttons[Math.min(index, buttons.length - 1)]);
    else if (tickets.current) focusNextButton(tickets.current);
  }, [orderItems]);
  return {
    list,
    remove: (itemLine: OrderItemLine) => {
      if (performance.now() - lastRemoval.current < pauseAfterRemoval) return;
      removedIndex.current = orderItems.indexOf(itemLine);
      // Must be read before the callback, as `list` is empty once the last item has gone.
      tickets.current = list.current?.previousElementSibling ?? null;
      onRemoveItem(itemLine);
    },
  };
};

export const OrderCartItemList = observer((props: OrderCartItemListProps) => {
  const { orderItems, disableRemoveButton, onRemoveItem } = props;
  const { config, displayText, assets, events, cdnOptions } = use(OrderCartContext);
  const { showImage, showActionButton, showRemoveButton } = config.items;
  const { list, remove } = useRemoval(orderItems, onRemoveItem);
  // Stands after the hooks, whose effect still has to move the focus when the list has become
  // empty.
  if (orderItems.length === 0) return null;
  const removeButton = {
    iconName: assets.removeItemButtonIconName,
    removeItemButtonLabel: displayText.removeItemButtonLabel,
    disabled: disableRemoveButton,
    onClick: remove,
  };
  return (
    <ul ref={list} className={css.block()}>
      <OrderCartSectionDivider
        title={displayText.itemsSectionTitle}
        actionButtonLabel={displayText.itemsSectionActionButtonLabel}
        showActionButton={showActionButton}
        onActionButtonClicked={events.onItemsActionButtonClicked}
      />
      {orderItems.map((itemLine) => (
        <OrderItem
          key={itemLine.id}
          itemLine={itemLine}
          showImage={showImage}
          imageCdnOptions={cdnOptions.itemImage}
          removeButton={showRemoveButton ? removeButton : undefined}
        />
      ))}
    </ul>
  );
});
OrderCartItemList.displayName = "OrderCartItemList";
