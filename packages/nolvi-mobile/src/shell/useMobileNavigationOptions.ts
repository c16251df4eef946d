/*
 * Turns the configured navigation items into the options that the navigation shows. Repeated items
 * go first, then the watchlist if the configuration has no loyalty part; what is left goes with
 * its labels, the routes and the single site's id to the builder that the app's context supplies.
 */
import { useSharedConfiguration, useSharedLanguageText } from "nolvi-mobile-core/settings";
import { getSingleSite } from "ulk-domain/browsing";
import { isDeepEqual } from "ulk-domain/records";
import { useI18n } from "ulk-ui/frame";
import { DefaultPageMobile } from "nolvi-mobile-core/content";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import type { NavigationItem } from "../context/MobileNavigationOptions.ts";
import { isDefaultPageItem } from "../navigation/buildMobileNavigationOptions.ts";

const isWatchlist = (item: NavigationItem) =>
  isDefaultPageItem(item) && item.page === DefaultPageMobile.Watchlist;

/** Only members have a watchlist. */
const useIsWatchlistEnabled = () => {
  const { loyalty, navigation } = useSharedConfiguration();
  return Boolean(loyalty) && (navigation.items as readonly NavigationItem[]).some(isWatchlist);
};

/**
 * Equal items are separate objects, so they are compared by their content. Of A, B, A the last has
 * index 2, but the search finds its equal at 0, so it is dropped; the first ones keep their order.
 */
const isFirstOfItsKind = (item: NavigationItem, index: number, items: readonly NavigationItem[]) =>
  items.findIndex((other) => isDeepEqual(other, item)) === index;

export const useMobileNavigationOptions = () => {
  const { navigation } = useSharedConfiguration();
  const { components } = useSharedLanguageText();
  const { routes, getMobileNavigationOptions } = useAppConfigContext();
  const i18n = useI18n();
  const hasWatchlist = useIsWatchlistEnabled();
  const items = navigation.items as readonly NavigationItem[];
  return getMobileNavigationOptions({
    items: items.filter(isFirstOfItsKind).filter((item) => hasWatchlist || !isWatchlist(item)),
    labels: components.navigation,
    signInToViewYourWatchlistMessage: components.general.signInToViewYourWatchlistMessage,
    routes,
    singleSiteId: getSingleSite()?.id,
    translate: (text) => i18n.translatable(text),
  });
};
