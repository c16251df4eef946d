import { useEffect, useEffectEvent, useId } from "react";
import { TabList, TabPanel, Tabs as TabsPrimitive } from "react-aria-components";
import { cssBlock } from "../../frame/cssBlock.ts";
import { Tab } from "./Tab.tsx";
import { TabDisplayType } from "./TabItem.ts";
import type { TabItem, TabKey, TabOrientation } from "./TabItem.ts";
import { TabsScrollButton } from "./TabsScrollButton.tsx";
import { useTabScroll } from "./useTabScroll.ts";
import "./Tabs.css";

interface TabsProps {
  tabs: readonly TabItem[];
  selectedTab: TabKey;
  onTabSelected: (key: TabKey) => void;
  /** By default horizontal. */
  orientation?: TabOrientation;
  displayType?: TabDisplayType;
  centered?: boolean;
  /** Also when the app selects it. */
  scrollSelectedTabIntoView?: boolean;
  /** For screen readers, such as "Day". */
  ariaLabel?: string;
  className?: string;
}

const css = cssBlock("wx-tabs");
const panelCss = cssBlock("wx-tab-panel");

/** Arrow keys move between the tabs, Enter and Space select. */
export const Tabs = (props: TabsProps) => {
  const { tabs, selectedTab, onTabSelected, orientation = "horizontal", displayType } = props;
  const scroll = useTabScroll(orientation);
  const layoutId = useId();
  const indexOf = (key: TabKey) => tabs.findIndex((tab) => String(tab.key) === String(key));

  const showSelectedTab = useEffectEvent(() => {
    if (props.scrollSelectedTabIntoView) scroll.scrollToTab(indexOf(selectedTab));
  });
  useEffect(() => showSelectedTab(), [selectedTab, scroll.slideCount]);

  const select = (key: TabKey) =>
    onTabSelected(typeof selectedTab === "number" ? Number(key) : String(key));
  /** Only for keys: a click would miss a tab that scrolls away. */
  const showFocusedTab = () => {
    const key = document.activeElement?.getAttribute("data-key");
    if (key) scroll.scrollToTab(indexOf(key));
  };

  const scrollBy = (scrollOneStep: () => void) => {
    scrollOneStep();
    return tabs[scroll.findFirstVisibleTab() ?? -1]?.key;
  };

  const modifiers = { isSingleSlide: scroll.slideCount === 1, [orientation]: true };
  const panel = tabs[indexOf(selectedTab)];
  return (
    <TabsPrimitive
      className={css.block(modifiers, props.className)}
      orientation={orientation}
      keyboardActivation="manual"
      selectedKey={String(selectedTab)}
      onSelectionChange={select}
    >
      <div className={css.element("carousel-container")}>
        <TabsScrollButton
          direction="back"
          orientation={orientation}
          isDisabled={scroll.scrollPreviousDisabled}
          scroll={() => scrollBy(scroll.scrollPrevious)}
        />
        <div
          ref={scroll.viewport}
          className={css.element("carousel-viewport", {
            showBottomBorder: displayType === TabDisplayType.Primary,
          })}
          onKeyUp={showFocusedTab}
        >
          <TabList
            aria-label={props.ariaLabel}
            className={css.element("tab-list", {
              centered: props.centered,
              type: displayType,
              [orientation]: true,
            })}
          >
            {tabs.map(({ key, title }) => (
              <Tab
                key={key}
                itemKey={key}
                title={title}
                layoutId={layoutId}
                displayType={displayType}
                orientation={orientation}
                isSelected={String(key) === String(selectedTab)}
              />
            ))}
          </TabList>
        </div>
        <TabsScrollButton
          direction="next"
          orientation={orientation}
          isDisabled={scroll.scrollNextDisabled}
          scroll={() => scrollBy(scroll.scrollNext)}
        />
      </div>
      {panel?.title && (
        <TabPanel key={panel.key} id={String(panel.key)} className={panelCss.block()}>
          {panel.content}
        </TabPanel>
      )}
    </TabsPrimitive>
  );
};
Tabs.displayName = "Tabs";
