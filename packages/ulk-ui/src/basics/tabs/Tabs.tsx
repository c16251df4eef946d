/*
 * Draws a bar of tabs with the content of the selected one below it. The selection belongs to the
 * caller: it comes in as a key and a wish to change it goes out through the callback. The only
 * state kept here is which tab the Tab key reaches. Scrolling goes through `useTabScroll`, whose
 * engine is handed over by `LateCarouselEngine` after the bar is there, so the bar has to work
 * without an engine too.
 */
import { useEffect, useEffectEvent, useId, useRef, useState } from "react";
import type { KeyboardEvent } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { LateCarouselEngine } from "../carousel/LateCarouselEngine.ts";
import { findTabForKey } from "./findTabForKey.ts";
import { OpenedTabs } from "./OpenedTabs.tsx";
import { Tab } from "./Tab.tsx";
import { TabDisplayType } from "./TabItem.ts";
import type { TabItem, TabKey, TabOrientation } from "./TabItem.ts";
import { TabPanel } from "./TabPanel.tsx";
import { TabsScrollButton } from "./TabsScrollButton.tsx";
import { useHasScrollButtons } from "./useHasScrollButtons.ts";
import { useMovingIndicator } from "./useMovingIndicator.ts";
import { useTabScroll } from "./useTabScroll.ts";
import "./Tabs.css";

interface TabsProps {
  tabs: readonly TabItem[];
  /**
   * A key that matches no tab leaves the bar without a selected tab and without a panel.
   */
  selectedTab: TabKey;
  onTabSelected: (key: TabKey) => void;
  /** By default horizontal. */
  orientation?: TabOrientation;
  displayType?: TabDisplayType;
  centered?: boolean;
  /** Also when the app selects it. */
  scrollSelectedTabIntoView?: boolean;
  /** What was typed in a tab is still there when it is selected again. */
  keepContent?: boolean;
  /** For screen readers, such as "Day". */
  ariaLabel?: string;
  className?: string;
}

const css = cssBlock("wx-tabs");

/** Arrow keys move between the tabs, Enter and Space select. */
export const Tabs = (props: TabsProps) => {
  const { tabs, selectedTab, onTabSelected, orientation = "horizontal", displayType } = props;
  const scroll = useTabScroll(orientation);
  const viewport = useRef<HTMLDivElement>(null);
  const hasButtons = useHasScrollButtons(viewport, orientation, tabs.length);
  const id = useId();
  // Keys are compared as strings, so the key 1 finds a tab with the key "1". The result is -1 if
  // there is no such tab.
  const indexOf = (key: TabKey) => tabs.findIndex((tab) => String(tab.key) === String(key));
  const selectedIndex = indexOf(selectedTab);
  const tabList = useMovingIndicator(selectedIndex);

  /** The Tab key leads to one tab only: the one that was focused last, until another is selected. */
  const [focused, setFocused] = useState({ selectedTab, key: selectedTab });
  // The remembered tab counts only as long as the selection it was stored with. With "c" focused
  // while "a" was selected, selecting "b" makes this the index of "b", with no effect needed to
  // reset the state. For -1 the markup falls back to the first tab, so that the bar can still be
  // reached.
  const focusedIndex = focused.selectedTab === selectedTab ? indexOf(focused.key) : selectedIndex;

  // An effect event sees the latest index and props without being run again when they change.
  const showSelectedTab = useEffectEvent(() => {
    if (props.scrollSelectedTabIntoView) scroll.scrollToTab(selectedIndex);
  });
  // Without an engine the scrolling does nothing, so a change of the slide count has to trigger it
  // again.
  useEffect(() => showSelectedTab(), [selectedTab, scroll.slideCount]);

  const moveFocus = (event: KeyboardEvent<HTMLElement>) => {
    const elements = Array.from(event.currentTarget.children);
    const current = elements.findIndex((element) => element.contains(document.activeElement));
    // The index is that of the child elements, so the list must hold one element for each tab, in
    // the same order. With four tabs, ArrowRight on the last one gives (3 + 1 + 4) % 4 = 0.
    const next = findTabForKey(event.key, current, tabs.length, orientation);
    if (next === undefined) return;
    // Keys that lead nowhere have returned already and keep their default action. For the others
    // the browser would scroll as well.
    event.preventDefault();
    (elements[next] as HTMLElement).focus();
  };
  /** Only for keys: a click would miss a tab that scrolls away. */
  const showFocusedTab = () => {
    if (document.activeElement?.getAttribute("role") === "tab") scroll.scrollToTab(focusedIndex);
  };

  const scrollBy = (scrollOneStep: () => void) => {
    scrollOneStep();
    // Without an engine the index becomes -1, no tab is found and the remembered one stays.
    const firstTab = tabs[scroll.findFirstVisibleTab() ?? -1];
    // Arrow keys then continue from a visible tab.
    if (firstTab) setFocused({ selectedTab, key: firstTab.key });
  };

  const modifiers = { isSingleSlide: !hasButtons, [orientation]: true };
  // A selected tab without a title gets no panel. Unless content is kept, the panel has the tab's
  // key, so another selection mounts it anew.
  const panel = tabs[selectedIndex];
  return (
    <div className={css.block(modifiers, props.className)}>
      <div className={css.element("carousel-container")}>
        <TabsScrollButton
          direction="back"
          orientation={orientation}
          isDisabled={scroll.scrollPreviousDisabled}
          scroll={() => scrollBy(scroll.scrollPrevious)}
        />
        <div
          ref={viewport}
          className={css.element("carousel-viewport", {
            showBottomBorder: displayType === TabDisplayType.Primary,
          })}
          onKeyUp={showFocusedTab}
        >
          <div
            ref={tabList}
            role="tablist"
            aria-label={props.ariaLabel}
            aria-orientation={orientation}
            className={css.element("tab-list", {
              centered: props.centered,
              type: displayType,
              [orientation]: true,
            })}
            onKeyDown={moveFocus}
          >
            {tabs.map(({ key, title }, index) => (
              <Tab
                key={key}
                barId={id}
                title={title}
                displayType={displayType}
                orientation={orientation}
                isSelected={index === selectedIndex}
                isReachedByTabKey={index === Math.max(0, focusedIndex)}
                onFocused={() => setFocused({ selectedTab, key })}
                onSelected={() => onTabSelected(key)}
              />
            ))}
          </div>
        </div>
        <LateCarouselEngine viewport={viewport} {...scroll.engineProps} />
        <TabsScrollButton
          direction="next"
          orientation={orientation}
          isDisabled={scroll.scrollNextDisabled}
          scroll={() => scrollBy(scroll.scrollNext)}
        />
      </div>
      {panel?.title && (
        <TabPanel key={props.keepContent ? undefined : panel.key} barId={id}>
          {props.keepContent ? <OpenedTabs tabs={tabs} selectedKey={panel.key} /> : panel.content}
        </TabPanel>
      )}
    </div>
  );
};
Tabs.displayName = "Tabs";
