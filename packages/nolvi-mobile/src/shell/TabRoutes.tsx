import { IonRouterOutlet, useIonRouter } from "@ionic/react";
import { observer } from "mobx-react-lite";
import { useIsKeyboardVisible } from "nolvi-mobile-core/device";
import { useAppDisplayText } from "nolvi-mobile-core/settings";
import { useCallback, useEffect, useLayoutEffect, useMemo, useState } from "react";
import { flushSync } from "react-dom";
import { useLocation } from "react-router";
import { getSessionLanguageTag } from "ulk-domain/language";
import { clearNotifications } from "ulk-domain/notifications";
import { addToPrefetch, optionalComponent, whenFirstPageIsShown } from "ulk-ui/frame";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { getIsTabBarVisible } from "../context/AppRoute.ts";
import { hiddenBackdrop, pageBackdrop } from "../context/BackdropContext.ts";
import type { BackdropConfig } from "../context/BackdropContext.ts";
import { continueTransition } from "../navigation/useIsTransitionAnimationCompleted.ts";
import { useCurrentRoute, useOpenTab, usePathname } from "../navigation/useNavigation.ts";
import { renderRoutes } from "./renderRoutes.tsx";
import { ShellContexts } from "./ShellContexts.tsx";
import { TabBar } from "./TabBar.tsx";
import { TabBarMenu } from "./TabBarMenu.tsx";
import { useUnfinishedOrders } from "./useUnfinishedOrders.ts";
import { useAutomationHooks } from "./useAutomationHooks.ts";
import { useBackButton } from "./useBackButton.ts";
import { outletId, useUnmountLeftPages } from "./useUnmountLeftPages.ts";
import { useFocusPages } from "./useFocusPages.ts";
import { useFollowAddress } from "./useFollowAddress.ts";
import { useFormerMembersOrders } from "./useFormerMembersOrders.ts";
import { useMobileNavigationOptions } from "./useMobileNavigationOptions.ts";
import { useOpenLinks } from "./useOpenLinks.ts";
import { useOrderEnd } from "./useOrderEnd.ts";
import { useRefreshOnReturn } from "./useRefreshOnReturn.ts";
import { useSwipeBack } from "./useSwipeBack.ts";

// Ionic's own transition takes twice as long, and leaves the header in place.
addToPrefetch(async () => (await import("./slidePages.ts")).slidePages());
addToPrefetch(async () => (await import("./coverTappedPlace.ts")).coverTappedPlace());
addToPrefetch(async () => (await import("./keepInPlace.ts")).keepInPlace());
// Before the first date browsers list all languages, which takes an old phone a tenth of a second. No tap should wait
// for it: neither one that leads to dates nor the first after the start.
addToPrefetch(async () => setTimeout(() => Intl.DateTimeFormat.supportedLocalesOf("en"), 2000));

const ReminderTaps = optionalComponent(async () => {
  await whenFirstPageIsShown();
  return (await import("../tickets/reminders/ReminderTaps.ts")).ReminderTaps;
});

const UpgradePrompt = optionalComponent(async () => {
  await whenFirstPageIsShown();
  return (await import("./UpgradePrompt.tsx")).UpgradePrompt;
});

const LoadingStatus = optionalComponent(async () => {
  await whenFirstPageIsShown();
  return (await import("./LoadingStatus.tsx")).LoadingStatus;
});

/** The open menu darkens the page, and a tap there closes the menu. */
const useMoreMenu = () => {
  const [isMoreMenuOpen, setIsOpen] = useState(false);
  const [backdropConfig, setBackdropConfig] = useState<BackdropConfig>(hiddenBackdrop);
  const setIsMoreMenuOpen = useCallback((isOpen: boolean) => {
    clearNotifications();
    setIsOpen(isOpen);
    setBackdropConfig(
      isOpen ? { ...pageBackdrop, onClick: () => setIsMoreMenuOpen(false) } : hiddenBackdrop,
    );
  }, []);
  return { isMoreMenuOpen, setIsMoreMenuOpen, backdropConfig, setBackdropConfig };
};

const Handlers = (props: { isMoreMenuOpen: boolean; closeMoreMenu: () => void }) => {
  useBackButton(props.isMoreMenuOpen, props.closeMoreMenu);
  useUnmountLeftPages();
  useFollowAddress();
  useOpenLinks();
  useFocusPages();
  useSwipeBack();
  return null;
};

/**
 * Ionic adds each page in an update of its own. Without this an old phone would lay out and paint what was there
 * before, while the guest waits for the page.
 */
const PageAtOnce = () => {
  const { pathname } = useLocation();
  const [, setDrawn] = useState("");
  useLayoutEffect(() => queueMicrotask(() => flushSync(() => setDrawn(pathname))), [pathname]);
  return null;
};

/** All pages, the tab bar and the menu. */
export const TabRoutes = observer(() => {
  const { routes } = useAppConfigContext();
  // Memoized, so that opening the menu renders no page again.
  const pages = useMemo(() => renderRoutes(routes), [routes]);
  const pathname = usePathname();
  const openTab = useOpenTab();
  const { tabOptions, menuDrawerOptions } = useMobileNavigationOptions();
  const menu = useMoreMenu();
  const { isMoreMenuOpen, setIsMoreMenuOpen } = menu;
  const hasTabBar = tabOptions.length > 0;
  const route = useCurrentRoute();
  // Ionic keeps the pages below, and compares each route that it gets with the path several times.
  const page = pages.find(({ key }) => key === (route?.path ?? "/"));
  const isOfRoute = getIsTabBarVisible(route);
  // The keyboard leaves the page little room.
  const isTabBarVisible = !useIsKeyboardVisible() && hasTabBar && isOfRoute;
  useUnfinishedOrders();
  useFormerMembersOrders();
  useOrderEnd();
  useRefreshOnReturn();
  useAutomationHooks();
  const isAnimated = useIonRouter().routeInfo.routeDirection !== "none";
  useEffect(() => continueTransition(isAnimated), [pathname, isAnimated]);
  // Without the chain's content there are only the build's own texts.
  const ownLanguageTag = useAppDisplayText().languageTag;
  const languageTag = getSessionLanguageTag() || ownLanguageTag;
  useEffect(() => {
    // For screen readers and hyphenation.
    const { lang } = document.documentElement;
    document.documentElement.lang = languageTag;
    return () => {
      document.documentElement.lang = lang;
    };
  }, [languageTag]);

  return (
    <ShellContexts {...menu} isTabBarVisible={isTabBarVisible}>
      <Handlers isMoreMenuOpen={isMoreMenuOpen} closeMoreMenu={() => setIsMoreMenuOpen(false)} />
      <ReminderTaps />
      <UpgradePrompt />
      <LoadingStatus key={pathname} />
      <div className="nm-tab-routes">
        <IonRouterOutlet id={outletId}>{page}</IonRouterOutlet>
        <PageAtOnce />
        {hasTabBar && (
          <TabBar
            options={tabOptions}
            isVisible={isTabBarVisible}
            isMenuOpen={isMoreMenuOpen}
            setIsMenuOpen={setIsMoreMenuOpen}
            menu={
              menuDrawerOptions.length > 0 && (
                <TabBarMenu
                  navigationOptions={menuDrawerOptions}
                  isOpen={isMoreMenuOpen}
                  activePathname={pathname}
                  onEntrySelected={(path) => {
                    setIsMoreMenuOpen(false);
                    openTab(path);
                  }}
                />
              )
            }
          />
        )}
      </div>
    </ShellContexts>
  );
});
TabRoutes.displayName = "TabRoutes";
