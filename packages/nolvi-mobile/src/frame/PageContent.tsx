import { IonContent, IonRefresher, IonRefresherContent } from "@ionic/react";
import { useIsKeyboardVisible, useIsOffline } from "nolvi-mobile-core/device";
import type { ReactNode } from "react";
import { cssBlock } from "ulk-ui/frame";
import { useBackdrop } from "./BackdropContext.ts";
import { useFooterContext } from "./FooterContext.ts";
import { usePullToRefresh } from "./usePullToRefresh.ts";
import "./PageContent.css";

interface PageContentProps {
  className?: string;
  /** Called with how far the content is scrolled, in pixels. */
  onContentScroll?: (scrollTop: number) => void;
  /** Whether pulling the page down loads it again. */
  enableRefresh?: boolean;
  isNavigationBarVisible: boolean;
  children?: ReactNode;
}

const css = cssBlock("nm-page-content");

export const PageContent = (props: PageContentProps) => {
  const { className, onContentScroll, enableRefresh, isNavigationBarVisible, children } = props;
  const { isBackdropVisible } = useBackdrop();
  const { isTabBarVisible } = useFooterContext();
  const isKeyboardVisible = useIsKeyboardVisible();
  const isOffline = useIsOffline();
  const { isResetting, refresh } = usePullToRefresh();
  const modifiers = { isNavigationBarVisible, isTabBarVisible, isKeyboardVisible, isOffline };
  return (
    <IonContent
      scrollY={!isBackdropVisible}
      scrollEvents={Boolean(onContentScroll)}
      onIonScroll={({ detail }) => onContentScroll?.(detail.scrollTop)}
    >
      {enableRefresh && !isOffline && (
        <IonRefresher
          slot="fixed"
          onIonRefresh={({ detail }) => void refresh(() => detail.complete())}
        >
          <IonRefresherContent />
        </IonRefresher>
      )}
      <div className={css.block(modifiers, className)}>{!isResetting && children}</div>
    </IonContent>
  );
};
PageContent.displayName = "PageContent";
