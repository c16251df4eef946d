/*
 * Draws one tab of a bar and reports focus and selection to its owner, without any state of its
 * own. Pointer and keyboard both end in the same click handler, which a selected tab doesn't have.
 */
import type { KeyboardEvent, ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { TabDisplayType } from "./TabItem.ts";
import type { TabOrientation } from "./TabItem.ts";
import { getPanelId, getTabId } from "./TabPanel.tsx";

interface TabProps {
  /** Shared by the tabs of one bar. */
  barId: string;
  title: ReactNode;
  displayType?: TabDisplayType;
  orientation: TabOrientation;
  isSelected: boolean;
  /**
   * Decides between tabIndex 0 and -1. With -1 the tab can still get the focus from a script or a
   * click.
   */
  isReachedByTabKey: boolean;
  onFocused: () => void;
  onSelected: () => void;
}

const css = cssBlock("wx-tab");

/**
 * A div has no click of its own for Enter or the space bar, unlike a button.
 */
const clickWithKeys = (event: KeyboardEvent<HTMLElement>) => {
  if (event.key !== "Enter" && event.key !== " ") return;
  // Otherwise the space bar would also scroll the page.
  event.preventDefault();
  event.currentTarget.click();
};

export const Tab = (props: TabProps) => {
  const { barId, title, displayType, orientation, isSelected } = props;
  const modifiers = { selected: isSelected, type: displayType, [orientation]: true };
  const hasIndicator = isSelected && displayType === TabDisplayType.Primary;
  // Only the selected tab gets an id and names the panel, as a bar has one of each. A title that
  // isn't a text is drawn as it is, without an indicator.
  return (
    <div
      role="tab"
      id={isSelected ? getTabId(barId) : undefined}
      aria-selected={isSelected}
      aria-controls={isSelected ? getPanelId(barId) : undefined}
      tabIndex={props.isReachedByTabKey ? 0 : -1}
      className={css.block(modifiers)}
      onFocus={props.onFocused}
      onClick={isSelected ? undefined : props.onSelected}
      onKeyDown={clickWithKeys}
    >
      {typeof title === "string" ? (
        <>
          <span className={css.element("button")}>{title}</span>
          {hasIndicator && <span className={css.element("indicator")} />}
        </>
      ) : (
        title
      )}
    </div>
  );
};
Tab.displayName = "Tab";
