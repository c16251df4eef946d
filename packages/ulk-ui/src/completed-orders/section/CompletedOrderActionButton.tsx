/*
 * Gives the actions on an order one look by passing label, icon and click handler on to a Button
 * of fixed colour.
 */
import { Button } from "../../basics/button/Button.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";

interface CompletedOrderActionButtonProps {
  label: string;
  iconName: string;
  onClick: () => unknown;
  /**
   * Joins the block's own class rather than replacing it, unlike the other props, which reach the
   * Button unchanged.
   */
  className?: string;
}

const css = cssBlock("wx-completed-order-action-button");

/** Something that the guest can do with the whole order. */
export const CompletedOrderActionButton = ({
  className,
  ...button
}: CompletedOrderActionButtonProps) => (
  <Button {...button} className={css.block({}, className)} color={ButtonColor.Tertiary} />
);
CompletedOrderActionButton.displayName = "CompletedOrderActionButton";
