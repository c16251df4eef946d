/*
 * Draws one term of a description list with a `dd` for each description. The descriptions come
 * from a configurable text or from plain strings, and are first brought into one array so that the
 * rest needn't tell these apart.
 */
import type { ReactNode } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import { DisplayText } from "../display-text/DisplayText.tsx";
import { VisuallyHidden } from "../visually-hidden/VisuallyHidden.tsx";
import "./DescriptionList.css";

interface DescriptionListItemProps {
  title: ReactNode;
  /** Leaves the title to screen readers. */
  hideTitle?: boolean;
  /** Replaces `description`, unless it is undefined. */
  displayTextLabel?: DisplayTextLabel | null;
  description?: string | readonly string[];
  className?: string;
  /** After the descriptions. */
  children?: ReactNode;
}

const css = cssBlock("wx-description-list-item");

/** A term with its descriptions. Without any of them nothing is shown. */
export const DescriptionListItem = (props: DescriptionListItemProps) => {
  const { title, hideTitle, displayTextLabel, description, className, children } = props;
  // An undefined label falls back to `description`, where "C4" becomes ["C4"] and an empty string
  // becomes []. A label of null, "" or [] also gives [], even if there is a `description`. Any
  // other label is one entry, however many parts it has.
  const descriptions =
    displayTextLabel === undefined
      ? [description || []].flat()
      : [displayTextLabel || []].flat().length > 0
        ? [<DisplayText key="label" label={displayTextLabel ?? undefined} />]
        : [];
  // Children don't count here: an item that has nothing but children is not drawn.
  if (descriptions.length === 0) return null;
  return (
    <div className={css.block({}, className)}>
      {hideTitle ? (
        <VisuallyHidden as="dt">{title}</VisuallyHidden>
      ) : (
        <dt className={css.element("title")}>{title}</dt>
      )}
      {descriptions.map((content, index) => (
        <dd key={index} className={css.element("description")}>
          {content}
        </dd>
      ))}
      {children && <dd className={css.element("children")}>{children}</dd>}
    </div>
  );
};
DescriptionListItem.displayName = "DescriptionListItem";
