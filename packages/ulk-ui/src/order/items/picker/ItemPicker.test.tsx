import { expect, test } from "vitest";
import { getNotifications } from "ulk-domain/notifications";
import { getOrderItems, getSiteItemProfile } from "ulk-domain/order/contents";
import {
  clearOrderItemSelections,
  loadSiteItemAvailability,
  loadSiteItemProfile,
} from "ulk-domain/order/items";
import { loadSiteDiscountAvailability } from "ulk-domain/order/prices";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { ItemPicker } from "./ItemPicker.tsx";
import { itemPickerDefaults } from "./itemPickerDefaults.ts";

const place = { siteId: "hafenspeicher" };
await startCinema();

const drawMenu = async (props: Partial<Parameters<typeof ItemPicker>[0]> = {}) => {
  clearOrderItemSelections();
  await Promise.all([
    loadSiteItemProfile(place),
    loadSiteItemAvailability(place),
    loadSiteDiscountAvailability(place),
  ]);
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
  const { page, button } = await drawMenu();
  await button(/Popcorn, large/).click();
  const missing = page.getByText("You must select at least 1.");
  await expect.element(page.getByText("Which seasoning? (Required)")).toBeVisible();
  expect(missing.all()).toHaveLength(0);

  await button("Add to cart").click();
  expect(missing.all()).toHaveLength(2);
  expect(getMessages()).toEqual(["Please verify your selection."]);

  for (const name of ["Sea salt", "Paper bag"]) await page.getByRole("radio", { name }).click();
  await button("Increase quantity").last().click();
  await button("Add to cart $15.00").click();
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
  expect(getOrderItems().map(({ itemId }) => itemId)).toEqual(["popcorn-large", "popcorn-large"]);
  expect(getMessages()).toEqual(["Successfully added to cart!"]);
});
