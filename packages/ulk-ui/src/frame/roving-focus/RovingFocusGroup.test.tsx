/*
 * Tests the group in a real browser, as the moves depend on where the items are laid out. One test
 * walks through a small hall of native buttons with the keyboard; the other uses plain `div`
 * items, which have no `disabled` attribute and depend on the option of the hook. The tab stop is
 * changed in a timer after rendering, so the tests poll for it.
 */
import { expect, test } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { StrictMode } from "react";
import { RovingFocusGroup, useRovingFocusItem } from "./RovingFocusGroup.tsx";

const Seat = ({ name, disabled }: { name: string; disabled?: boolean }) => (
  <button {...useRovingFocusItem()} disabled={disabled} style={{ width: 40, height: 40 }}>
    {name}
  </button>
);

/** Row B starts one seat further right; row C is longer than the others. */
const rows = [
  ["A1", "A2", "A3"],
  ["B2", "B3"],
  ["C1", "C2", "C3", "C4"],
];

/**
 * The button after the group shows where Tab goes when it leaves the seats.
 */
const drawHall = (taken: string[] = []) => (
  <>
    <RovingFocusGroup>
      {rows.map((row) => (
        <div key={row[0]} style={{ marginLeft: row[0] === "B2" ? 40 : 0, whiteSpace: "nowrap" }}>
          {row.map((name) => (
            <Seat key={name} name={name} disabled={taken.includes(name)} />
          ))}
        </div>
      ))}
    </RovingFocusGroup>
    <button>Continue</button>
  </>
);

/**
 * Returns the text of the element that has the focus after the keys.
 */
const press = async (keys: string) => {
  await userEvent.keyboard(keys);
  return document.activeElement?.textContent;
};

test("arrow keys move to the item next to it on the screen, and Tab stops once", async () => {
  const page = await render(drawHall());
  // At first all items have -1; the stop appears with the first update of the group.
  await expect.poll(() => document.querySelectorAll("[tabindex='0']")).toHaveLength(1);
  await userEvent.keyboard("{Tab}");
  expect(document.activeElement?.textContent).toBe("A1");
  // Seats are 40 px wide. B2 is the first in its row, so ArrowLeft finds only A1 and C1 beyond its
  // left edge, both in other rows and equally far; A1 wins as it was registered first. Left of A1
  // there is nothing, so the focus stays. C4 has no seat above it in its own column, so ArrowUp
  // takes the nearest, B3.
  const steps = [
    ["{ArrowRight}", "A2"],
    ["{ArrowDown}", "B2"],
    ["{ArrowLeft}", "A1"],
    ["{ArrowLeft}", "A1"],
    ["{End}", "C4"],
    ["{ArrowUp}", "B3"],
    ["{ArrowRight}", "C4"],
    ["{Home}", "A1"],
  ] as const;
  for (const [key, seat] of steps) expect([key, await press(key)]).toEqual([key, seat]);
  expect(await press("{Tab}")).toBe("Continue");

  // A1 was the last seat in focus. Now that it is disabled, the stop passes to the first enabled
  // seat in reading order, A3.
  await page.rerender(drawHall(["A1", "A2"]));
  await expect.poll(() => press("{Shift>}{Tab}{/Shift}")).toBe("A3");
});

const Option = ({ name, disabled = false }: { name: string; disabled?: boolean }) => (
  <div {...useRovingFocusItem({ disabled })}>{name}</div>
);

// `StrictMode` runs cleanups and then sets everything up again on mount in development, so a
// disposed group must still work when items are registered once more.
test("a disabled item is no tab stop, even if it was one before", async () => {
  const drawOptions = (disabledName?: string) => (
    <StrictMode>
      <RovingFocusGroup>
        {["One", "Two"].map((name) => (
          <Option key={name} name={name} disabled={name === disabledName} />
        ))}
      </RovingFocusGroup>
    </StrictMode>
  );
  const getStops = () =>
    [...document.querySelectorAll("[tabindex='0']")].map((option) => option.textContent);
  const page = await render(drawOptions());
  await expect.poll(getStops).toEqual(["One"]);
  await page.rerender(drawOptions("One"));
  await expect.poll(getStops).toEqual(["Two"]);
  // Nothing has had the focus, so the stop goes back to the first item instead of staying on Two.
  await page.rerender(drawOptions());
  await expect.poll(getStops).toEqual(["One"]);
});
