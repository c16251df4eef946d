/*
 * Checks in a browser how the keys move a rating of one to five stars, and what an initial value
 * outside of this range does.
 */
import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { RatingField } from "./RatingField.tsx";

const drawRating = async (initialValue?: number) => {
  const onChangeValue = vi.fn();
  await draw(
    <RatingField
      displayText={{ label: "How was the film?" }}
      mode="stars"
      minimum={1}
      maximum={5}
      initialValue={initialValue}
      onChangeValue={onChangeValue}
    />,
  );
  return onChangeValue;
};

// The arrow keys wrap around, so 5 is followed by 1. Without a selection Tab goes to the first
// star: the right arrow then leads to 2, the left one back to 5, and the space key selects 1
// itself.
test.each([
  { initialValue: undefined, key: "{ArrowRight}", rating: 2 },
  { initialValue: undefined, key: "{ArrowLeft}", rating: 5 },
  { initialValue: undefined, key: " ", rating: 1 },
  { initialValue: 5, key: "{ArrowDown}", rating: 1 },
  { initialValue: 3, key: "{ArrowUp}", rating: 2 },
])("from $initialValue the key '$key' selects $rating", async ({ initialValue, key, rating }) => {
  const onChangeValue = await drawRating(initialValue);
  await userEvent.keyboard(`{Tab}${key}`);
  await expect.element(page.getByRole("radio", { name: `${rating} out of 5 stars` })).toBeChecked();
  // Comparing the whole list of calls also proves that the choice is reported just once, and the
  // initial value not at all.
  expect(onChangeValue.mock.calls).toEqual([[rating]]);
});

test("an initial value outside of the range is ignored, with a warning", async () => {
  const warn = vi.spyOn(console, "warn").mockReturnValue();
  await drawRating(7);
  // The 7 isn't replaced by the nearest value, 5: nothing is selected.
  await expect.element(page.getByRole("radio", { checked: true })).not.toBeInTheDocument();
  expect(warn.mock.calls.flat().join()).toContain(
    "Initial value 7 is not within the range of options [1, 2, 3, 4, 5].",
  );
});
