/*
 * Frames a part of the ticket, with an optional heading and an optional line that identifies the
 * order, both above the children. The props' type makes sure that whatever is switched on also has
 * the data it needs.
 */
import type { ReactNode } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import type { Order } from "ulk-domain/sales-api/contract";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { Heading } from "../../basics/heading/Heading.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { HeadingLevel } from "../../frame/vocabulary.ts";
import { CompletedOrderIdentifier } from "./CompletedOrderIdentifier.tsx";
import "./CompletedOrderSection.css";

/**
 * A heading can't be passed without its level, and showIdentifier demands an order unless it is
 * false or absent.
 */
type CompletedOrderSectionProps = { className?: string; children?: ReactNode } & (
  | { heading?: undefined; headingLevel?: undefined }
  | { heading: DisplayTextLabel; headingLevel: HeadingLevel }
) &
  ({ showIdentifier?: false; order?: Order } | { showIdentifier: boolean; order: Order });

const css = cssBlock("wx-completed-order-section");

/** A part of the ticket below the barcode. */
export const CompletedOrderSection = (props: CompletedOrderSectionProps) => {
  // Taken apart in one const statement, which lets the checks below narrow the partners too: a set
  // heading proves headingLevel, and a true showIdentifier proves order.
  const { heading, headingLevel, showIdentifier, order, className, children } = props;
  return (
    <section className={css.block({}, className)}>
      {heading && (
        <Heading
          level={headingLevel}
          className={css.element("heading", { withIdentifier: showIdentifier })}
        >
          <DisplayText label={heading} />
        </Heading>
      )}
      {showIdentifier && (
        <div className={css.element("identifier")}>
          <CompletedOrderIdentifier order={order} />
        </div>
      )}
      {children}
    </section>
  );
};
CompletedOrderSection.displayName = "CompletedOrderSection";
