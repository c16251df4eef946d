/*
 * Checks the route table's rules and the path helpers without rendering anything. Small made-up
 * tables go through `checkRouteTable`, `findRoute` and `getIsTabBarVisible`, while `fillRoutePath`
 * and `getFlowPrefix` are tried on single paths.
 */
import { describe, expect, it } from "vitest";
import { checkRouteTable, findRoute, getIsTabBarVisible } from "../context/AppRoute.ts";
import type { AppRoute } from "../context/AppRoute.ts";
import { fillRoutePath, getFlowPrefix } from "./routePaths.ts";

/**
 * `more` is spread last, so a test can override the exact matching that is set here.
 */
const route = (path: string, more: Partial<AppRoute> = {}): AppRoute => ({
  path,
  exact: true,
  component: () => null,
  ...more,
});
/**
 * Not exact, so that it also matches paths below its own, such as "/home/anything".
 */
const home = route("/home", { isHomePage: true, exact: false });

describe("the route table", () => {
  it.each([
    [[route("/a"), route("/a")], "No home routes configured"],
    [[home, route("/b", { isHomePage: true })], "Multiple home routes detected: /home, /b"],
    [
      [home, route("/a"), route("/b"), route("/a"), route("/b"), route("/a")],
      'Duplicate routes detected: "/a" (x3), "/b" (x2)',
    ],
  ])("is rejected when it is wrong", (routes, message) =>
    expect(() => checkRouteTable(routes)).toThrow(message),
  );

  // The order of the table decides: "/food/new" has a route of its own, but "/food/:id" stands
  // before it and wins. The flag is a function over `cartCount`, so the same route object gives
  // true at 0 and false at 1.
  it("returns the first matching route, and evaluates its flags each time", () => {
    let cartCount = 0;
    const food = route("/food/:id", { isTabBarVisible: () => cartCount === 0 });
    const routes = [home, food, route("/food/new")];
    expect(findRoute(routes, "/home/anything")).toBe(home);
    expect(findRoute(routes, "/food/new")).toBe(food);
    expect(getIsTabBarVisible(food)).toBe(true);
    cartCount = 1;
    expect(getIsTabBarVisible(food)).toBe(false);
    expect(getIsTabBarVisible(findRoute(routes, "/nowhere"))).toBe(false);
  });
});

// The slashes become %2F and the question mark %3F, while the dots stay. A missing value throws
// instead of leaving ":filmId" in the address.
it("encodes ids so that they stay one path segment", () => {
  expect(fillRoutePath("/films/:filmId", { filmId: "a/../b?c" })).toBe("/films/a%2F..%2Fb%3Fc");
  expect(() => fillRoutePath("/films/:filmId", {})).toThrow("needs a value for filmId");
});

// A path outside the food and showtime flows, such as "/films/7", falls back to "/membership".
it.each([
  ["/showtime/7/seats", "/showtime"],
  ["/food-and-drink/order", "/food-and-drink"],
  ["/films/7", "/membership"],
])("on %s member pages open under %s", (path, prefix) => expect(getFlowPrefix(path)).toBe(prefix));
