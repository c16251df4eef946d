import { BrowsingRoutePath, FoodAndDrinkRoutePath } from "./routePaths.ts";

/** The pages that a picture on Home can lead to, by their names in the chain's content. */
const routes = new Map<string | undefined, string>([
  ["Cinemas", BrowsingRoutePath.Sites],
  ["Events", BrowsingRoutePath.Events],
  ["Films", BrowsingRoutePath.Films],
  ["Food & drink", FoodAndDrinkRoutePath.FoodAndDrinkIndex],
  ["Watchlist", BrowsingRoutePath.Watchlist],
]);

export const getHomeSectionRoute = (section: string | undefined) => routes.get(section);
