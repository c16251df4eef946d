import { Activity, useState } from "react";
import type { TabItem, TabKey } from "./TabItem.ts";

interface OpenedTabsProps {
  tabs: readonly TabItem[];
  selectedKey: TabKey;
}

/** What belongs to the tabs that have been selected so far. Only the selected one shows. */
export const OpenedTabs = ({ tabs, selectedKey }: OpenedTabsProps) => {
  const [openedKeys, setOpenedKeys] = useState([selectedKey]);
  if (!openedKeys.includes(selectedKey)) setOpenedKeys([...openedKeys, selectedKey]);
  return tabs
    .filter(({ key }) => openedKeys.includes(key))
    .map(({ key, content }) => (
      <Activity key={key} mode={key === selectedKey ? "visible" : "hidden"}>
        {content}
      </Activity>
    ));
};
OpenedTabs.displayName = "OpenedTabs";
