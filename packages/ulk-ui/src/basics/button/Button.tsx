import type { ReactNode, Ref } from "react";
import type { PressEvent } from "react-aria-components";
import { slot } from "../../frame/slot.tsx";
import type { ButtonColor, IconPosition, Size } from "../../frame/vocabulary.ts";

export interface FocusHandle {
  focus(): void;
}

export interface ButtonProps {
  /** Read out, not drawn, when the button shows only its icon. */
  label?: string;
  iconOnly?: boolean;
  /** Drawn after the label. */
  children?: ReactNode;
  iconName?: string;
  iconPosition?: IconPosition;
  /** Primary for the one action of a page; secondary unless given. */
  color?: ButtonColor;
  /** Medium unless given. */
  size?: Size;
  /** Shows that its action runs. Presses do nothing meanwhile. */
  loading?: boolean;
  loadingIconName?: string;
  disabled?: boolean;
  type?: "button" | "submit";
  /** What lies around the button learns of the press only if the event is told to go on. */
  onClick?: (event: PressEvent) => unknown;
  /** Id of the element that says more. */
  ariaDescribedBy?: string;
  /** Id of the form that is submitted, for a button outside of it. */
  formId?: string;
  className?: string;
  /** Leaves the button out of the tab order, where keys do the same. */
  tabIndex?: -1;
  ref?: Ref<FocusHandle>;
}

/** Every button of the library: drawn by the app's own, when it has one. */
export const Button = slot<ButtonProps>("Button");
