import type { DisplayTextLabel } from "ulk-domain/notifications";
import { appendLabelPart } from "../../basics/display-text/appendLabelPart.ts";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useDisplayText } from "../../frame/useUlkContext.ts";
import { LabelType } from "../../frame/vocabulary.ts";
import type { HelpTextStyle } from "../../frame/vocabulary.ts";
import "./Label.css";

interface LabelProps {
  text?: DisplayTextLabel;
  /** Adds the "(optional)" suffix. */
  optional?: boolean;
  style?: HelpTextStyle;
  className?: string;
  /** By default `Label`; `Legend` is for groups of controls. */
  type?: LabelType;
  /** The id of the control. */
  elementId?: string;
}

const css = cssBlock("wx-label");

/** The "(optional)" suffix. Adds the leading space that chains usually leave out. */
export const useOptionalSuffix = () => ({
  text: ` ${useDisplayText().form.fieldOptionalSuffix.trimStart()}`,
  className: css.element("optional-suffix"),
});

export const Label = ({ text, optional, style, className, type, elementId }: LabelProps) => {
  const suffix = useOptionalSuffix();
  const words = (
    <DisplayText
      label={optional ? appendLabelPart(text, suffix) : text}
      className={css.element("text")}
    />
  );
  const classNames = css.block({ style }, className);
  if (type === LabelType.Legend) return <legend className={classNames}>{words}</legend>;
  return (
    <label className={classNames} htmlFor={elementId}>
      {words}
    </label>
  );
};
Label.displayName = "Label";
