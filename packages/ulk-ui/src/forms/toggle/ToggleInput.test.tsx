/*
 * Operates the switch with the keyboard in a real browser, first while it is idle and then after
 * drawing it again as loading.
 */
import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { ToggleInput } from "./ToggleInput.tsx";

test("a change is reported, except while it loads, which keeps the focus", async () => {
  const change = vi.fn();
  const drawToggle = (value: boolean, loading: boolean) => (
    <ToggleInput label="Show all films" value={value} loading={loading} onChangeValue={change} />
  );
  const { redraw } = await draw(drawToggle(false, false));
  const toggle = page.getByRole("switch", { name: "Show all films" });
  // Tab moves the focus to the switch, and the space then turns it on.
  await userEvent.keyboard("{Tab} ");
  expect(change.mock.calls).toEqual([[true]]);

  await redraw(drawToggle(true, true));
  await expect.element(toggle).toHaveFocus();
  // The key still reaches the switch, which isn't disabled, but its handler drops the change.
  await userEvent.keyboard(" ");
  expect(change).toHaveBeenCalledOnce();
  await expect.element(toggle).toBeChecked();
});
