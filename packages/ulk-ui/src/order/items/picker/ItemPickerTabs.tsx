import { useMemo, useState } from "react";
import type { ItemProfilePage } from "ulk-domain/order/items";
import { Heading } from "../../../basics/heading/Heading.tsx";
import type { TabKey } from "../../../basics/tabs/TabItem.ts";
import { Tabs } from "../../../basics/tabs/Tabs.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import { ItemPickerGrid } from "./ItemPickerGrid.tsx";
import "./ItemPickerTabs.css";

const css = cssBlock("wx-item-picker-tabs");

/** A menu with one page at a time. */
export const ItemPickerTabs = ({ pages }: { pages: readonly ItemProfilePage[] }) => {
  const i18n = useI18n();
  const { config, events } = useItemPicker();
  const { displayType, orientation = "horizontal", headingLevel, initialValue } = config.tabs;
  const isVertical = orientation === "vertical";

  const tabs = useMemo(
    () =>
      pages.map(({ number, title, buttons }) => {
        const grid = <ItemPickerGrid buttons={buttons} />;
        const text = i18n.translatable(title);
        const content = isVertical ? (
          <>
            <Heading level={headingLevel} className={css.element("header")}>
              {text}
            </Heading>
            {grid}
          </>
        ) : (
          grid
        );
        return { key: number, title: text, content };
      }),
    [pages, i18n, isVertical, headingLevel],
  );

  const [selectedKey, setSelectedKey] = useState<TabKey | undefined>(
    () => tabs.find(({ title }) => title === initialValue?.title)?.key,
  );
  // The pages may have changed.
  const selected = tabs.find(({ key }) => key === selectedKey) ?? tabs[0];
  if (!selected) return null;
  const select = (key: TabKey) => {
    setSelectedKey(key);
    events.onTabChange?.(Number(key));
  };
  return (
    <div className={css.block({ [orientation]: true })}>
      {isVertical && tabs.length === 1 ? (
        selected.content
      ) : (
        <Tabs
          tabs={tabs}
          selectedTab={selected.key}
          onTabSelected={select}
          displayType={displayType}
          orientation={orientation}
          scrollSelectedTabIntoView
        />
      )}
    </div>
  );
};
ItemPickerTabs.displayName = "ItemPickerTabs";
