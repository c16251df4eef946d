import type { ComponentProps } from "react";
import { Tabs } from "ulk-ui/basics";
import "./PageTabs.css";

type PageTabsProps = Pick<
  ComponentProps<typeof Tabs>,
  "ariaLabel" | "keepContent" | "onTabSelected" | "selectedTab" | "tabs"
>;

/** Tabs that part a page into its subjects. Their bar is as wide as the page. */
export const PageTabs = (props: PageTabsProps) => (
  <Tabs {...props} className="nm-page-tabs" displayType="Primary" scrollSelectedTabIntoView />
);
PageTabs.displayName = "PageTabs";
