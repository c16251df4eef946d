/*
 * Wraps part of a page in a styled section, with a divider to put between two of them. Page also
 * uses the section as the frame for content whose code failed to load.
 */
import type { ReactNode, Ref } from "react";
import { cssBlock } from "ulk-ui/frame";
import "./PageSection.css";

interface PageSectionProps {
  alternativeBackground?: boolean;
  className?: string;
  /**
   * Taken as an ordinary prop, without forwardRef, and set on the section element.
   */
  ref?: Ref<HTMLElement>;
  children?: ReactNode;
}

const css = cssBlock("nm-page-section");

export const PageSection = (props: PageSectionProps) => {
  const { alternativeBackground, className, ref, children } = props;
  return (
    <section ref={ref} className={css.block({ alternativeBackground }, className)}>
      {children}
    </section>
  );
};
PageSection.displayName = "PageSection";

/** Between two sections. */
export const Divider = () => <hr className="nm-divider" />;
Divider.displayName = "Divider";
