/*
 * Renders one choice as a list item in one of three forms: plain content when disabled, a radio
 * button, or a counter. It holds no state: the selected quantity comes in through the props, and
 * each change goes out through onQuantityUpdate. The radio form reports only 0 or 1, while the
 * counter reports the number entered.
 */
import type { ReactNode } from "react";
import type { Item } from "ulk-domain/sales-api/contract";
import { QuantityInput } from "../../../forms/number/QuantityInput.tsx";
import { RadioInput } from "../../../forms/radio/RadioInput.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { RadioInputSize } from "../../../frame/vocabulary.ts";
import { ItemImage } from "../image/ItemImage.tsx";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import { ModifierOptionInputType } from "../settings/itemPickerSettings.ts";
import "./ItemPickerItemOption.css";

interface ItemPickerItemOptionProps {
  item: Item;
  quantityInputType: ModifierOptionInputType;
  /** Shared by the radio buttons of a group. */
  groupName: string;
  /**
   * The maximum matters to the counter only. Both forms read the selected quantity.
   */
  allowedQuantity: { max: number; selectedQuantity: number };
  onQuantityUpdate: (quantity: number) => void;
  formattedOptionPrice?: string;
  promotionLabel?: string;
  showImage: boolean;
  /** Whether a second tap on a selected radio button removes the choice. */
  canBeRemoved?: boolean;
  disabled: boolean;
}

const css = cssBlock("wx-item-picker-item-option");

/** A modifier of an item, or one of the sizes in which it is sold. */
export const ItemPickerItemOption = (props: ItemPickerItemOptionProps) => {
  const { item, quantityInputType, groupName, onQuantityUpdate, canBeRemoved, disabled } = props;
  const { formattedOptionPrice: price, promotionLabel, showImage } = props;
  const { max, selectedQuantity } = props.allowedQuantity;
  const { config, cdnOptions } = useItemPicker();
  const name = useI18n().translatable(item.name);
  const wrapperClass = css.element("wrapper", { showImage, showPrice: Boolean(price), disabled });

  // Shared by all three forms, so that an option looks the same whether or not it can be chosen.
  const content: ReactNode = (
    <>
      {showImage && (
        <span className={css.element("image-wrapper")} aria-hidden>
          <ItemImage item={item} cdnOptions={cdnOptions.itemOptionImage} isDisabled={disabled} />
        </span>
      )}
      <span className={css.element("name-wrapper")}>
        <span className={css.element("name")}>{name}</span>
        {promotionLabel && <span className={css.element("promotion")}>{promotionLabel}</span>}
      </span>
      {price && <span className={css.element("price")}>{price}</span>}
    </>
  );
  // Leaves out the input altogether, so an unavailable option can't report a quantity. Its price
  // text may then hold the reason.
  if (disabled)
    return (
      <li className={css.block({ showImage })}>
        <div className={wrapperClass}>{content}</div>
      </li>
    );
  if (quantityInputType === ModifierOptionInputType.Radio)
    return (
      <li
        className={css.block({ showImage })}
        onClick={({ target }) => {
          // A click on the label reaches the list item twice: once from the element clicked, and
          // once from the click that the browser passes on to the input. Counting only the input
          // handles each tap once.
          const isInput = target instanceof HTMLInputElement;
          // A radio button that is already selected fires no change event, so removing the choice
          // has to be done on click. The tap that first selects it doesn't undo itself, because
          // this handler still sees the quantity of 0 from the last render.
          if (canBeRemoved && isInput && selectedQuantity > 0) onQuantityUpdate(0);
        }}
      >
        <RadioInput
          className={wrapperClass}
          name={groupName}
          optionValue="quantity"
          size={RadioInputSize.Large}
          value={selectedQuantity > 0}
          onChangeValue={(isSelected) => onQuantityUpdate(isSelected ? 1 : 0)}
        >
          {content}
        </RadioInput>
      </li>
    );
  // The counter's maximum never drops below what is chosen: with 3 selected and a maximum of 1, it
  // is 3, so the value stays within its range.
  return (
    <li className={css.block({ showImage })}>
      <div className={wrapperClass}>
        {content}
        <QuantityInput
          type={config.quantityInputType}
          label={name}
          itemName={name}
          min={0}
          // Once the choice is in the order, there is less room.
          max={Math.max(max, selectedQuantity)}
          value={selectedQuantity}
          disabled={max === 0}
          onChangeValue={onQuantityUpdate}
        />
      </div>
    </li>
  );
};
ItemPickerItemOption.displayName = "ItemPickerItemOption";
