/*
 * Keeps the ids of the open sections and shares them through a context. Sections read their own
 * state there and call `setExpanded` to change it.
 */
import { useCallback, useMemo, useState } from "react";
import type { ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { HeadingLevel } from "../../frame/vocabulary.ts";
import { AccordionContext } from "./AccordionContext.ts";
import "./Accordion.css";

interface AccordionProps {
  /** For the section titles. */
  headingLevel: HeadingLevel;
  expandIconName?: string;
  className?: string;
  /** `AccordionSection`s, of which several can be open at once. */
  children?: ReactNode;
}

const css = cssBlock("wx-accordion");

export const Accordion = (props: AccordionProps) => {
  const { headingLevel, expandIconName, className, children } = props;
  const [expandedIds, setExpandedIds] = useState<ReadonlySet<string>>(new Set());
  const setExpanded = useCallback(
    (id: string, isExpanded: boolean) =>
      setExpandedIds((ids) => {
        // Starts from the latest ids, so sections that open in the same render do not overwrite
        // each other. The set is new because React would ignore a changed one.
        const others = [...ids].filter((other) => other !== id);
        return new Set(isExpanded ? [...others, id] : others);
      }),
    [],
  );
  // Keeps the same object between renders, so sections are not drawn again when nothing in it has
  // changed.
  const value = useMemo(
    () => ({ headingLevel, expandIconName, expandedIds, setExpanded }),
    [headingLevel, expandIconName, expandedIds, setExpanded],
  );
  return (
    <AccordionContext value={value}>
      <div className={css.block({}, className)}>{children}</div>
    </AccordionContext>
  );
};
Accordion.displayName = "Accordion";
