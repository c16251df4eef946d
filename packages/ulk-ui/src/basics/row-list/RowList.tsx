import { AnimatePresence } from "motion/react";
import { motion as m } from "motion/react-sync";
import type { ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAnimationConfig } from "../../frame/useUlkContext.ts";
import { useRowsInReach } from "./useRowsInReach.ts";
import "./RowList.css";

interface RowListProps<Item> {
  /** With other rows it is drawn from its beginning again. */
  items: readonly Item[];
  className: string;
  itemClassName: string;
  /** How rows move. Without it they stand still. */
  spring?: { stiffness: number; damping: number };
  children: (item: Item) => ReactNode;
}

const css = cssBlock("wx-row-list");

/** A list of any length. The rows of a short one fade in and out and make room for each other. */
export const RowList = <Item extends { id: string }>(props: RowListProps<Item>) => {
  const { items, className, itemClassName, spring, children } = props;
  const { enableAnimations } = useAnimationConfig();
  const { rows, endRef, isLong } = useRowsInReach(items);

  if (!enableAnimations || !spring || isLong)
    return (
      <ul className={css.block({}, className)}>
        {rows.map((item) => (
          <li key={item.id} className={itemClassName}>
            {children(item)}
          </li>
        ))}
        {rows.length < items.length && (
          <li ref={endRef} className={css.element("end")} aria-hidden="true" />
        )}
      </ul>
    );
  return (
    <ul className={css.block({}, className)}>
      <AnimatePresence initial={false}>
        {items.map((item) => (
          <m.li
            key={item.id}
            className={itemClassName}
            layout
            initial={{ opacity: 0 }}
            animate={{ opacity: 1 }}
            exit={{ opacity: 0 }}
            transition={{ type: "spring", ...spring }}
          >
            {children(item)}
          </m.li>
        ))}
      </AnimatePresence>
    </ul>
  );
};
RowList.displayName = "RowList";
