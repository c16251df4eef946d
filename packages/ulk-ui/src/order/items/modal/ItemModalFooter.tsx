/*
 * Shows the bottom of the item modal: the quantity, the button that adds to the order, and the
 * savings. The total and savings are read from the order state in an observed render, so they
 * follow changes to the quantity and to the choices made above. Adding is left to the caller
 * through `onAddToCart`.
 */
import { observer } from "mobx-react-lite";
import { isZeroMonetaryValue } from "ulk-domain/money";
import {
  getInProgressItemsTotalPrice,
  getInProgressItemsTotalSavings,
} from "ulk-domain/order/items";
import { ItemType } from "ulk-domain/sales-api/contract";
import type { Item, PricedItem } from "ulk-domain/sales-api/contract";
import { Button } from "../../../basics/button/Button.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { ButtonColor, Size } from "../../../frame/vocabulary.ts";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import { ItemModalQuantityInput } from "./ItemModalQuantityInput.tsx";
import "./ItemModalFooter.css";

interface ItemModalFooterProps {
  /**
   * Its type decides whether there is a quantity input: only normal items have one here.
   */
  item: Item;
  /**
   * Needed by the quantity input only. The amounts shown don't come from its prices.
   */
  sellableItem: PricedItem;
  onAddToCart: () => void;
}

const css = cssBlock("wx-item-modal-footer");

/** How many, and what they cost. */
export const ItemModalFooter = observer((props: ItemModalFooterProps) => {
  const { item, sellableItem, onAddToCart } = props;
  const i18n = useI18n();
  const { assets, displayText } = useItemPicker();
  // Stays a monetary value, since it is compared with zero below: without savings the line is left
  // out rather than showing a zero amount.
  const savings = getInProgressItemsTotalSavings();
  // Already formatted, as it becomes part of the button's label.
  const total = i18n.monetaryValue(getInProgressItemsTotalPrice());
  return (
    <div className={css.block()}>
      {item.type === ItemType.Normal && (
        <div className={css.element("quantity")}>
          <ItemModalQuantityInput sellableItem={sellableItem} />
        </div>
      )}
      <div className={css.element("action-button-details")}>
        <Button
          className={css.element("action-button")}
          color={ButtonColor.Primary}
          size={Size.Large}
          iconName={assets.addItemButtonIconName}
          label={i18n.template(displayText.addToOrderButtonLabel, { total })}
          onClick={onAddToCart}
        />
        {!isZeroMonetaryValue(savings) && (
          <div className={css.element("savings-label")}>
            {i18n.template(displayText.totalSavingsLabel, { total: i18n.monetaryValue(savings) })}
          </div>
        )}
      </div>
    </div>
  );
});
ItemModalFooter.displayName = "ItemModalFooter";
