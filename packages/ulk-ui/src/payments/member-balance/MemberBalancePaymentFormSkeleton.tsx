/*
 * Draws grey-box placeholders for the icon, heading, text and apply button while the member
 * balance form loads. It reuses the block names and the stylesheet of the real form, so a renamed
 * block or element has to be changed here too. `aria-busy` marks the area as loading.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import "./MemberBalancePaymentForm.css";

const css = cssBlock("wx-member-balance-payment-form");
const headerCss = cssBlock("wx-member-balance-payment-form-header");
const bodyCss = cssBlock("wx-member-balance-payment-form-body");
const skeleton = { skeleton: true };

export const MemberBalancePaymentFormSkeleton = () => (
  <div className={css.block(skeleton)} aria-busy="true">
    <div className={css.element("icon-wrapper", skeleton, "wx-skeleton")} />
    <div className={headerCss.block()}>
      <div className={headerCss.element("heading", skeleton, "wx-skeleton")} />
      <div className={headerCss.element("content", skeleton, "wx-skeleton")} />
    </div>
    <div className={bodyCss.block()}>
      <div className={bodyCss.element("apply-payment-button", skeleton, "wx-skeleton")} />
    </div>
  </div>
);
MemberBalancePaymentFormSkeleton.displayName = "MemberBalancePaymentFormSkeleton";
