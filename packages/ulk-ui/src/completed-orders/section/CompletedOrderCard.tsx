/*
 * Wraps its children in a styled box.
 */
import type { ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import "./CompletedOrderCard.css";

interface CompletedOrderCardProps {
  /**
   * Changes only the class; buttons inside still work unless they are disabled themselves.
   */
  isDisabled?: boolean;
  className?: string;
  children?: ReactNode;
}

const css = cssBlock("wx-completed-order-card");

export const CompletedOrderCard = (props: CompletedOrderCardProps) => (
  <div className={css.block({ disabled: props.isDisabled }, props.className)}>{props.children}</div>
);
CompletedOrderCard.displayName = "CompletedOrderCard";
