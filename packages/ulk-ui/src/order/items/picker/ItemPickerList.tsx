import type { ItemProfilePage } from "ulk-domain/order/items";
import { Heading } from "../../../basics/heading/Heading.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { useItemPicker } from "../settings/ItemPickerContext.ts";
import { ItemPickerGrid } from "./ItemPickerGrid.tsx";
import "./ItemPickerList.css";

const css = cssBlock("wx-item-picker-list");

/** A menu with all pages below each other. */
export const ItemPickerList = ({ pages }: { pages: readonly ItemProfilePage[] }) => {
  const i18n = useI18n();
  const { titleHeadingLevel } = useItemPicker().config.list;
  return (
    <ul className={css.block()}>
      {pages.map(({ number, title, buttons }) => (
        <li key={number} className={css.element("item")}>
          <Heading level={titleHeadingLevel} className={css.element("heading")}>
            {i18n.translatable(title)}
          </Heading>
          <ItemPickerGrid buttons={buttons} />
        </li>
      ))}
    </ul>
  );
};
ItemPickerList.displayName = "ItemPickerList";
