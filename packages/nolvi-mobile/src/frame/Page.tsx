import { IonPage, useIonViewDidLeave, useIonViewWillEnter } from "@ionic/react";
import { GoogleAnalyticsApiClient } from "nolvi-mobile-core/logs";
import { useEffect, useEffectEvent, useState } from "react";
import type { ReactNode } from "react";
import { dismissNotification, getNotifications } from "ulk-domain/notifications";
import { LostCodeBoundary } from "ulk-ui/basics";
import { PageVisibilityContext, RetryContext } from "ulk-ui/frame";
import { getHiddenWords } from "ulk-ui/texts";
import { BackdropPriority, useBackdrop } from "../context/BackdropContext.ts";
import { useIsPageVisible } from "../navigation/useIsPageVisible.ts";
import { useOwnPathname } from "../navigation/useNavigation.ts";
import { Backdrop } from "./Backdrop.tsx";
import { Footer } from "./Footer.tsx";
import type { NavigationBarProps } from "./NavigationBar.tsx";
import { OfflineRedirect } from "./OfflineRedirect.ts";
import { PageContent } from "./PageContent.tsx";
import { PageHeader } from "./PageHeader.tsx";
import type { PageHeaderProps } from "./PageHeader.tsx";
import { PageSection } from "./PageSection.tsx";
import { useIsPageBroken } from "./useIsPageBroken.ts";
import type { PageState } from "./useIsPageBroken.ts";
import { useScrollFocusedFieldIntoView } from "./useScrollFocusedFieldIntoView.ts";
import "./Page.css";

export interface PageProps extends PageHeaderProps, PageState {
  /** Whether pull to refresh is on. */
  enableRefresh?: boolean;
  /** Called with how far the content is scrolled, and how far it can be, in pixels. */
  onContentScroll?: (scrollTop: number, scrollRange: number) => void;
  /** The page's main button, at the bottom. */
  navigationBarProps?: NavigationBarProps;
  /** Shown above the main button. */
  floatingElement?: ReactNode;
  className?: string;
  children?: ReactNode;
}

const usePageView = (isVisible: boolean, heading: string | undefined) => {
  const pathname = useOwnPathname();
  const logPageView = useEffectEvent(() =>
    GoogleAnalyticsApiClient.instance?.logPageView({
      // Without the mark of bold words.
      page_title: (getHiddenWords(heading) ?? heading ?? pathname).trim(),
    }),
  );
  useEffect(() => {
    if (isVisible) logPageView();
  }, [isVisible]);
};

/** Entering the page again retries what failed to render, and so does a refresh, which hides it. */
const RetryOnEntry = ({ children }: { children?: ReactNode }) => {
  const [entries, setEntries] = useState(0);
  useIonViewWillEnter(() => setEntries((count) => count + 1));
  useEffect(() => () => setEntries((count) => count + 1), []);
  return (
    <RetryContext value={entries}>
      <LostCodeBoundary frame={PageSection}>{children}</LostCodeBoundary>
    </RetryContext>
  );
};

/** The frame of every page: header, scrolling content, and the footer with the main button. */
export const Page = (props: PageProps) => {
  const { enableRefresh, onContentScroll, navigationBarProps, floatingElement, ...others } = props;
  const { pageStateErrorMessage: _, onPageStateError: __, className, children, ...header } = others;
  const hasNavigationBar = Boolean(navigationBarProps);
  const { backdropConfig } = useBackdrop();
  const isVisible = useIsPageVisible();
  const isBroken = useIsPageBroken(props, isVisible);
  usePageView(isVisible, props.heading);
  useScrollFocusedFieldIntoView(isVisible, hasNavigationBar);
  useIonViewDidLeave(() => {
    // What doesn't go by itself belonged to this page.
    for (const { id, autoDismiss } of getNotifications()) if (!autoDismiss) dismissNotification(id);
  });

  return (
    <PageVisibilityContext value={isVisible}>
      <OfflineRedirect />
      <IonPage>
        {!isBroken && (
          <>
            <PageHeader {...header} />
            <PageContent
              className={className}
              enableRefresh={enableRefresh}
              onContentScroll={onContentScroll}
              isNavigationBarVisible={hasNavigationBar}
            >
              <RetryOnEntry>{children}</RetryOnEntry>
            </PageContent>
            <Footer navigationBarProps={navigationBarProps} floatingElement={floatingElement} />
            {backdropConfig.priority === BackdropPriority.Page && <Backdrop {...backdropConfig} />}
          </>
        )}
      </IonPage>
    </PageVisibilityContext>
  );
};
Page.displayName = "Page";
