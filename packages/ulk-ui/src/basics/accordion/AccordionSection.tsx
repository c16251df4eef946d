import { motion as m } from "motion/react-sync";
import { use, useEffect, useEffectEvent, useId, useState } from "react";
import type { ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAnimationConfig } from "../../frame/useUlkContext.ts";
import { Heading } from "../heading/Heading.tsx";
import { AccordionContext } from "./AccordionContext.ts";
import { ExpandContentIndicator } from "./ExpandContentIndicator.tsx";

interface AccordionSectionProps {
  /** Unique within the accordion. */
  id: string;
  title?: ReactNode;
  subtitle?: ReactNode;
  /** Opens the section, at first or later. The guest can close it again. */
  expandedByDefault?: boolean;
  /** Shown in the header, also while the section is closed. */
  error?: ReactNode;
  className?: string;
  /** Draws the content when the section is first opened: it may load pictures and pages. */
  drawWhenOpened?: boolean;
  children?: ReactNode;
}

const css = cssBlock("wx-accordion-section");

const content = {
  expanded: { display: "block", opacity: 1, height: "auto" },
  // Hidden from the keyboard and screen readers once it is closed.
  collapsed: { opacity: 0, height: 0, transitionEnd: { display: "none" } },
};

export const AccordionSection = (props: AccordionSectionProps) => {
  const { id, title, subtitle, expandedByDefault = false, error, className } = props;
  const { drawWhenOpened = false, children } = props;
  const { headingLevel, expandIconName, expandedIds, setExpanded } = use(AccordionContext);
  const { enableAnimations } = useAnimationConfig();
  const isExpanded = expandedIds.has(id);
  const [wasExpanded, setWasExpanded] = useState(isExpanded);
  if (isExpanded && !wasExpanded) setWasExpanded(true);
  const panelId = useId();

  const expand = useEffectEvent(() => setExpanded(id, true));
  useEffect(() => {
    if (expandedByDefault) expand();
  }, [expandedByDefault]);

  return (
    <div className={css.block({ isExpanded }, className)}>
      {/* Not inside of the button, where screen readers find no headings. */}
      <Heading level={headingLevel} className={css.element("heading")}>
        <button
          type="button"
          className={css.element("header")}
          aria-expanded={isExpanded}
          aria-controls={panelId}
          onClick={() => setExpanded(id, !isExpanded)}
        >
          <span className={css.element("header-details")}>
            <span className={css.element("title")}>{title}</span>
            {subtitle && <span className={css.element("subtitle")}>{subtitle}</span>}
            {error}
          </span>
          <ExpandContentIndicator
            isExpanded={isExpanded}
            iconName={expandIconName}
            className={css.element("expand-indicator")}
          />
        </button>
      </Heading>
      <div id={panelId} className={css.element("disclosure-panel")}>
        <m.div
          className={css.element("content")}
          initial={expandedByDefault ? "expanded" : "collapsed"}
          animate={isExpanded ? "expanded" : "collapsed"}
          variants={content}
          transition={{ duration: enableAnimations ? 0.3 : 0, ease: "easeInOut" }}
        >
          {(wasExpanded || !drawWhenOpened) && children}
        </m.div>
      </div>
    </div>
  );
};
AccordionSection.displayName = "AccordionSection";
