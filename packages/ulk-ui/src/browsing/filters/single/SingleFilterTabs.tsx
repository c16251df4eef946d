/*
 * Shows the options as tabs, with the option's text value as the key of its tab, so that a
 * selected key can be turned back into an option by `useTextOptions`.
 */
import { TabDisplayType } from "../../../basics/tabs/TabItem.ts";
import { Tabs } from "../../../basics/tabs/Tabs.tsx";
import type { SingleFilterDisplayMode, SingleFilterOptionsProps } from "./SingleFilter.defaults.ts";
import { useTextOptions } from "./useTextOptions.ts";

/**
 * Modes without an entry, which are `PrimaryTab` and `Auto`, fall back to primary tabs.
 */
const displayTypes: Partial<Record<SingleFilterDisplayMode, TabDisplayType>> = {
  SecondaryTab: TabDisplayType.Secondary,
  TertiaryTab: TabDisplayType.Tertiary,
};

export const SingleFilterTabs = (props: SingleFilterOptionsProps) => {
  const { options, selected, choose } = useTextOptions(props);
  // Can happen on the first render, before the effect in `useSectionOptions` has selected an
  // option.
  if (selected === undefined) return null;
  return (
    <Tabs
      displayType={displayTypes[props.config.displayMode] ?? TabDisplayType.Primary}
      ariaLabel={props.displayText.modalLabel}
      tabs={options.map(({ value, text }) => ({ key: value, title: text }))}
      selectedTab={selected}
      onTabSelected={(key) => choose(String(key))}
      scrollSelectedTabIntoView
    />
  );
};
SingleFilterTabs.displayName = "SingleFilterTabs";
