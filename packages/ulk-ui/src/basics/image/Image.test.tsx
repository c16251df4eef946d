/*
 * Follows a picture through failure, fallback, retry and reuse, with data URLs that load or fail
 * without a network.
 */
import { expect, test, vi } from "vitest";
import { draw } from "../../root/testing/draw.tsx";
import { Image } from "./Image.tsx";

const drawing = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9" fill="${color}"><path d="M0 0h9v9H0z"/></svg>`)}`;
const broken = "data:image/png,none";
const shared = { alt: "Storm", placeholderType: "filmPoster" } as const;
const findPlaceholder = () => document.querySelector(".wx-image__placeholder");

test("falls back to another picture, then to a placeholder until the network is back", async () => {
  const onError = vi.fn();
  const other = drawing("red");
  const page = await draw(<Image {...shared} src={broken} fallbackSrc={other} onError={onError} />);
  await expect.element(page.getByRole("img")).toHaveAttribute("src", other);
  await expect.poll(findPlaceholder).toBeNull();
  expect(onError).toHaveBeenCalled();

  // The added "2" makes the fallback differ from `src`. If they were equal, the component would
  // give up after the first error without trying it.
  const bothBroken = { src: broken, fallbackSrc: `${broken}2`, onError };
  await page.redraw(<Image {...shared} {...bothBroken} />);
  await expect.poll(() => document.querySelector("img")).toBeNull();
  // The `img` element is gone, so this finds the wrapper, which takes over the role and the name.
  await expect.element(page.getByRole("img", { name: "Storm" })).toBeInTheDocument();
  expect(findPlaceholder()).not.toBeNull();

  // Clears the calls of the earlier failures, so that a new one proves another attempt.
  onError.mockClear();
  window.dispatchEvent(new Event("online"));
  await expect.poll(() => onError.mock.calls.length).toBeGreaterThan(0);
});

test("a picture that has been loaded before needs no placeholder", async () => {
  const src = drawing("green");
  const onLoad = vi.fn();
  const page = await draw(<Image {...shared} src={src} onLoad={onLoad} />);
  await expect.poll(() => onLoad.mock.calls.length).toBeGreaterThan(0);
  // The new key mounts a fresh component, so only the list of loaded sources, shared by all
  // pictures, can tell it to skip the placeholder.
  await page.redraw(<Image key="again" {...shared} src={src} />);
  expect(findPlaceholder()).toBeNull();
});
