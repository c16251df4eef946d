/*
 * Draws both checkbox fields in a browser and checks what they report on a click, and how their
 * errors and labels reach assistive technology. The callbacks are mocks that don't feed values
 * back, so each click starts from the values first given.
 */
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { CheckboxField } from "./CheckboxField.tsx";
import { CheckboxGroupField } from "./CheckboxGroupField.tsx";

test("a change is reported, and validated while the field shows an error", async () => {
  const [onChangeValue, validate] = [vi.fn(), vi.fn().mockResolvedValue(undefined)];
  // The error also decides `required`, so drawing with "Required" both shows the message and drops
  // the optional suffix.
  const drawField = (error?: "Required") => (
    <CheckboxField
      id="news"
      name="news"
      displayText={{ label: "Send me news", requiredMessage: "Please tick this." }}
      validationConfig={{ type: "Checkbox", required: error !== undefined }}
      error={error}
      validate={validate}
      onChangeValue={onChangeValue}
    />
  );
  const { redraw } = await draw(drawField(), {
    excludeDomainConfig: true,
    displayText: { form: { fieldOptionalSuffix: "(optional)" } },
  });
  await page.getByText("Send me news (optional)").click();
  expect(onChangeValue).toHaveBeenLastCalledWith(true);
  // No error was shown at the time of the click, so the change is reported but not validated.
  expect(validate).not.toHaveBeenCalled();

  await redraw(drawField("Required"));
  // The exact name would not match if "(optional)" were still part of the label.
  const box = page.getByRole("checkbox", { name: "Send me news", exact: true });
  await expect.element(box).toHaveAccessibleDescription("Please tick this.");
  await box.click({ force: true });
  // Polls because the validation may follow the click with a delay. The value is true again, as
  // the first click never changed the prop.
  await expect.poll(() => validate.mock.calls).toEqual([[true]]);
});

test("a group reports all checked options, the latest last, and shows their limit", async () => {
  const onChangeValue = vi.fn();
  await draw(
    <CheckboxGroupField
      displayText={{ label: "Genres", maxSelectionsMessage: "At most ${maxSelection}." }}
      validationConfig={{ type: "Checkbox", required: true, maxSelections: 2 }}
      options={["Drama", "Comedy", "Thriller"].map((text) => ({ value: text, text }))}
      selectedOptions={["Thriller", "Drama"]}
      error={{ error: "MaxSelections" }}
      onChangeValue={onChangeValue}
    />,
  );
  const group = page.getByRole("group", { name: "Genres" });
  // The placeholder in the message is filled from `maxSelections`, here 2.
  await expect.element(group).toHaveAccessibleDescription("At most 2.");
  await page.getByText("Comedy").click();
  await page.getByText("Thriller").click();
  // Both clicks start from Thriller and Drama: Comedy is added at the end, and Thriller is taken
  // out, which leaves Drama without Comedy.
  expect(onChangeValue.mock.calls).toEqual([[["Thriller", "Drama", "Comedy"]], [["Drama"]]]);
});
