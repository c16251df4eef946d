/*
 * Draws each address example and compares all the lines it shows, in their order, with the
 * expected ones.
 */
import { expect, test } from "vitest";
import { draw } from "../../root/testing/draw.tsx";
import { completedOrderCustomerDetailsExamples as examples } from "./CompletedOrderCustomerDetails.examples.tsx";

const home = ["Mira Thomsen", "Speicherkai 12", "Nordhaven", "24103"];

test.each([
  { example: "Bill in the parcel", lines: [...home, "Same as delivery address"] },
  { example: "Bill to the office", lines: [...home, "Werft Thomsen & Söhne", "Am Dock 3"] },
  { example: "No bill", lines: home },
] as const)("$example: where a parcel goes", async ({ example, lines }) => {
  const page = await draw(examples[example]);
  await expect.element(page.getByText("DELIVERY ADDRESS", { exact: true })).toBeVisible();
  // Collects the lines of both addresses, so a missing, additional or blank one fails the test.
  // `querySelectorAll` does not wait, which is why the label is awaited first.
  const shown = document.querySelectorAll(".wx-completed-order-customer-details dd");
  expect([...shown].map((line) => line.textContent)).toEqual(lines);
});
