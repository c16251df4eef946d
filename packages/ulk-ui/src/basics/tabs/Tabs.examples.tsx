import { useState } from "react";
import { Tabs } from "./Tabs.tsx";
import { TabDisplayType } from "./TabItem.ts";
import type { TabKey } from "./TabItem.ts";

const days = ["Today", "Tomorrow", "Friday", "Saturday", "Sunday", "Monday", "Tuesday"];

const Days = ({ displayType, count }: { displayType: TabDisplayType; count: number }) => {
  const [day, setDay] = useState<TabKey>(1);
  const tabs = days
    .slice(0, count)
    .map((title, key) => ({ key, title, content: `Films ${title}` }));
  return (
    <Tabs
      tabs={tabs}
      selectedTab={day}
      onTabSelected={setDay}
      displayType={displayType}
      ariaLabel="Day"
    />
  );
};

export const tabsExamples = {
  "More days than fit": <Days displayType={TabDisplayType.Primary} count={7} />,
  "A choice of two": <Days displayType={TabDisplayType.Tertiary} count={2} />,
};
