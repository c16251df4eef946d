/*
 * Puts together the bottom of a page from notifications, a floating element, the offline banner
 * and the navigation bar. What is shown depends on three sources: the page's props, the footer and
 * backdrop contexts, and the device's keyboard and network state. Most of these also become CSS
 * modifiers, so the styles can adapt to the tab bar, the keyboard or a missing connection.
 */
import { IonFooter } from "@ionic/react";
import { useIsKeyboardVisible, useIsOffline } from "nolvi-mobile-core/device";
import type { ReactNode } from "react";
import { WexelNotificationListComponent } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { useBackdrop } from "../context/BackdropContext.ts";
import { useFooterContext } from "../context/FooterContext.ts";
import { useIsPageVisible } from "../navigation/useIsPageVisible.ts";
import { NavigationBar } from "./NavigationBar.tsx";
import type { NavigationBarProps } from "./NavigationBar.tsx";
import { NetworkConnectionStatusBanner } from "./NetworkConnectionStatusBanner.tsx";
import "./Footer.css";

interface FooterProps {
  navigationBarProps?: NavigationBarProps;
  /** Shown above the bar, such as the running total. */
  floatingElement?: ReactNode;
}

const css = cssBlock("nm-footer");

/** The bottom of every page: notifications and the main button. */
export const Footer = ({ navigationBarProps, floatingElement }: FooterProps) => {
  const { isMoreMenuOpen, isTabBarVisible, isNotificationListEnabled } = useFooterContext();
  // While the page is covered, the footer is inert and takes neither clicks nor focus. A backdrop
  // that lies below the footer leaves it usable.
  const { isPageCovered, backdropConfig } = useBackdrop();
  const isPageVisible = useIsPageVisible();
  const isKeyboardVisible = useIsKeyboardVisible();
  const isOffline = useIsOffline();
  // Undefined without a navigation bar, which leaves the banner inside the wrapper. Either way
  // exactly one banner is rendered.
  const isBannerLast = navigationBarProps?.belowNetworkConnectionStatusBanner;
  // The wrapper gets isKeyboardVisible separately, as modifiers of the block don't apply to its
  // elements.
  const modifiers = {
    isTabBarVisible,
    isMoreMenuOpen,
    isKeyboardVisible,
    isOffline,
    isNavigationBarVisible: Boolean(navigationBarProps),
  };
  return (
    <IonFooter
      mode="md"
      className={css.block(modifiers)}
      inert={isPageCovered && !backdropConfig.isBelowFooter}
    >
      {/* On a page beneath, time would run while nobody can read. */}
      {isNotificationListEnabled && isPageVisible && !isMoreMenuOpen && (
        <WexelNotificationListComponent />
      )}
      <div className={css.element("wrapper", { isKeyboardVisible })}>
        {floatingElement && (
          <div className={css.element("floating-wrapper")}>{floatingElement}</div>
        )}
        {!isBannerLast && <NetworkConnectionStatusBanner />}
        {navigationBarProps && <NavigationBar {...navigationBarProps} />}
      </div>
      {isBannerLast && <NetworkConnectionStatusBanner />}
    </IonFooter>
  );
};
Footer.displayName = "Footer";
