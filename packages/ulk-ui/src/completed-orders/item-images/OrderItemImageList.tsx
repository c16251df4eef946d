/*
 * Renders order lines as a single row of item pictures, looking up each line's item in the map by
 * its itemId. When there are more lines than places, the row is cut and its last place holds a
 * count, with a separate text for screen readers. It keeps no state, so the result follows from
 * the props and the texts in the context.
 */
import type { CSSProperties } from "react";
import type { MediaSizeOptions } from "ulk-domain/media";
import type { EntityMap } from "ulk-domain/records";
import type { Item, OrderItemLine } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { ItemImage } from "../../order/items/image/ItemImage.tsx";
import "./OrderItemImageList.css";

interface OrderItemImageListProps {
  itemLines: readonly OrderItemLine[];
  orderRelatedItemMap: EntityMap<Item>;
  cdnOptions?: MediaSizeOptions;
  isDisabled?: boolean;
  /** A template with `remainingCount`. */
  remainingCountFormat?: string;
  className?: string;
}

const css = cssBlock("wx-order-item-image-list");

/**
 * Number of places in the row, the count included.
 */
const columns = 5;

/** Pictures of what was bought, in one row. The last place says how many are missing. */
export const OrderItemImageList = (props: OrderItemImageListProps) => {
  const { itemLines, orderRelatedItemMap, cdnOptions, isDisabled, className } = props;
  const { i18n, displayText, accessibilityText } = useUlkContext();
  const { remainingCountFormat = displayText.order.itemImageListRemainingCountFormat } = props;
  // The count needs a place of its own, so one picture fewer is shown once the lines overflow.
  // Five lines give five pictures, while six give four pictures and a count of 2.
  const shown = itemLines.length > columns ? itemLines.slice(0, columns - 1) : itemLines;
  // Counts only the lines that were cut off. A shown line whose item is not in the map renders
  // nothing and is not added here.
  const remainingCount = itemLines.length - shown.length;
  // The cast is needed because CSSProperties has no key for custom properties.
  const style = { "--wx-order-item-image-list-columns": columns } as CSSProperties;
  return (
    <ul className={css.block({}, className)} style={style}>
      {shown.map(({ id, itemId }) => {
        // Without a picture the guest still gets the food.
        const item = orderRelatedItemMap.getOptional(itemId);
        return (
          item && (
            <li key={id}>
              <ItemImage
                className={css.element("image")}
                item={item}
                cdnOptions={cdnOptions}
                isDisabled={isDisabled}
              />
            </li>
          )
        );
      })}
      {remainingCount > 0 && (
        <li
          className={css.element("remaining-count")}
          aria-label={i18n.template(accessibilityText.itemImageListRemainingCountAriaLabelFormat, {
            remainingCount,
          })}
        >
          {i18n.template(remainingCountFormat, { remainingCount })}
        </li>
      )}
    </ul>
  );
};
OrderItemImageList.displayName = "OrderItemImageList";
