import { expect, test } from "vitest";
import { configurationSettings } from "ulk-domain/configuration";
import { clearNotifications, getNotifications } from "ulk-domain/notifications";
import { getOrderItems, getSiteItemProfile } from "ulk-domain/order/contents";
import { loadSiteMenu } from "ulk-domain/order/items";
import { abandonOrder } from "ulk-domain/order/lifecycle";
import type { ItemPrice } from "ulk-domain/sales-api/contract";
import { mergeMenuRelatedData } from "ulk-domain/stores";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import {
  createExampleItem,
  exampleDiscount,
  examplePrice,
  storeExampleMenu,
} from "../exampleMenu.ts";
import { ItemPicker } from "./ItemPicker.tsx";
import { itemPickerDefaults } from "./itemPickerDefaults.ts";

const place = { siteId: "hafenspeicher" };
await startCinema();

const drawMenu = async (props: Partial<Parameters<typeof ItemPicker>[0]> = {}) => {
  abandonOrder();
  clearNotifications();
  await loadSiteMenu(place);
  const page = await draw(
    <ItemPicker
      {...itemPickerDefaults}
      itemProfilePages={getSiteItemProfile(place)?.pages ?? []}
      {...props}
    />,
  );
  const button = (name: string | RegExp) => page.getByRole("button", { name });
  return { page, button };
};

const getMessages = () => getNotifications().flatMap(({ messages }) => messages);

test("an item without its required modifiers says what is missing, and is added with them", async () => {
  const { normalItemModifiers } = itemPickerDefaults.config;
  const { page, button } = await drawMenu({
    config: {
      ...itemPickerDefaults.config,
      normalItemModifiers: { ...normalItemModifiers, showExpandedByDefault: false },
    },
  });
  await button(/^Popcorn, large/).click();
  const missing = page.getByText("You must select at least 1.");
  await expect.element(page.getByText("Which seasoning? (Required)")).toBeVisible();
  expect(missing.all()).toHaveLength(0);
  await expect.element(page.getByRole("radio").first()).not.toBeInTheDocument();

  await button("Add to cart").click();
  expect(missing.all()).toHaveLength(2);
  expect(getMessages()).toEqual(["Please verify your selection."]);
  await expect.element(button("Which seasoning?")).toHaveFocus();

  for (const name of ["Sea salt", "Paper bag"]) await page.getByRole("radio", { name }).click();
  await button("Increase quantity").last().click();
  await button("Add to cart $15.00").click();
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
  expect(getOrderItems().map(({ itemId }) => itemId)).toEqual(["popcorn-large", "popcorn-large"]);
  expect(getMessages()).toEqual(["Successfully added to cart!"]);
});

test("an optional extra can be taken back, and goes with the item", async () => {
  const { page, button } = await drawMenu();
  await page.getByRole("tab", { name: "Drinks" }).click();
  await button(/Coffee/).click();
  const choose = (name: string) => page.getByRole("radio", { name }).click();
  await choose("Oat milk");
  await choose("Whole milk");
  await choose("Caramel syrup");
  await expect.element(button("Add to cart $3.70")).toBeVisible();
  await choose("Caramel syrup");
  await button("Add to cart $3.20").click();
  await expect
    .poll(() => getOrderItems().map(({ price }) => price.valueIncludingTax))
    .toEqual([3.2]);
});

test("sizes are chosen together, as many as the order has room for", async () => {
  configurationSettings.setConfig({ order: { maximumItemsPerOrder: 3 } });
  const { page, button } = await drawMenu();
  await page.getByRole("tab", { name: "Drinks" }).click();
  await button(/Hafencola/).click();
  await button("Increase quantity").first().click();
  await button("Increase quantity").first().click();
  expect(getMessages()).toEqual([]);
  await button("Increase quantity").last().click();
  expect(getMessages()).toEqual([
    "You have reached the maximum number of items allowed in an order.",
  ]);
  for (const more of button("Increase quantity").all()) await expect.element(more).toBeDisabled();
  await button("Add to cart $12.30").click();
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();

  await button(/Lemonade|Rhabarber/).click();
  await expect.poll(getMessages).toContainEqual(expect.stringContaining("Please remove existing"));
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
});

test("an item that can't be delivered leaves the cart again", async () => {
  const onItemAddedToCart = () => {
    throw new Error("No delivery.");
  };
  const { page, button } = await drawMenu({ events: { onItemAddedToCart } });
  await button(/Popcorn, small, salted/).click();
  await button("Add to cart").click();
  expect(getMessages()).toEqual(["Please verify your selection."]);
  expect(getOrderItems()).toEqual([]);

  // The order may end at any time, and takes the item with it.
  abandonOrder();
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
});

test("the menu says what things cost, what is special and what can't be ordered", async () => {
  const option = (id: string, ...prices: ItemPrice[]) => ({
    itemId: id,
    prices,
    displayPriority: 1,
  });
  const sizes = (name: string, first: ItemPrice[], second: ItemPrice[]) =>
    createExampleItem(name, name, {
      type: "ParentSales",
      options: [option("small", ...first), option("large", ...second)],
    });
  const [three, four] = [examplePrice(3), examplePrice(4)];
  const items = [
    createExampleItem("small", "small"),
    createExampleItem("large", "large"),
    createExampleItem("Gone", "Gone"),
    sizes("One price", [three], [three]),
    sizes("Two prices", [three], [four]),
    sizes("Two discounts", [three, exampleDiscount(3, 1)], [four, exampleDiscount(4, 2)]),
    createExampleItem("Gift", "Gift"),
    createExampleItem("Plain", "Plain"),
  ];
  storeExampleMenu(place);
  mergeMenuRelatedData({ items }, place, 10);
  const buttons = [
    option("Gone", three),
    option("One price", three),
    option("Two prices", three),
    option("Two discounts", three),
    option("Gift", three, exampleDiscount(3, 3)),
    { ...option("Plain", four), displayPriority: 0 },
  ];
  const { page } = await drawMenu({
    itemProfilePages: [{ number: 1, title: { text: "All", translations: [] }, buttons }],
  });
  // The server, which has none of them, says that they are sold out.
  const itemAvailabilities = items.map(({ id }) => ({
    itemId: id,
    status: id === "Gone" ? ("SoldOutIndefinitely" as const) : ("Available" as const),
  }));
  mergeMenuRelatedData({ itemAvailabilities }, place, 10);
  const getTexts = () =>
    page
      .getByRole("listitem")
      .all()
      .map((item) => (item.element() as HTMLElement).innerText.split(/\s*\n\s*/).join(", "));
  await expect
    .poll(getTexts)
    .toEqual([
      "Plain, $4.00",
      "One price, $3.00",
      "Two prices, From $3.00",
      "Two discounts, Now $2.00, Discount",
      "Gift, Now $0.00 $3.00, Free",
      "Gone, Sold out",
    ]);
});
