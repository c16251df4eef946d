import { IonPage, useIonViewDidLeave, useIonViewWillEnter } from "@ionic/react";
import { GoogleAnalyticsApiClient, mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useEffect, useEffectEvent, useState } from "react";
import type { ReactNode } from "react";
import { dismissNotification, getNotifications } from "ulk-domain/notifications";
import { RetryContext } from "ulk-ui/frame";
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

export interface PageProps extends PageHeaderProps {
  /** Whether pulling the page down loads it again. */
  enableRefresh?: boolean;
  onContentScroll?: (scrollTop: number) => void;
  /** The page's one action, at the thumb. */
  navigationBarProps?: NavigationBarProps;
  /** Above the action. */
  floatingElement?: ReactNode;
  /** Why the page can't be shown, such as that its order is gone. */
  pageStateErrorMessage?: string;
  /** What to do then; otherwise the app starts anew. */
  onPageStateError?: () => void;
  className?: string;
  children?: ReactNode;
}

/** Only the page on top acts: one beneath finds the order gone that was just paid above it. */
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

/** The frame of every page: header, content that scrolls, and the footer with the page's action. */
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
        {/* What failed to draw gets a new try each time the page is entered. */}
        <RetryContext value={entries}>{children}</RetryContext>
      </PageContent>
      <Footer navigationBarProps={navigationBarProps} floatingElement={floatingElement} />
      {backdropConfig.priority === BackdropPriority.Page && <Backdrop {...backdropConfig} />}
    </IonPage>
  );
};
Page.displayName = "Page";
