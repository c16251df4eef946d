import type { ReactNode, Ref } from "react";
import type { PressEvent } from "react-aria-components";
import { slot } from "../../frame/slot.tsx";
import type { ButtonColor, IconPosition, Size } from "../../frame/vocabulary.ts";

export interface FocusHandle {
  focus(): void;
}

export interface ButtonProps {
  /** Only for screen readers if the button shows just its icon. */
  label?: string;
  iconOnly?: boolean;
  /** After the label. */
  children?: ReactNode;
  iconName?: string;
  iconPosition?: IconPosition;
  /** Primary for the main action of a page; by default secondary. */
  color?: ButtonColor;
  /** By default medium. */
  size?: Size;
  /** Shows a loading icon, and ignores clicks. */
  loading?: boolean;
  loadingIconName?: string;
  disabled?: boolean;
  type?: "button" | "submit";
  /** The event only bubbles if the handler calls `continuePropagation`. */
  onClick?: (event: PressEvent) => unknown;
  /** Id of the element that describes the button. */
  ariaDescribedBy?: string;
  /** Id of the form that is submitted, for a button outside of it. */
  formId?: string;
  className?: string;
  /** Leaves the button out of the tab order, where keys do the same. */
  tabIndex?: -1;
  ref?: Ref<FocusHandle>;
}

/** Renders the app's own button, or the default one. */
export const Button = slot<ButtonProps>("Button");
