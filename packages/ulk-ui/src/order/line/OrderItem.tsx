/*
 * Draws one item of an order as a list row, with an optional image and remove button. The item's
 * record comes from useOrderRecords, so the same row serves a completed order and the one in
 * progress. Without a record the image is left out and there is no name to show, but the price
 * still comes from the line. The row is an li, so it belongs inside a list.
 */
import { observer } from "mobx-react-lite";
import { useId } from "react";
import type { MediaSizeOptions } from "ulk-domain/media";
import { hasOrderLineDiscount } from "ulk-domain/order/totals";
import { RefundStatus } from "ulk-domain/sales-api/contract";
import type { OrderItemLine } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { ButtonColor, Size } from "../../frame/vocabulary.ts";
import { ItemImage } from "../items/image/ItemImage.tsx";
import { OrderItemDetails } from "./OrderItemDetails.tsx";
import { useOrderRecords } from "./OrderRecordsContext.ts";
import "./discountIcon.css";
import "./OrderItem.css";

interface OrderItemProps {
  itemLine: OrderItemLine;
  /**
   * Has no effect while the item's record is missing, as the image is drawn from the record.
   */
  showImage?: boolean;
  imageCdnOptions?: MediaSizeOptions;
  /**
   * Left out, the row has no button. The row removes nothing itself: onClick gets the whole line,
   * and the caller does the rest.
   */
  removeButton?: {
    onClick: (itemLine: OrderItemLine) => void;
    iconName: string;
    removeItemButtonLabel: string;
    disabled: boolean;
  };
}

const css = cssBlock("wx-order-item");

/** Food, a drink or a gift in an order. */
export const OrderItem = observer((props: OrderItemProps) => {
  const { itemLine, showImage, imageCdnOptions, removeButton } = props;
  const { i18n, assets } = useUlkContext();
  // The button shows just an icon, and its label needn't say which item it removes, so it points
  // to the name for screen readers. useId keeps these ids apart when several rows are on the page.
  const nameId = useId();
  const item = useOrderRecords().findItem(itemLine);
  // Changes the class of the row and nothing else; the price stays the line's own.
  const isRefunded = itemLine.refundStatus === RefundStatus.Refunded;
  return (
    <li className={css.block({ isRefunded })}>
      {showImage && item && (
        <ItemImage item={item} cdnOptions={imageCdnOptions} className={css.element("item-image")} />
      )}
      <div className={css.element("item-details")}>
        <div className={css.element("name-wrapper")}>
          <span id={nameId} className={css.element("name")}>
            {i18n.translatable(item?.name)}
          </span>
          {hasOrderLineDiscount(itemLine) && (
            <Icon name={assets.orderDiscountIconName} className={css.element("discount-icon")} />
          )}
        </div>
        <OrderItemDetails itemLine={itemLine} />
      </div>
      <span className={css.element("price")}>{i18n.monetaryValue(itemLine.price)}</span>
      {removeButton && (
        <Button
          className={css.element("remove-button")}
          color={ButtonColor.Tertiary}
          size={Size.Small}
          iconOnly
          iconName={removeButton.iconName}
          label={removeButton.removeItemButtonLabel}
          ariaDescribedBy={nameId}
          disabled={removeButton.disabled}
          onClick={() => removeButton.onClick(itemLine)}
        />
      )}
    </li>
  );
});
OrderItem.displayName = "OrderItem";
