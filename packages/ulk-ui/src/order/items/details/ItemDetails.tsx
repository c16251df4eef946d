/*
 * Lays out an item's name, its price and its description. The component doesn't calculate prices:
 * it asks `getDisplayPrice` for a finished label, up to twice with different formats, and leaves
 * out whatever comes back empty. Names and descriptions are translated here.
 */
import type { ElementType } from "react";
import type { Item } from "ulk-domain/sales-api/contract";
import { DisplayText } from "../../../basics/display-text/DisplayText.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import type { ItemPriceFormat } from "../labels/itemPriceLabels.ts";
import "./ItemDetails.css";

interface ItemDetailsProps {
  item: Pick<Item, "name" | "description">;
  /** The element of the name. */
  nameAs: ElementType;
  showPrice?: boolean;
  /**
   * Needed for the short description too, which only changes the styling of the text.
   */
  showDescription?: boolean;
  /** Only the first lines of the description. */
  showShortDescription?: boolean;
  /**
   * Without this function no price is shown, whatever `showPrice` says.
   */
  getDisplayPrice?: (format: ItemPriceFormat) => string | undefined;
  /** With the default price, that one is shown too. */
  priceFormat?: ItemPriceFormat;
  className?: string;
}

const css = cssBlock("wx-item-details");

/** What an item is and what it costs. */
export const ItemDetails = (props: ItemDetailsProps) => {
  const { item, nameAs: Name, showDescription, showShortDescription, getDisplayPrice } = props;
  // Without a `priceFormat` both are undefined, which gives one price in the normal wording.
  const { showDefaultPrice, applyDiscountedFormat } = props.priceFormat ?? {};
  const i18n = useI18n();
  const description = showDescription ? i18n.translatable(item.description) : undefined;
  // Asked for without `applyDiscountedFormat`, as this is the usual price that appears struck
  // through after the one to pay. An undefined label leaves out the struck price and the space
  // before it.
  const defaultPrice = showDefaultPrice && getDisplayPrice?.({ showDefaultPrice });
  return (
    <div className={css.block({}, props.className)}>
      <div className={css.element("heading")}>
        <Name className={css.element("name")}>{i18n.translatable(item.name)}</Name>
        {props.showPrice && getDisplayPrice && (
          <div className={css.element("price")}>
            <span className={css.element("sellable-price")}>
              {getDisplayPrice({ applyDiscountedFormat })}
            </span>
            {defaultPrice && " "}
            {defaultPrice && <s className={css.element("default-price")}>{defaultPrice}</s>}
          </div>
        )}
      </div>
      {description && (
        <div className={css.element("description", { showShortDescription })}>
          <DisplayText label={description} />
        </div>
      )}
    </div>
  );
};
ItemDetails.displayName = "ItemDetails";
