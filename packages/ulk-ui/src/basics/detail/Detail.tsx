/*
 * Shows a piece of content under an optional label, and a placeholder of the same structure for
 * the time before the content is there.
 */
import type { ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import "./Detail.css";

interface DetailProps {
  label?: ReactNode;
  /** Nothing is shown without it. */
  content?: ReactNode;
  className?: string;
}

const css = cssBlock("wx-detail");

/**
 * The number 0 counts as content and is shown, whereas "" and [] do not. An element counts as
 * content even if it renders nothing.
 */
const isEmpty = (content: ReactNode) =>
  content === undefined ||
  content === null ||
  ((typeof content === "string" || Array.isArray(content)) && content.length === 0);

/** A label with its content. */
export const Detail = ({ label, content, className }: DetailProps) =>
  isEmpty(content) ? null : (
    <div className={css.block({}, className)}>
      {label && <div className={css.element("label")}>{label}</div>}
      <div className={css.element("content")}>{content}</div>
    </div>
  );
Detail.displayName = "Detail";

/**
 * Uses the same block and elements as `Detail`, so changes to that structure belong here too.
 */
export const DetailSkeleton = ({ className }: { className?: string }) => (
  <div className={css.block({ skeleton: true }, className)}>
    <div className={css.element("label", { skeleton: true })} />
    <div className={css.element("content", { skeleton: true })} />
  </div>
);
DetailSkeleton.displayName = "DetailSkeleton";
