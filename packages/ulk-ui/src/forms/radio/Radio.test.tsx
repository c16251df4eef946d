/*
 * Checks in a browser that a selection is reported at once, but validated only while the field
 * already shows an error.
 */
import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { RadioGroupField } from "./RadioGroupField.tsx";

test("a change is reported, and validated while the field shows an error", async () => {
  const onChangeValue = vi.fn();
  const validate = vi.fn().mockResolvedValue(undefined);
  const drawField = (error?: "Required") => (
    <RadioGroupField
      displayText={{ label: "Where do you like to sit?", requiredMessage: "Choose a place." }}
      options={["Front", "Middle", "Back"].map((text) => ({ value: text, text }))}
      value="Front"
      error={error}
      validate={validate}
      onChangeValue={onChangeValue}
    />
  );
  const { redraw } = await draw(drawField());
  // Tab goes to the selected input, and the arrow key selects the next one, from "Front" to
  // "Middle".
  await userEvent.keyboard("{Tab}{ArrowDown}");
  expect(onChangeValue).toHaveBeenLastCalledWith("Middle");
  expect(validate).not.toHaveBeenCalled();

  // Nothing writes the reported value back, so "Front" is still selected here. With the message on
  // display, the next change is validated as well.
  await redraw(drawField("Required"));
  await expect.element(page.getByText("Choose a place.")).toBeVisible();
  await page.getByText("Back").click();
  expect(onChangeValue).toHaveBeenLastCalledWith("Back");
  expect(validate).toHaveBeenLastCalledWith("Back");
});
