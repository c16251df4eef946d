import { IonPage, useIonViewDidLeave, useIonViewWillEnter } from "@ionic/react";
import { GoogleAnalyticsApiClient, mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useEffect, useEffectEvent, useState } from "react";
import type { ReactNode } from "react";
import { dismissNotification, getNotifications } from "ulk-domain/notifications";
import { PageVisibilityContext, RetryContext } from "ulk-ui/frame";
import { BackdropPriority, useBackdrop } from "../context/BackdropContext.ts";
import { useIsPageVisible } from "../navigation/useIsPageVisible.ts";
import { usePathname } from "../navigation/useNavigation.ts";
import { Backdrop } from "./Backdrop.tsx";
import { Footer } from "./Footer.tsx";
import type { NavigationBarProps } from "./NavigationBar.tsx";
import { PageContent } from "./PageContent.tsx";
import { PageHeader } from "./PageHeader.tsx";
import type { PageHeaderProps } from "./PageHeader.tsx";
import { useOfflineRedirectOnAuthTokenFailure } from "./useOfflineRedirectOnAuthTokenFailure.ts";
import { useReloadAppWithError } from "./useReloadApp.ts";
import { useScrollFocusedFieldIntoView } from "./useScrollFocusedFieldIntoView.ts";
import "./Page.css";

export interface PageProps extends PageHeaderProps {
  /** Whether pull to refresh is on. */
  enableRefresh?: boolean;
  onContentScroll?: (scrollTop: number) => void;
  /** The page's main button, at the bottom. */
  navigationBarProps?: NavigationBarProps;
  /** Shown above the main button. */
  floatingElement?: ReactNode;
  /** Why the page can't be shown, such as that its order is gone. */
  pageStateErrorMessage?: string;
  /** What the error's button does; by default it reloads the app. */
  onPageStateError?: () => void;
  className?: string;
  children?: ReactNode;
}

/** Only the visible page redirects: pages below it lose their order too once it is paid. */
const usePageStateError = (props: PageProps, isVisible: boolean) => {
  const { pageStateErrorMessage: message, onPageStateError } = props;
  const pathname = usePathname();
  const reloadWithError = useReloadAppWithError();
  const handleError = useEffectEvent(() => {
    const text = `Page ${pathname} state error: ${message}`;
    if (!onPageStateError) {
      reloadWithError(text);
      return;
    }
    mobileCoreLogger.warn(text);
    onPageStateError();
  });
  useEffect(() => {
    if (message && isVisible) handleError();
  }, [message, isVisible]);
};

const usePageView = (isVisible: boolean, heading: string | undefined) => {
  const pathname = usePathname();
  const logPageView = useEffectEvent(() =>
    GoogleAnalyticsApiClient.instance?.logPageView({ page_title: heading ?? pathname }),
  );
  useEffect(() => {
    if (isVisible) logPageView();
  }, [isVisible]);
};

/** The frame of every page: header, scrolling content, and the footer with the main button. */
export const Page = (props: PageProps) => {
  const { enableRefresh, onContentScroll, navigationBarProps, floatingElement, ...others } = props;
  const { pageStateErrorMessage, onPageStateError: _, className, children, ...header } = others;
  const hasNavigationBar = Boolean(navigationBarProps);
  const { backdropConfig } = useBackdrop();
  const isVisible = useIsPageVisible();
  usePageStateError(props, isVisible);
  usePageView(isVisible, props.heading);
  useOfflineRedirectOnAuthTokenFailure();
  useScrollFocusedFieldIntoView(isVisible, hasNavigationBar);
  const [entries, setEntries] = useState(0);
  useIonViewWillEnter(() => setEntries((count) => count + 1));
  useIonViewDidLeave(() => {
    // What doesn't go by itself belonged to this page.
    for (const { id, autoDismiss } of getNotifications()) if (!autoDismiss) dismissNotification(id);
  });

  if (pageStateErrorMessage) return <IonPage />;
  return (
    <IonPage>
      <PageHeader {...header} />
      <PageContent
        className={className}
        enableRefresh={enableRefresh}
        onContentScroll={onContentScroll}
        isNavigationBarVisible={hasNavigationBar}
      >
        <PageVisibilityContext value={isVisible}>
          {/* Entering the page again retries what failed to render. */}
          <RetryContext value={entries}>{children}</RetryContext>
        </PageVisibilityContext>
      </PageContent>
      <Footer navigationBarProps={navigationBarProps} floatingElement={floatingElement} />
      {backdropConfig.priority === BackdropPriority.Page && <Backdrop {...backdropConfig} />}
    </IonPage>
  );
};
Page.displayName = "Page";
