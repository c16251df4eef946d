/*
 * Types into a text area in a real browser and checks both outputs of the character count: the
 * visible one and the delayed one for screen readers.
 */
import { useState } from "react";
import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { TextAreaField } from "../text-area/TextAreaField.tsx";

const Comment = () => {
  const [value, setValue] = useState("");
  return (
    <TextAreaField
      id="comment"
      displayText={{ label: "Comment" }}
      validationConfig={{ type: "Text", required: false, maxLength: 25 }}
      value={value}
      onChangeValue={setValue}
    />
  );
};

test("a field says how much room is left when it gets short, and aloud once the guest pauses", async () => {
  await draw(<Comment />);
  const [left, spoken] = [
    page.getByText(/^Characters left/),
    () => document.querySelector("[aria-live]"),
  ];
  // 14 of 25 characters leave 11, which is still more than a third of 25 (about 8.3), so nothing
  // is shown.
  await userEvent.type(page.getByLabelText("Comment"), "Please no nuts");
  await expect.element(left).not.toBeInTheDocument();
  // Ten more make 24, which leaves 1.
  await userEvent.type(page.getByLabelText("Comment"), ", I am all");
  await expect.element(left.first()).toHaveTextContent("Characters left: 1");
  // Has to be checked right after typing: the live region is filled only after a pause of one
  // second.
  expect(spoken()?.textContent).toBe("");
  await expect.poll(() => spoken()?.textContent).toBe("Characters left: 1");
});
