import { useState } from "react";
import type { ComponentProps } from "react";
import { logger } from "ulk-domain/logger";
import { expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { CurrencyInput } from "./CurrencyInput.tsx";
import { NumberInput } from "./NumberInput.tsx";

const Tip = () => {
  const [amount, setAmount] = useState<number | "">("");
  return (
    <>
      <CurrencyInput label="Tip" value={amount} min={5} max={50} onChangeValue={setAmount} />
      <output>{amount === "" ? "none" : amount}</output>
    </>
  );
};

test.each([
  { typed: "12.345", amount: "12.34", written: "12.34" },
  { typed: "12,5", amount: "12.5", written: "12.50" },
  { typed: "12.5,", amount: "12.5", written: "12.50" },
  { typed: "99", amount: "50", written: "50.00" },
  { typed: "0", amount: "5", written: "5.00" },
])("an amount of $typed becomes $amount", async ({ typed, amount, written }) => {
  const page = await draw(<Tip />);
  await page.getByLabelText("Tip").click();
  await userEvent.keyboard(typed);
  await expect.element(page.getByRole("status")).toHaveTextContent(amount);
  await userEvent.tab();
  await expect.element(page.getByLabelText("Tip")).toHaveValue(written);
});

const Quantity = (props: Partial<ComponentProps<typeof NumberInput>>) => {
  const [value, setValue] = useState(1);
  return <NumberInput label="Quantity" value={value} {...props} onChangeValue={setValue} />;
};

test("a quantity goes up and down within its limits, by button and key", async () => {
  const page = await draw(<Quantity min={1} max={3} />);
  const input = page.getByLabelText("Quantity", { exact: true });
  const more = page.getByRole("button", { name: "Increase quantity" });
  await more.click();
  await input.click();
  await userEvent.keyboard("=");
  await expect.element(input).toHaveValue(3);
  await expect.element(more).toBeDisabled();
  await userEvent.keyboard("-");
  await expect.element(input).toHaveValue(2);
  await userEvent.keyboard("{End}{Backspace}1.5");
  await expect.element(input).toHaveValue(1);
});

test("a quantity is chosen from a list, unless that would be too long", async () => {
  const warn = vi.spyOn(logger, "warn").mockReturnValue();
  const page = await draw(<Quantity type="Dropdown" min={1} max={4} />);
  await page.getByRole("button", { name: "Quantity" }).click();
  await page.getByRole("option", { name: "4" }).click();
  await expect.element(page.getByRole("button", { name: "Quantity" })).toHaveTextContent("4");
  expect(warn).not.toHaveBeenCalled();

  await page.redraw(<Quantity type="Dropdown" max={150} />);
  await page.getByRole("spinbutton", { name: "Quantity" }).fill("120");
  await expect.element(page.getByRole("spinbutton")).toHaveValue(120);
  expect(warn.mock.calls).toHaveLength(1);
});
