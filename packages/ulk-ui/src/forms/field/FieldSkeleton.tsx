import { cssBlock } from "../../frame/cssBlock.ts";
import "../input/Input.css";
import "./Field.css";
import "./FieldSkeleton.css";

interface FieldSkeletonProps {
  showLabel?: boolean;
  className?: string;
}

const css = cssBlock("wx-field");
const inputCss = cssBlock("wx-input");
const labelCss = cssBlock("wx-label");
const skeleton = { skeleton: true };

const LabelSkeleton = () => <div className={labelCss.block(skeleton, "wx-skeleton")} />;
LabelSkeleton.displayName = "LabelSkeleton";

/** For a field whose value is being loaded. */
export const FieldSkeleton = ({ showLabel, className }: FieldSkeletonProps) => (
  <div className={css.block(skeleton, className)}>
    {showLabel && <LabelSkeleton />}
    <div className={inputCss.block(skeleton, "wx-skeleton")} />
  </div>
);
FieldSkeleton.displayName = "FieldSkeleton";
