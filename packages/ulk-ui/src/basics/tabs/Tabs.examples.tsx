/*
 * Examples of Tabs in several looks, each with its own selected day. One component holds that
 * state and passes the look on unchanged.
 */
import { useState } from "react";
import { Tabs } from "./Tabs.tsx";
import { TabDisplayType } from "./TabItem.ts";
import type { TabKey, TabOrientation } from "./TabItem.ts";

const days = ["Today", "Tomorrow", "Friday", "Saturday", "Sunday", "Monday", "Tuesday"];

interface DaysProps {
  displayType: TabDisplayType;
  count: number;
  orientation?: TabOrientation;
  centered?: boolean;
}

const Days = ({ count, ...look }: DaysProps) => {
  // Keys are positions in the list, so 1 is "Tomorrow". An example therefore needs at least two
  // days.
  const [day, setDay] = useState<TabKey>(1);
  // A count above seven would still give seven tabs, as slice stops at the end.
  const tabs = days
    .slice(0, count)
    .map((title, key) => ({ key, title, content: `Films ${title}` }));
  return (
    <Tabs
      tabs={tabs}
      selectedTab={day}
      onTabSelected={setDay}
      ariaLabel="Day"
      scrollSelectedTabIntoView
      {...look}
    />
  );
};

export const tabsExamples = {
  "More days than fit": <Days displayType={TabDisplayType.Primary} count={7} />,
  "Secondary, centered": <Days displayType={TabDisplayType.Secondary} count={3} centered />,
  Vertical: <Days displayType={TabDisplayType.Primary} count={3} orientation="vertical" />,
  "A choice of two": <Days displayType={TabDisplayType.Tertiary} count={2} />,
};
