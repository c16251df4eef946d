/*
 * Throws unless exactly one route is the home page and no path occurs twice. The home page is
 * checked first, so a table with both mistakes reports that one.
 */
import type { AppRoute } from "../context/AppRoute.ts";

/** Stops the app at once when its own table of pages is wrong. */
export const checkRouteTable = (routes: readonly AppRoute[]) => {
  const homePaths = routes.filter(({ isHomePage }) => isHomePage).map(({ path }) => path);
  if (homePaths.length === 0) throw new Error("No home routes configured");
  if (homePaths.length > 1)
    throw new Error(`Multiple home routes detected: ${homePaths.join(", ")}`);

  const counts = new Map<string, number>();
  // Paths a, b, a give counts of 2 and 1, reported as "a" (x2).
  for (const { path } of routes) counts.set(path, (counts.get(path) ?? 0) + 1);
  const duplicates = [...counts].filter(([, count]) => count > 1);
  if (duplicates.length > 0)
    throw new Error(
      `Duplicate routes detected: ${duplicates.map(([path, count]) => `"${path}" (x${count})`).join(", ")}`,
    );
};
