/*
 * Tests the amount and number inputs together in a real browser, with real keys, clipboard and
 * focus. Small wrappers hold the value in state, as a caller would, because the inputs only report
 * changes. The tests look at the visible text and at the reported value separately, since the two
 * may differ while typing.
 */
import { useState } from "react";
import type { ComponentProps, FormEvent } from "react";
import { logger } from "ulk-domain/logger";
import { expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { CurrencyInput } from "./CurrencyInput.tsx";
import { NumberInput } from "./NumberInput.tsx";

const languages = {
  English: { format: "%s%v", decimalSeparator: ".", thousandsSeparator: "," },
  French: { format: "%v %s", decimalSeparator: ",", thousandsSeparator: " " },
  German: { format: "%v %s", decimalSeparator: ",", thousandsSeparator: "." },
};

/**
 * The `output` shows the amount as reported, and is found by its role "status". The second input
 * gives the tests a place to copy text from.
 */
const Tip = ({ first = 5, max }: { first?: number; max?: number }) => {
  const [amount, setAmount] = useState<number | "">(first);
  return (
    <>
      <CurrencyInput label="Tip" value={amount} min={5} max={max} onChangeValue={setAmount} />
      <output>{amount === "" ? "none" : amount}</output>
      <input aria-label="Note" />
    </>
  );
};

/**
 * The symbol is the same for all languages, so that only its position and the separators vary.
 */
const drawTip = (language: keyof typeof languages, tip = <Tip />) =>
  draw(tip, {
    excludeDomainConfig: true,
    config: { locale: { currency: { ...languages[language], symbol: "€" } } },
  });

test("what is typed or pasted over an amount takes its place, between the limits", async () => {
  const page = await drawTip("English", <Tip max={50} />);
  const [field, note] = [page.getByLabelText("Tip"), page.getByLabelText("Note")];
  await note.fill("€ 12,5");
  // A triple click selects the whole text, so what follows replaces it instead of being added.
  await userEvent.tripleClick(note);
  await userEvent.copy();
  await userEvent.tripleClick(field);
  await userEvent.paste();
  await expect.element(page.getByRole("status")).toHaveTextContent("12.5");
  // One number between the limits of 5 and 50, one below and one above. Each is formatted only
  // after Tab has moved the focus away.
  for (const { typed, written } of [
    { typed: "7", written: "7.00" },
    { typed: "0", written: "5.00" },
    { typed: "99", written: "50.00" },
  ]) {
    await userEvent.tripleClick(field);
    await userEvent.keyboard(typed);
    await userEvent.tab();
    await expect.element(field).toHaveValue(written);
    await expect.element(page.getByRole("status")).toHaveTextContent(String(Number(written)));
  }
});

test.each([
  { language: "English", most: "2,000.00" },
  { language: "French", most: "2 000,00" },
  { language: "German", most: "2.000,00" },
] as const)("an amount in $language keeps its thousands, and its limit", async (example) => {
  const page = await drawTip(example.language, <Tip first={1250} max={2000} />);
  const [field, amount] = [page.getByLabelText("Tip"), page.getByRole("status")];
  await field.click();
  // The input starts with "1,250.00" in English. The mask removes the thousands separator with the
  // first deletion, so the four steps leave "1250.0", "1250.", "1250" and "125".
  await userEvent.keyboard("{End}{Backspace}{Backspace}{Backspace}{Backspace}");
  await expect.element(field).toHaveValue("125");
  await expect.element(amount).toHaveTextContent("125");
  // The first 9 makes 9125, which is cut to 2000. In the second round the amount is 2000 already
  // and does not change, yet the text with the extra 9 must still be put back.
  for (const _again of [1, 2]) {
    await userEvent.keyboard("{Home}9");
    await expect.element(field).toHaveValue(example.most);
  }
  await expect.element(amount).toHaveTextContent("2000");
});

test("Enter sends no other amount than the one that is shown", async () => {
  // Prevents the real submission, which would navigate away from the test page.
  const onSubmit = vi.fn((event: FormEvent) => event.preventDefault());
  const page = await drawTip(
    "English",
    <form onSubmit={onSubmit}>
      <Tip />
      <button>Pay</button>
    </form>,
  );
  const field = page.getByLabelText("Tip");
  await field.fill("1");
  // The reported amount is 5 by now, the minimum, although "1" is still visible. The first Enter
  // therefore only reveals "5.00", and the second one submits it.
  await expect.element(field).toHaveValue("1");
  await userEvent.keyboard("{Enter}");
  await expect.element(field).toHaveValue("5.00");
  expect(onSubmit).not.toHaveBeenCalled();
  await userEvent.keyboard("{Enter}");
  expect(onSubmit).toHaveBeenCalledOnce();
});

/**
 * Props come after `value` but before the handler, so a test can fix the value but cannot replace
 * the state's setter.
 */
const Quantity = (props: Partial<ComponentProps<typeof NumberInput>>) => {
  const [value, setValue] = useState(1);
  return <NumberInput label="Quantity" value={value} {...props} onChangeValue={setValue} />;
};

test("a quantity changes within its limits, with buttons and keys", async () => {
  const page = await draw(<Quantity min={1} max={3} />);
  // Needs the exact name, as "Increase quantity" would match too.
  const input = page.getByLabelText("Quantity", { exact: true });
  const more = page.getByRole("button", { name: "Increase quantity" });
  // The value goes from 1 to 2 with the button and to 3 with "=", the maximum, where the button is
  // disabled.
  await more.click();
  await input.click();
  await userEvent.keyboard("=");
  await expect.element(input).toHaveValue(3);
  await expect.element(more).toBeDisabled();
  await userEvent.keyboard("-");
  await expect.element(input).toHaveValue(2);
  // Backspace empties the input, which reports the minimum of 1. Then "1.5" is cut to 1, since
  // minimum and step are whole numbers.
  await userEvent.keyboard("{End}{Backspace}1.5");
  await expect.element(input).toHaveValue(1);
});

test("a quantity is selected from a list, unless that would be too long", async () => {
  // Replaced to count the warnings and keep them out of the log.
  const warn = vi.spyOn(logger, "warn").mockReturnValue();
  const page = await draw(<Quantity type="Dropdown" min={1} max={4} />);
  await page.getByRole("button", { name: "Quantity" }).click();
  await page.getByRole("option", { name: "4" }).click();
  await expect.element(page.getByRole("button", { name: "Quantity" })).toHaveTextContent("4");
  expect(warn).not.toHaveBeenCalled();

  // Without `min` the range is 0 to 150, more than the 100 allowed for a list, so a plain input
  // takes its place and has the role "spinbutton".
  await page.redraw(<Quantity type="Dropdown" max={150} />);
  await page.getByRole("spinbutton", { name: "Quantity" }).fill("120");
  await expect.element(page.getByRole("spinbutton")).toHaveValue(120);
  // Still one warning, although filling in 120 has rendered the input again.
  expect(warn.mock.calls).toHaveLength(1);
});
