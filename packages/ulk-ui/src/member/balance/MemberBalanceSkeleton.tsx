/*
 * Holds the place of the balance while the member loads, using the same block and stylesheet as
 * the real one.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import "./MemberBalance.css";

const css = cssBlock("wx-member-balance");
/**
 * One modifier for the block and its elements, so loading styles stay apart from the real ones.
 */
const skeleton = { skeleton: true };

export const MemberBalanceSkeleton = () => (
  <div className={css.block(skeleton)} aria-busy="true">
    <div className={css.element("primary-value", skeleton, "wx-skeleton")} />
    <div className={css.element("club-name", skeleton, "wx-skeleton")} />
    <div className={css.element("expiry-details", skeleton, "wx-skeleton")} />
  </div>
);
MemberBalanceSkeleton.displayName = "MemberBalanceSkeleton";
