/*
 * Draws one part of a configurable text. A string is first turned into a record, so that one path
 * serves both forms. The address is then checked, and what remains decides between a link, plain
 * text and text with an icon. Links can call a handler of their own, an action found by name, or
 * both.
 */
import type { InternalAction } from "ulk-domain/notifications";
import type { DisplayTextPart as PartRecord } from "ulk-domain/notifications";
import { getLinkAddress } from "ulk-domain/records";
import type { MouseEvent } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { Icon } from "../icon/Icon.tsx";
import { Link, LinkTarget } from "../link/Link.tsx";
import type { TextOrPart } from "./splitIntoParagraphs.ts";
import "./DisplayTextPart.css";

interface DisplayTextPartProps<Part> {
  part: Part;
  /** The actions that a part can name as its `internalAction`. */
  internalActions?: readonly InternalAction[];
}

const css = cssBlock("wx-display-text-part");
const linkCss = cssBlock("wx-display-text-link");

/**
 * Throws if no action has this name, also when the list is left out, so a misspelt name shows up
 * at the click and not while drawing.
 */
const runInternalAction = (name: string, actions: readonly InternalAction[] = []) => {
  const internalAction = actions.find((one) => one.name === name);
  if (!internalAction) throw new Error(`Cannot find internalAction: ${name}.`);
  internalAction.action();
};

const DisplayTextLink = ({ part, internalActions }: DisplayTextPartProps<PartRecord>) => {
  const { text, iconName, className, href, onClick, openInNewTab, internalAction, ariaLabel } =
    part;
  // The named action runs before `onClick`. If it throws, `onClick` is not called.
  const run = (event: MouseEvent) => {
    if (internalAction) runInternalAction(internalAction, internalActions);
    onClick?.(event);
  };
  // The handler is left out when there is nothing to run, so a part with just an address is a
  // plain link.
  return (
    <Link
      className={linkCss.block({ hasIcon: Boolean(iconName) }, className)}
      href={href}
      target={openInNewTab ? LinkTarget.Blank : undefined}
      ariaLabel={ariaLabel}
      onClick={onClick || internalAction ? run : undefined}
    >
      {text}
      {iconName && <Icon name={iconName} className={linkCss.element("icon")} />}
    </Link>
  );
};
DisplayTextLink.displayName = "DisplayTextLink";

/** A part of a text: plain, with an icon, or a link. */
export const DisplayTextPart = ({ part, internalActions }: DisplayTextPartProps<TextOrPart>) => {
  const partRecord: PartRecord = typeof part === "string" ? { text: part } : part;
  const { text, iconName, className, href, onClick, internalAction } = partRecord;
  // Is falsy for a missing or ignored address, and then doesn't make the part a link by itself.
  const address = href && getLinkAddress(href);
  // The checked address replaces the original `href` even when it is undefined. Passing
  // `partRecord` on unchanged would bring an ignored address back into the link.
  if (address || onClick || internalAction)
    return (
      <DisplayTextLink part={{ ...partRecord, href: address }} internalActions={internalActions} />
    );
  if (!iconName) return <span className={css.block({}, className)}>{text}</span>;
  return (
    <span className={css.block({}, className)}>
      <span className={css.element("text")}>{text}</span>
      <Icon name={iconName} className={css.element("icon")} />
    </span>
  );
};
DisplayTextPart.displayName = "DisplayTextPart";
