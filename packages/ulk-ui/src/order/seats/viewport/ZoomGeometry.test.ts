/*
 * Checks the arithmetic of zooming with plain numbers, without a DOM. Sizes go in, and scales,
 * places and scroll positions come out, so each expected value can be worked out by hand. The
 * tests of places run a round trip: a finger gives a place in the content, and that place gives
 * the view that keeps it there.
 */
import { describe, expect, it, test } from "vitest";
import { getFitScale, getWayOut, ZoomGeometry } from "./ZoomGeometry.ts";

// The tighter axis decides: 437 / 874 is 0.5, while 600 / 885 would allow 0.67. The second
// viewport has space for more than 1, where the scale is capped.
test.each([
  { viewport: { width: 437, height: 600 }, scale: 0.5 },
  { viewport: { width: 2000, height: 2000 }, scale: 1 },
])("a hall of 874 by 885 fits into $viewport at $scale", ({ viewport, scale }) =>
  expect(getFitScale(viewport, { width: 874, height: 885 })).toBe(scale),
);

/** Of a hall that is 1000 wide and high, in a viewport where it fits at this scale. */
const createGeometry = (fit: number) =>
  new ZoomGeometry({ width: fit * 1000, height: fit * 1000 }, { width: 1000, height: 1000 });

describe("a zoom ends", () => {
  // The snap factor is about 1.22. With a fit of 0.5, targets below 0.61 end at 0.5 and those
  // above 1.02 at 1.25, so 1.0125 just stays.
  it.each([
    { what: "at the next step", fit: 0.5, target: 0.75, scale: 0.75 },
    { what: "at the largest size when near to it", fit: 0.5, target: 1.125, scale: 1.25 },
    { what: "short of it when far", fit: 0.3, target: 1.0125, scale: 1.0125 },
    { what: "at the whole hall when near to it", fit: 0.9, target: 1, scale: 0.9 },
    { what: "at the whole hall at the latest", fit: 0.5, target: 0.2, scale: 0.5 },
    { what: "above a hall that is shown in full size", fit: 1, target: 1.5, scale: 1.25 },
  ])("$what", ({ fit, target, scale }) =>
    expect(createGeometry(fit).snapScale(target)).toBe(scale),
  );
});

test("a place stays below the finger, as far as the content reaches", () => {
  const geometry = createGeometry(0.5);
  const whole = { scale: 0.5, scroll: { x: 0, y: 0 } };
  const finger = { x: 200, y: 10 };
  const place = geometry.getPlaceAt(finger, whole);
  expect(place).toEqual({ x: 400, y: 20 });
  const zoomed = geometry.getViewOf(place, finger, 1);
  expect(zoomed).toEqual({ scale: 1, scroll: { x: 200, y: 10 } });
  // The place would need a scroll of 400 - 450 = -50, which is limited to 0.
  expect(geometry.getViewOf(place, { x: 450, y: 10 }, 1).scroll.x).toBe(0);
});

test("a place also stays below the finger where there is room beside the whole content", () => {
  // The height sets the fit of 0.5, which leaves (900 - 500) / 2 = 200 pixels of room on the left.
  // So the finger at 210 is 10 pixels into the content, or 20 in its own size.
  const geometry = new ZoomGeometry({ width: 900, height: 500 }, { width: 1000, height: 1000 });
  const finger = { x: 210, y: 10 };
  const place = geometry.getPlaceAt(finger, { scale: 0.5, scroll: { x: 0, y: 0 } });
  expect(place).toEqual({ x: 20, y: 20 });
  const zoomed = geometry.getViewOf(place, finger, 1);
  expect(geometry.getPlaceAt(finger, zoomed)).toEqual(place);
});

test.each([
  { what: "stays where it is free", finger: { x: 150, y: 150 }, way: { x: 0, y: 0 } },
  { what: "moves aside from below a letter", finger: { x: 30, y: 150 }, way: { x: 32, y: 0 } },
  { what: "moves aside from below a button", finger: { x: 270, y: 150 }, way: { x: -42, y: 0 } },
  { what: "goes down with the finger on it", finger: { x: 270, y: 260 }, way: { x: 0, y: 12 } },
])("an enlarged seat $what", ({ finger, way }) => {
  const letters = { left: -Infinity, right: 40, top: -Infinity, bottom: Infinity };
  const button = { left: 250, right: 300, top: 60, bottom: 250 };
  const { x, y } = finger;
  // With the finger at x = 30 the seat starts at 8, so it moves 40 - 8 = 32 to clear the letters.
  const seat = { left: x - 22, right: x + 22, top: y - 22, bottom: y + 22 };
  expect(getWayOut(seat, finger, [letters, button], { width: 300 })).toEqual(way);
});

test("content yields a little beyond its limits", () => {
  const geometry = createGeometry(0.5);
  // 100 pixels beyond the edge shrink to 100 * 500 * 0.15 / 515, about 14.6. The 40 on the other
  // axis lie within the range and count in full.
  const { x, y } = geometry.getStart({ scale: 1, scroll: { x: -100, y: 40 } });
  expect(x).toBeGreaterThan(10);
  expect(x).toBeLessThan(20);
  expect(y).toBe(-40);
  expect(geometry.getShownScale({ scale: 1.6 })).toBeLessThan(1.35);
});
