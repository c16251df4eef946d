import type { KeyboardEvent, MouseEvent, ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import "./Link.css";

export const LinkTarget = {
  Self: "_self",
  Blank: "_blank",
  Parent: "_parent",
  Top: "_top",
} as const;
export type LinkTarget = (typeof LinkTarget)[keyof typeof LinkTarget];

export interface LinkProps {
  className?: string;
  children?: ReactNode;
  disabled?: boolean;
  target?: LinkTarget;
  ariaLabel?: string;
  /** Without it the link is a button. */
  href?: string;
  /** Replaces the navigation, except when the guest opens a new tab or window. */
  onClick?: (event: MouseEvent) => void;
}

const css = cssBlock("wx-link");

type MouseKeys = Pick<MouseEvent, "button" | "metaKey" | "altKey" | "ctrlKey" | "shiftKey">;

/** Others open a link in a new tab or window. */
export const isPlainClick = ({ button, metaKey, altKey, ctrlKey, shiftKey }: MouseKeys) =>
  button === 0 && !metaKey && !altKey && !ctrlKey && !shiftKey;

/** A link to an address, or a button that looks like one. */
export const Link = (props: LinkProps) => {
  const { className, children, disabled = false, target, ariaLabel, href, onClick } = props;

  const handleClick = (event: MouseEvent) => {
    const isLeftToBrowser = !onClick || (href && !isPlainClick(event));
    if (disabled || !isLeftToBrowser) event.preventDefault();
    if (!disabled && !isLeftToBrowser) onClick(event);
  };
  const pressOnSpace = (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== " " || !onClick) return;
    event.preventDefault();
    event.currentTarget.click();
  };
  const shared = {
    className: css.block({ disabled }, className),
    "aria-label": ariaLabel,
    onClick: handleClick,
  };

  if (!href)
    return (
      <button {...shared} type="button" disabled={disabled}>
        {children}
      </button>
    );
  return (
    <a
      {...shared}
      href={href}
      target={target}
      rel={target === LinkTarget.Blank ? "noopener noreferrer" : undefined}
      aria-disabled={disabled || undefined}
      onKeyDown={pressOnSpace}
    >
      {children}
    </a>
  );
};
Link.displayName = "Link";
