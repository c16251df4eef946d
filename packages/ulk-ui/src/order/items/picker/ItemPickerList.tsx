import { useMemo } from "react";
import type { ItemProfilePage } from "ulk-domain/order/items";
import { Heading } from "../../../basics/heading/Heading.tsx";
import { useRowsInReach } from "../../../basics/row-list/useRowsInReach.ts";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import { ItemPickerGrid } from "./ItemPickerGrid.tsx";
import "../../../basics/row-list/RowList.css";
import "./ItemPickerList.css";

/** The others are drawn as the guest scrolls. */
const pagesOfScreen = 2;

const css = cssBlock("wx-item-picker-list");

/** A menu with all pages below each other. */
export const ItemPickerList = ({ pages }: { pages: readonly ItemProfilePage[] }) => {
  const i18n = useI18n();
  const { titleHeadingLevel } = useItemPicker().config.list;
  const items = useMemo(() => pages.map((page) => ({ ...page, id: String(page.number) })), [pages]);
  const { rows, endRef } = useRowsInReach(items, pagesOfScreen);
  return (
    <ul className={css.block()}>
      {rows.map(({ id, title, buttons }) => (
        <li key={id} className={css.element("item")}>
          <Heading level={titleHeadingLevel} className={css.element("heading")}>
            {i18n.translatable(title)}
          </Heading>
          <ItemPickerGrid buttons={buttons} />
        </li>
      ))}
      {rows.length < items.length && (
        <li ref={endRef} className="wx-row-list__end" aria-hidden="true" />
      )}
    </ul>
  );
};
ItemPickerList.displayName = "ItemPickerList";
