import type { ReactNode } from "react";

export const TabDisplayType = {
  Primary: "Primary",
  Secondary: "Secondary",
  Tertiary: "Tertiary",
} as const;
export type TabDisplayType = keyof typeof TabDisplayType;

export type TabOrientation = "horizontal" | "vertical";
export type TabKey = number | string;

export interface TabItem {
  key: TabKey;
  /** A text, or other content without the default style. */
  title: ReactNode;
  /** Shown while the tab is selected. */
  content?: ReactNode;
}
