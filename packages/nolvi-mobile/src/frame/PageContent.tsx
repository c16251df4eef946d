/*
 * Draws the scrolling part of a page and adapts it to the tab bar, main button, keyboard and
 * network state. The backdrop context decides whether it scrolls and reacts to input. A refresh
 * runs through usePullToRefresh, which says when the children are hidden and, by a new key, when
 * they are built afresh.
 */
import { IonContent } from "@ionic/react";
import { observer } from "mobx-react-lite";
import { useIsKeyboardVisible, useIsOffline } from "nolvi-mobile-core/device";
import { Activity, useRef, useState } from "react";
import type { ComponentProps, ReactNode } from "react";
import { cssBlock, optionalComponent, useIsPainted, whenFirstPageIsShown } from "ulk-ui/frame";
import { useBackdrop } from "../context/BackdropContext.ts";
import { useFooterContext } from "../context/FooterContext.ts";
import { useOwnPathname, usePathname } from "../navigation/useNavigation.ts";
import { usePullToRefresh } from "./usePullToRefresh.ts";
import "./PageContent.css";

interface PageContentProps {
  className?: string;
  /** Called with how far the content is scrolled, and how far it can be, in pixels. */
  onContentScroll?: (scrollTop: number, scrollRange: number) => void;
  /** Whether pull to refresh is on. */
  enableRefresh?: boolean;
  isNavigationBarVisible: boolean;
  children?: ReactNode;
}

const css = cssBlock("nm-page-content");

/**
 * The import waits for the first page, so that loading the refresher doesn't compete with it.
 */
const LatePullToRefresh = optionalComponent(async () => {
  await whenFirstPageIsShown();
  return (await import("./PullToRefresh.tsx")).PullToRefresh;
});

/** A page that has just opened can't be refreshed yet. */
const PullToRefresh = (props: ComponentProps<typeof LatePullToRefresh>) =>
  useIsPainted() && <LatePullToRefresh {...props} />;
PullToRefresh.displayName = "PullToRefresh";

/**
 * Pages without a tab bar open over others. Those keep their room for it: to lay them out again would
 * delay the new page.
 */
const useHasRoomForTabBar = () => {
  const { isTabBarVisible } = useFooterContext();
  // A page keeps its own path while another opens over it, so the two differ as soon as it is
  // covered.
  const isOnTop = usePathname() === useOwnPathname();
  const [hasRoom, setHasRoom] = useState(isTabBarVisible);
  // Set during rendering, so React renders again at once with the new value; the comparison ends
  // the loop. If a page with a tab bar is covered by one without, isTabBarVisible turns false, but
  // isOnTop is false too and hasRoom stays true.
  if (isOnTop && hasRoom !== isTabBarVisible) setHasRoom(isTabBarVisible);
  return hasRoom;
};

export const PageContent = observer((props: PageContentProps) => {
  const { className, onContentScroll, enableRefresh, isNavigationBarVisible, children } = props;
  const { isBackdropVisible, isPageCovered } = useBackdrop();
  const isTabBarVisible = useHasRoomForTabBar();
  const isKeyboardVisible = useIsKeyboardVisible();
  const isOffline = useIsOffline();
  // A changed contentKey remounts the content and drops its state. Hiding it through Activity
  // keeps the state but runs the effect cleanups, which is what RetryOnEntry in Page counts as a
  // retry.
  const { isContentShown, contentKey, refresh } = usePullToRefresh();
  const content = useRef<HTMLDivElement>(null);
  const modifiers = { isNavigationBarVisible, isTabBarVisible, isKeyboardVisible, isOffline };
  return (
    <IonContent
      className={css.element("scroll", { isTabBarVisible })}
      inert={isPageCovered}
      scrollY={!isBackdropVisible}
      scrollEvents={Boolean(onContentScroll)}
      onIonScroll={({ detail, currentTarget }) => {
        // The range is the content's height less that of the visible area: 1400 and 600 give 800.
        // Content shorter than the area gives a negative range, so 400 and 600 give -200.
        const height = content.current?.offsetHeight ?? 0;
        onContentScroll?.(detail.scrollTop, height - (currentTarget as HTMLElement).offsetHeight);
      }}
    >
      {enableRefresh && !isOffline && (
        <PullToRefresh onRefresh={(complete) => void refresh(complete)} />
      )}
      <div ref={content} key={contentKey} className={css.block(modifiers, className)}>
        <Activity mode={isContentShown ? "visible" : "hidden"}>{children}</Activity>
      </div>
    </IonContent>
  );
});
PageContent.displayName = "PageContent";
