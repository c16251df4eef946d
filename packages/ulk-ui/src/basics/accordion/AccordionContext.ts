/*
 * Hands the open ids, their setter and the heading settings from an accordion to sections at any
 * depth inside it.
 */
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type { HeadingLevel } from "../../frame/vocabulary.ts";

interface AccordionContextValue {
  headingLevel: HeadingLevel;
  expandIconName?: string;
  expandedIds: ReadonlySet<string>;
  setExpanded: (id: string, isExpanded: boolean) => void;
}

export const AccordionContext = createComponentContext<AccordionContextValue>();
