/*
 * Shows an item's picture from the media CDN, with an optional tag on its left. The item's
 * `hoCode` selects the picture, and its translated name goes into the alternative text. Loading
 * and the placeholder are left to `Image`.
 */
import { cdnClient, ReferenceScheme } from "ulk-domain/media";
import type { MediaSizeOptions } from "ulk-domain/media";
import type { Item } from "ulk-domain/sales-api/contract";
import { Image } from "../../../basics/image/Image.tsx";
import { PromotedTag, PromotedTagAlignment } from "../../../basics/promoted-tag/PromotedTag.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import "./ItemImage.css";

interface ItemImageProps {
  /**
   * Nothing else of an item is needed, so a caller can pass a plain object with these two fields.
   */
  item: Pick<Item, "hoCode" | "name">;
  cdnOptions?: MediaSizeOptions;
  /** Marks the picture, for example of an item with a discount. */
  promotedLabel?: string;
  /**
   * Passed on to the picture only. The tag looks the same either way.
   */
  isDisabled?: boolean;
  className?: string;
}

const css = cssBlock("wx-item-image");

/** A picture of food or drink. */
export const ItemImage = (props: ItemImageProps) => {
  const { item, cdnOptions, promotedLabel, isDisabled, className } = props;
  const { i18n, accessibilityText } = useUlkContext();
  // The code is looked up under the global reference scheme, so `hoCode` has to be given here and
  // not the item's `id`.
  const media = cdnClient.instance.item(item.hoCode, { referenceScheme: ReferenceScheme.Global });
  return (
    <div className={css.block({}, className)}>
      <Image
        className={css.element("img")}
        src={media.image(cdnOptions)}
        placeholderType="itemImage"
        alt={i18n.template(accessibilityText.itemImageAltTextFormat, {
          itemName: i18n.translatable(item.name),
        })}
        isDisabled={isDisabled}
      />
      {promotedLabel && (
        <PromotedTag
          className={css.element("promoted-label")}
          label={promotedLabel}
          alignment={PromotedTagAlignment.Left}
        />
      )}
    </div>
  );
};
ItemImage.displayName = "ItemImage";
