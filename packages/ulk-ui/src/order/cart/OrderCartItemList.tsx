import { observer } from "mobx-react-lite";
import { use } from "react";
import type { OrderItemLine } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { OrderItem } from "../line/OrderItem.tsx";
import { OrderCartContext } from "./OrderCartContext.ts";
import { OrderCartSectionDivider } from "./OrderCartSectionDivider.tsx";

interface OrderCartItemListProps {
  orderItems: readonly OrderItemLine[];
  disableRemoveButton: boolean;
  onRemoveItem: (itemLine: OrderItemLine) => void;
}

const css = cssBlock("wx-order-cart-item-list");

export const OrderCartItemList = observer((props: OrderCartItemListProps) => {
  const { orderItems, disableRemoveButton, onRemoveItem } = props;
  const { config, displayText, assets, events, cdnOptions } = use(OrderCartContext);
  const { showImage, showActionButton, showRemoveButton } = config.items;
  if (orderItems.length === 0) return null;
  const removeButton = {
    iconName: assets.removeItemButtonIconName,
    removeItemButtonLabel: displayText.removeItemButtonLabel,
    disabled: disableRemoveButton,
    onClick: onRemoveItem,
  };
  return (
    <ul className={css.block()}>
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
