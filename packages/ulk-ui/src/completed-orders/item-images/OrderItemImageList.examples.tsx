/*
 * Shows the picture row with two lines, which fit, and with eight, which are cut to four lines and
 * a count of four.
 */
import { EntityMap } from "ulk-domain/records";
import { createExampleItem, exampleRelatedData } from "../../order/exampleOrder.ts";
import { OrderItemImageList } from "./OrderItemImageList.tsx";

const orderRelatedItemMap = new EntityMap("OrderRelatedItem", exampleRelatedData.items, "id");
/**
 * Even indexes are popcorn and odd ones lemonade. Each line needs its own id, because the list
 * uses it as the React key.
 */
const lines = Array.from({ length: 8 }, (_, index) =>
  createExampleItem(index % 2 ? "lemonade" : "popcorn", 4, { id: `line ${index}` }),
);

export const orderItemImageListExamples = {
  "Two items": (
    <OrderItemImageList itemLines={lines.slice(0, 2)} orderRelatedItemMap={orderRelatedItemMap} />
  ),
  "More than fit": (
    <OrderItemImageList itemLines={lines} orderRelatedItemMap={orderRelatedItemMap} />
  ),
};
