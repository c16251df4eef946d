/*
 * Draws empty boxes in the shape of the customer details, a header with a heading and a change
 * button above a line of text, without reading any props or data.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import "./CustomerDetails.css";

const css = cssBlock("wx-customer-details");
const skeleton = { skeleton: true };

export const CustomerDetailsSkeleton = () => (
  <div className={css.block(skeleton)}>
    <div className={css.element("header")}>
      <div className={css.element("heading", skeleton, "wx-skeleton")} />
      <div className={css.element("change-button", skeleton, "wx-skeleton")} />
    </div>
    <div className={css.element("text", skeleton, "wx-skeleton")} />
  </div>
);
CustomerDetailsSkeleton.displayName = "CustomerDetailsSkeleton";
