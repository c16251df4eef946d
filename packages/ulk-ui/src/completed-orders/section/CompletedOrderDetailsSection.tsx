/*
 * Puts a heading above its children in a section element, so that the parts of a card look alike.
 * It decides nothing about its content: callers leave the section out when they have nothing to
 * list, as the heading is drawn even without children.
 */
import type { ReactNode } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { Heading } from "../../basics/heading/Heading.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { HeadingLevel } from "../../frame/vocabulary.ts";
import "./CompletedOrderDetailsSection.css";

interface CompletedOrderDetailsSectionProps {
  heading: DisplayTextLabel;
  /**
   * Chosen by the caller, since the right level depends on the headings around it.
   */
  headingLevel: HeadingLevel;
  className?: string;
  children?: ReactNode;
}

const css = cssBlock("wx-completed-order-details-section");

/** A part of a card, such as its tickets. */
export const CompletedOrderDetailsSection = (props: CompletedOrderDetailsSectionProps) => (
  <section className={css.block({}, props.className)}>
    <Heading level={props.headingLevel} className={css.element("heading")}>
      <DisplayText label={props.heading} />
    </Heading>
    {props.children}
  </section>
);
CompletedOrderDetailsSection.displayName = "CompletedOrderDetailsSection";
