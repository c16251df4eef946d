/*
 * Turns one requested item into a priced order line, or refuses it. The item must be reachable
 * from the buttons of the place. Its type, comment and weight are checked next, and then a price
 * row is picked by the reward or discount in the request. The same promotion is passed on to the
 * extras, so that they can inherit it. Amounts come from the menu, while the request contributes
 * ids, a comment and a weight.
 */
import type {
  Item,
  ItemModifierGroup,
  ItemPrice,
  ItemType,
  OrderItemLine,
  OrderItemModifier,
  OrderItemRequest,
} from "ulk-domain/sales-api/contract";
import { noMoney, total } from "../chain/money.ts";
import { found, Refusal, refuse } from "../chain/operations.ts";
import { pick } from "../chain/pick.ts";
import { unsoldLine } from "../orders/lines.ts";
import { longestComments } from "./longestComments.ts";
import { menuAt } from "./menu.ts";
import type { Place } from "./places.ts";
import { priceOfItem } from "./prices.ts";

export const commentWithoutPreparation = 18100;
const commentTooLong = 18107;
export const discountsUnavailable = 18112;
const invalidWeight = 18114;

const badRequest = (message: string) => new Refusal(400, { message });

type Promotion = Pick<OrderItemRequest, "rewardId" | "discountId">;

/**
 * Both ids must match, undefined included. A request without a promotion thus gets the ordinary
 * row, and an empty object asks for that row on purpose. A request with both a reward and a
 * discount finds nothing, because a row carries at most one of them.
 */
const findPrice = (prices: ItemPrice[], { rewardId, discountId }: Promotion) =>
  prices.find((row) => row.rewardId === rewardId && row.discountId === discountId);

/** The extras of one group with prices. The cheapest are free, as many as the item includes. */
const priceExtras = (
  { id, quantityLimit, includedQuantity, modifiers }: ItemModifierGroup,
  requested: { itemId: string }[],
  promotion: Promotion,
): OrderItemModifier[] => {
  const { minimum, maximum, isUnlimited } = quantityLimit;
  // The maximum counts only if the group is limited: an unlimited one has a maximum of 0 and would
  // otherwise refuse every extra.
  if (requested.length < minimum || (!isUnlimited && requested.length > maximum))
    throw badRequest(`"${id}" can't have ${requested.length} extras.`);
  const units = requested.map(({ itemId }) => {
    // An unknown extra gives -1, which has no entry in the array, so the next check refuses it.
    const place = modifiers.findIndex((one) => one.itemId === itemId);
    const prices = modifiers[place]?.prices;
    if (!prices) throw badRequest(`"${itemId}" is not among "${id}".`);
    // An extra that does not inherit the promotion costs its ordinary price instead of failing the
    // order.
    const row = found(findPrice(prices, promotion) ?? findPrice(prices, {}), "price");
    return { itemId, place, row, cost: row.price.valueIncludingTax };
  });
  // Extras that cost nothing don't use up the included quantity. With one included and costs of 0,
  // 0.5 and 1, the one for 0.5 becomes free and 1 is left to pay. Equal costs go by menu order.
  // The filter makes a new array, so sorting leaves the requested order of the units alone.
  const included = units
    .filter(({ cost }) => cost > 0)
    .sort((one, other) => one.cost - other.cost || one.place - other.place)
    .slice(0, includedQuantity ?? 0);
  return units.map((unit) => {
    // Compares objects, not ids: if the same extra is requested twice, one can be free while the
    // other is paid.
    const isFree = included.includes(unit);
    const { price, discount } = unit.row;
    return {
      itemId: unit.itemId,
      price: isFree ? noMoney : price,
      amountSaved: (!isFree && discount?.amountSaved) || noMoney,
    };
  });
};

/** The type in an order line, or undefined if the app can't order it. Simple recipes are normal items. */
const typeOnLine = ({ type, components = [] }: Item): ItemType | undefined => {
  // A recipe with a modifiable component gets undefined, which matches no requested type, so the
  // order line is refused.
  if (type === "Recipe") return components.some((one) => one.isModifiable) ? undefined : "Normal";
  return type === "ParentSales" ? undefined : type;
};

/** The item, if it is on the menu or is an option of one that is. */
const findOffered = ({ site, pages }: Place, request: OrderItemRequest) => {
  const { items } = menuAt(site.id);
  const { itemId, parentSalesItemId } = request;
  const button = items.get(parentSalesItemId ?? itemId);
  // For an option, its parent must be on a page, not the option itself. An unknown id leaves the
  // button undefined and matches nothing.
  if (!pages.some(({ buttons }) => buttons.some((id) => id === button?.id))) return undefined;
  if (!parentSalesItemId) return button;
  return button?.options?.some((one) => one.itemId === itemId) ? items.get(itemId) : undefined;
};

const checkComment = ({ comment }: OrderItemRequest, { isPreparationRequired }: Item) => {
  if (comment && !isPreparationRequired) throw refuse(commentWithoutPreparation);
  if (comment && comment.length > longestComments.item) throw refuse(commentTooLong);
};

const checkWeight = ({ type, weight }: OrderItemRequest) => {
  // Goods sold by weight need one above zero, and other goods must come without any, even zero.
  const fits = type === "WeightBased" ? weight !== undefined && weight > 0 : weight === undefined;
  if (!fits) throw refuse(invalidWeight);
};

/** An order line with the menu's prices; its delivery isn't checked yet. */
export const createItemLine = (place: Place, request: OrderItemRequest): OrderItemLine => {
  const { modifierGroups: requested = [], weight, ...line } = request;
  const item = findOffered(place, request);
  if (!item || line.type !== typeOnLine(item))
    throw badRequest(`"${request.itemId}" is not on the menu as ${request.type}.`);
  checkComment(request, item);
  checkWeight(request);

  const row = findPrice(item.prices, request);
  if (!row) throw refuse(discountsUnavailable);
  const groups = pick(
    menuAt(place.site.id).modifierGroups,
    item.modifierGroups.map((one) => one.itemModifierGroupId),
  );
  const unknown = requested.find((one) => !groups.some(({ id }) => id === one.itemModifierGroupId));
  if (unknown) throw badRequest(`"${item.id}" has no "${unknown.itemModifierGroupId}".`);
  // Goes through the groups of the item rather than those requested, so a group that was left out
  // is still held to its minimum. Entries that repeat a group are joined first and share one
  // limit.
  const modifierGroups = groups.map((group) => {
    const extras = requested.filter((one) => one.itemModifierGroupId === group.id);
    return {
      itemModifierGroupId: group.id,
      modifiers: priceExtras(
        group,
        extras.flatMap(({ modifiers }) => modifiers),
        request,
      ),
    };
  });
  const extras = modifierGroups.flatMap(({ modifiers }) => modifiers);
  // The row holds the price of one unit of weight, already reduced by a promotion: 12 per unit at
  // a weight of 0.25 gives 3. Extras are added afterwards and don't depend on the weight.
  const ownPrice =
    weight === undefined ? row.price : priceOfItem(row.price.valueIncludingTax * weight);
  return {
    ...unsoldLine,
    ...line,
    price: total(ownPrice, ...extras.map((one) => one.price)),
    amountSaved: total(row.discount?.amountSaved, ...extras.map((one) => one.amountSaved)),
    modifierGroups,
    weight,
    unitAbbreviation: item.unitAbbreviation,
  };
};
