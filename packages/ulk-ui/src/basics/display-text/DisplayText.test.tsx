/*
 * Tests in a real browser how the parts of a text become links, buttons or plain text, and who
 * handles a click on them.
 */
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { DisplayText } from "./DisplayText.tsx";

test("links in a text run their action, and leave clicks with Ctrl to the browser", async () => {
  const onClick = vi.fn();
  const action = vi.fn();
  const parts = [
    { text: "terms", href: "#terms", onClick },
    { text: "reload", internalAction: "Reload" },
  ];
  await draw(<DisplayText label={parts} internalActions={[{ name: "Reload", action }]} />);
  const link = page.getByRole("link", { name: "terms" });
  await link.click();
  // The hash is still empty, so the plain click ran `onClick` and did not navigate.
  expect([onClick.mock.calls.length, window.location.hash]).toEqual([1, ""]);

  // At the window the event has already passed the link's own handler, so `defaultPrevented` tells
  // what that handler decided. Preventing it afterwards keeps the browser from opening a tab
  // during the test.
  const isLeftToBrowser = vi.fn((event: Event) => !event.defaultPrevented);
  const recordAndPrevent = (event: Event) => {
    isLeftToBrowser(event);
    event.preventDefault();
  };
  window.addEventListener("click", recordAndPrevent, { once: true });
  await link.click({ modifiers: ["Control"] });
  expect(isLeftToBrowser).toHaveReturnedWith(true);
  expect(onClick).toHaveBeenCalledOnce();

  await page.getByRole("button", { name: "reload" }).click();
  expect(action).toHaveBeenCalledOnce();
});

test("an address that would run a script is ignored", async () => {
  // Browsers drop leading spaces and line breaks when they parse an address, so this would count
  // as a script despite its odd spelling.
  const href = " java\nscript:alert(1)";
  const onClick = vi.fn();
  await draw(
    <DisplayText
      label={[
        { text: "plain", href },
        { text: "busy", href, onClick },
      ]}
    />,
  );
  // With `onClick` the part stays usable as a button, and without it just the text remains.
  await page.getByRole("button", { name: "busy" }).click();
  expect(onClick).toHaveBeenCalledOnce();
  expect(document.querySelectorAll("a")).toHaveLength(0);
  await expect.element(page.getByText("plain")).toBeVisible();
});
