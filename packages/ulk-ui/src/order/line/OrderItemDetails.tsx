/*
 * Lists what an item line has besides its name and price: first the weight, then the extras, then
 * the guest's comment. The extras are collected from the line's modifier groups and equal ones are
 * joined with a quantity, while their names come from useOrderRecords.
 */
import { observer } from "mobx-react-lite";
import { isZeroMonetaryValue, multiplyMonetaryValue } from "ulk-domain/money";
import {
  getItemLineModifiers,
  groupOrderLines,
  itemModifierGroupKey,
} from "ulk-domain/order/contents";
import { ItemType } from "ulk-domain/sales-api/contract";
import type { OrderItemLine } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { useOrderRecords } from "./OrderRecordsContext.ts";

const css = cssBlock("wx-order-item-details");

/** Weight, extras and comment of an item in an order. */
export const OrderItemDetails = observer(({ itemLine }: { itemLine: OrderItemLine }) => {
  const { i18n, displayText } = useUlkContext();
  const { findItem } = useOrderRecords();
  const texts = displayText.order;
  const { type, unitAbbreviation, comment } = itemLine;
  // The same extra at another price stays apart: salt at 1, 0 and 1 becomes one entry of two and
  // one of one.
  const modifiers = groupOrderLines(getItemLineModifiers(itemLine), itemModifierGroupKey);
  // In hundredths; the till sends the weight of a return with a minus.
  const weight = Math.round(Math.abs(itemLine.weight ?? 0) * 100) / 100;
  // Judged after rounding, so a weight of 0.004 counts as 0 and is not shown, just like a missing
  // one.
  const isWeightShown = type === ItemType.WeightBased && weight > 0;
  // Avoids an empty list; an empty comment counts as none.
  if (modifiers.length === 0 && !comment && !isWeightShown) return null;
  // A weight of 0.5 reads 0.50 kg and 2 reads 2 kg. The price of an extra covers its whole entry,
  // and a free one uses the format without a price.
  return (
    <ul className={css.block()}>
      {isWeightShown && (
        <li className={css.element("line", { weight: true })}>
          {i18n.template(
            texts.itemWeightFormat,
            { weight, unitAbbreviation },
            { number: { decimalPrecision: Number.isInteger(weight) ? 0 : 2 } },
          )}
        </li>
      )}
      {modifiers.map(({ key, line, quantity }) => (
        <li key={key} className={css.element("line", { modifier: true })}>
          {i18n.template(
            isZeroMonetaryValue(line.price)
              ? texts.itemModifierDetailsUnpaidFormat
              : texts.itemModifierDetailsPaidFormat,
            {
              quantity,
              description: i18n.translatable(findItem(line)?.name),
              totalPrice: i18n.monetaryValue(multiplyMonetaryValue(line.price, quantity)),
            },
          )}
        </li>
      ))}
      {comment && (
        <li className={css.element("line", { comment: true })}>
          {i18n.template(texts.patronCommentFormat, { comment })}
        </li>
      )}
    </ul>
  );
});
OrderItemDetails.displayName = "OrderItemDetails";
