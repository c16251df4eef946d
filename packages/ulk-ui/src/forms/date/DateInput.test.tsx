/*
 * Types, pastes and deletes dates in a browser, which tests the mask, the completion of days and
 * months and the resulting value together. `Birthday` stands in for a form and prints its value
 * next to the field: an ISO date, a text marked with "?" while it is no valid date, or "none" when
 * it is empty.
 */
import { useState } from "react";
import { expect, test } from "vitest";
import { cdp, userEvent } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { DateField } from "./DateField.tsx";

/**
 * The `output` has the role `status`, by which the tests find the value. The button sets a date
 * from outside the field.
 */
const Birthday = ({ given = "" }) => {
  const [date, setDate] = useState(given);
  return (
    <>
      <DateField
        id="birthday"
        displayText={{ label: "Birthday" }}
        dateFormat="M/D/YYYY"
        value={date}
        onChangeValue={setDate}
      />
      <output>{date || "none"}</output>
      <button onClick={() => setDate("2000-02-29")}>Leap day</button>
    </>
  );
};

// In "5251990" the 5 can't start a two-digit month, so it becomes "05". The 2 then gets its slash
// first, which gives "05/2". In "1/5/1990" it is the typed slash that turns "1" into "01/". A 13th
// month fits the mask, but is no real date.
test.each([
  { typed: "12/25/1990", written: "12/25/1990", date: "1990-12-25" },
  { typed: "5251990", written: "05/25/1990", date: "1990-05-25" },
  { typed: "1/5/1990", written: "01/05/1990", date: "1990-01-05" },
  { typed: "13/02/1990", written: "13/02/1990", date: "?13/02/1990" },
])("$typed becomes $written, with the value $date", async ({ typed, written, date }) => {
  const page = await draw(<Birthday />);
  await page.getByRole("textbox").click();
  await userEvent.keyboard(typed);
  await expect.element(page.getByRole("textbox")).toHaveValue(written);
  await expect.element(page.getByRole("status")).toHaveTextContent(date);
});

test("a date is pasted as other apps write it", async () => {
  const page = await draw(<Birthday given="2001-02-03" />);
  await page.getByRole("textbox").click();
  // Arrives in one piece, like a paste. The space is trimmed before the text is recognised as an
  // ISO date, which then replaces the date in the field instead of following it.
  await cdp().send("Input.insertText", { text: " 1990-12-25" });
  await expect.element(page.getByRole("textbox")).toHaveValue("12/25/1990");
  await expect.element(page.getByRole("status")).toHaveTextContent("1990-12-25");
});

test("an input method enters each digit once", async () => {
  const page = await draw(<Birthday />);
  await page.getByRole("textbox").click();
  for (const text of "12251990") {
    // An input method shows a digit as a composition before it commits it, so a mask that took
    // both steps as typing would enter it twice.
    await cdp().send("Input.imeSetComposition", { text, selectionStart: 1, selectionEnd: 1 });
    await cdp().send("Input.insertText", { text });
  }
  await expect.element(page.getByRole("textbox")).toHaveValue("12/25/1990");
  await expect.element(page.getByRole("status")).toHaveTextContent("1990-12-25");
});

test("a wrong month can be replaced without the rest", async () => {
  const page = await draw(<Birthday given="1990-12-25" />);
  await page.getByRole("textbox").click();
  // Days and months are completed only when typing at the end of the text. Here the caret is at
  // the start, so the rest of the date has to stay as it is.
  await userEvent.keyboard("{Home}{Delete}");
  await expect.element(page.getByRole("status")).toHaveTextContent("?");
  await userEvent.keyboard("0");
  await expect.element(page.getByRole("textbox")).toHaveValue("02/25/1990");
  await userEvent.keyboard("{End}{Backspace}1");
  await expect.element(page.getByRole("status")).toHaveTextContent("1991-02-25");
});

test("a date can be deleted as a whole, and set by the form", async () => {
  const page = await draw(<Birthday given="1990-12-25" />);
  const input = page.getByRole("textbox");
  await expect.element(input).toHaveValue("12/25/1990");
  await input.click();
  await userEvent.keyboard("{ControlOrMeta>}a{/ControlOrMeta}{Delete}");
  await expect.element(input).toHaveValue("");
  await expect.element(page.getByRole("status")).toHaveTextContent("none");

  // Two digits are no date yet, so the date from the form has to replace a text that is still
  // being typed.
  await userEvent.keyboard("12");
  await page.getByRole("button").click();
  await expect.element(input).toHaveValue("02/29/2000");
});
