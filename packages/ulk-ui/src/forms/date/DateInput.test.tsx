import { useState } from "react";
import { expect, test } from "vitest";
import { userEvent } from "vitest/browser";
import { draw } from "../../frame/testing/draw.tsx";
import { DateField } from "./DateField.tsx";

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

test("a date is typed by its figures, emptied, and set from outside", async () => {
  const page = await draw(<Birthday />);
  const [input, value] = [page.getByRole("textbox"), page.getByRole("status")];
  await input.click();
  await userEvent.keyboard("12251990");
  await expect.element(value).toHaveTextContent("1990-12-25");
  await expect.element(input).toHaveValue("12/25/1990");

  await input.clear();
  await expect.element(value).toHaveTextContent("none");
  await expect.element(input).toHaveValue("");

  await page.getByRole("button").click();
  await expect.element(input).toHaveValue("02/29/2000");
});
