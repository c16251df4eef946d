/*
 * Draws the panel of a tab bar and builds the ids that link it with the selected tab.
 */
import type { ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";

const css = cssBlock("wx-tab-panel");

/**
 * For the bar "days" these are "days-selected-tab" and "days-panel", so two bars need different
 * ids.
 */
export const getTabId = (barId: string) => `${barId}-selected-tab`;
export const getPanelId = (barId: string) => `${barId}-panel`;

/** What belongs to the selected tab. */
export const TabPanel = ({ barId, children }: { barId: string; children?: ReactNode }) => (
  <div
    role="tabpanel"
    id={getPanelId(barId)}
    aria-labelledby={getTabId(barId)}
    className={css.block()}
  >
    {children}
  </div>
);
TabPanel.displayName = "TabPanel";
