/*
 * Turns the chain's navigation items into the options of the tab bar and of the menu drawer. Each
 * item becomes one option, or none if the table of routes lacks its page; Home goes before them,
 * and the list is then cut in two. App settings always close the drawer, and options that land
 * there pass through a step that adds a notice to the watchlist. With no items both lists are
 * empty.
 */
import { DefaultPageMobile, NavigationItemType } from "nolvi-mobile-core/content";
import { openInAppBrowser, openInSystemBrowser } from "nolvi-mobile-core/device";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { showInfoNotification } from "ulk-domain/notifications";
import { MobilePage } from "../context/MobileNavigationOptions.ts";
import type {
  MobileNavigationOption,
  MobileNavigationOptions,
  NavigationItem,
  NavigationLink,
  NavigationSources,
} from "../context/MobileNavigationOptions.ts";
import { sitePath } from "./destinations.ts";
import { BrowsingRoutePath, FoodAndDrinkRoutePath, GeneralRoutePath } from "./routePaths.ts";

export const isDefaultPageItem = (item: NavigationItem) =>
  item.type === NavigationItemType.DefaultPage;

/**
 * Counts Home too, so at most three of the chain's items get a tab.
 */
const mostTabs = 4;

/**
 * The id doubles as the icon's name.
 */
const pageOption = (
  page: DefaultPageMobile | MobilePage,
  id: string,
  path: string,
  label: string,
): MobileNavigationOption => ({
  id,
  icon: id,
  page,
  label,
  path,
  type: NavigationItemType.DefaultPage,
});

/** Each page's option, and the path that the table of pages must have for it. */
const getPageOption = (page: DefaultPageMobile, { labels, singleSiteId }: NavigationSources) => {
  const { Films, Events, Sites, Site, Watchlist } = BrowsingRoutePath;
  const { FoodAndDrinkIndex } = FoodAndDrinkRoutePath;
  // The two paths differ only for a single site: the option leads to that site's filled path,
  // while the route is looked up by its unfilled pattern. The Record type demands an entry for
  // each page.
  const options: Record<DefaultPageMobile, [option: MobileNavigationOption, routePath: string]> = {
    Films: [pageOption(page, "films", Films, labels.filmsLabel), Films],
    Events: [pageOption(page, "events", Events, labels.eventsLabel), Events],
    FoodAndBeverage: [
      pageOption(page, "food-and-drink", FoodAndDrinkIndex, labels.foodAndBeverageLabel),
      FoodAndDrinkIndex,
    ],
    Sites: singleSiteId
      ? [pageOption(page, "sites", sitePath(singleSiteId), labels.sitesLabel), Site]
      : [pageOption(page, "sites", Sites, labels.sitesLabel), Sites],
    Watchlist: [pageOption(page, "watchlist", Watchlist, labels.myWatchlistLabel), Watchlist],
  };
  const option = options[page];
  // The types rule this out, but a page name that comes in at run time may still be unknown.
  if (!option) throw new Error(`Invalid DefaultPageMobile received ${page}`);
  return option;
};

const openNavigationLink = ({ link, embedPage }: NavigationLink) =>
  embedPage ? openInAppBrowser(link.href) : openInSystemBrowser(link.href);

/**
 * Returns an array so that flatMap can drop an item by getting an empty one.
 */
const toOptions = (item: NavigationItem, sources: NavigationSources): MobileNavigationOption[] => {
  if (item.type === NavigationItemType.External)
    return [
      {
        id: item.link.text,
        icon: "external-navigation",
        type: NavigationItemType.External,
        label: sources.translate(item.link),
        onClick: () => void openNavigationLink(item),
      },
    ];
  const [option, routePath] = getPageOption(item.page, sources);
  // Compares patterns, not filled paths; a site's own path would match no route.
  return sources.routes.some(({ path }) => path === routePath) ? [option] : [];
};

/** The menu tells guests why the page is disabled. */
const withSignInNotice = (option: MobileNavigationOption, message: string) =>
  option.page === DefaultPageMobile.Watchlist
    ? {
        ...option,
        onClick: () => {
          // Asked at the tap, as the member may have signed in since the options were built.
          if (isMemberSignedIn()) return;
          showInfoNotification({ id: "info-sign-in-to-view-watchlist", messages: [message] });
        },
      }
    : option;

/** The options in the tab bar, Home first, and those that don't fit there. */
export const buildMobileNavigationOptions = (
  sources: NavigationSources,
): MobileNavigationOptions => {
  const { items, labels, signInToViewYourWatchlistMessage } = sources;
  if (items.length === 0) return { tabOptions: [], menuDrawerOptions: [] };
  const options = [
    pageOption(MobilePage.Home, "home", BrowsingRoutePath.Index, labels.homeLabel),
    ...items.flatMap((item) => toOptions(item, sources)),
  ];
  // Takes the icon off, so this option has none in the drawer.
  const { icon: _, ...settings } = pageOption(
    MobilePage.AppSettings,
    "app-settings",
    GeneralRoutePath.AppSettings,
    labels.appSettingsLabel,
  );
  // With five items that all have routes there are six options: Home and three items become tabs,
  // and the other two go to the drawer, followed by the settings, which makes three there.
  return {
    tabOptions: options.slice(0, mostTabs),
    menuDrawerOptions: [
      ...options
        .slice(mostTabs)
        .map((option) => withSignInNotice(option, signInToViewYourWatchlistMessage)),
      settings,
    ],
  };
};
