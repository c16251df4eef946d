/*
 * Groups several controls in a native `fieldset`, with legends above them and a help text below.
 * The id from `useOwnId` gives both the group's `aria-describedby` and the id of the help text, so
 * the two match. Style, name and ARIA state reach the direct children by cloning.
 */
import { Children, cloneElement, isValidElement } from "react";
import type { ReactNode } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import { HelpTextStyle, LabelType } from "../../frame/vocabulary.ts";
import { HelpText, helpTextIdOf } from "./HelpText.tsx";
import { Label } from "./Label.tsx";
import { useOwnId } from "./useOwnId.ts";
import "./Field.css";

interface FieldsetProps {
  id?: string;
  name?: string;
  label?: DisplayTextLabel;
  /** Smaller, below the label. */
  subText?: DisplayTextLabel;
  helpText?: DisplayTextLabel;
  style?: HelpTextStyle;
  className?: string;
  required?: boolean;
  hideOptionalSuffixLabel?: boolean;
  /** By default true if there is a label. */
  showLabel?: boolean;
  children?: ReactNode;
}

const css = cssBlock("wx-fieldset");

/** Several controls with one label and one help text. */
export const Fieldset = (props: FieldsetProps) => {
  const { name, label, subText, helpText, style, required, showLabel = Boolean(label) } = props;
  const id = useOwnId(props.id);
  const hasError = style === HelpTextStyle.Error;
  // `required` has three states: undefined gives `aria-required` false but no "(optional)" suffix,
  // which takes an explicit false.
  const ariaAttributes = { "aria-required": required === true, "aria-invalid": hasError };
  // Cloning replaces a child's own props of these names, even by undefined: without a `name` here,
  // a child loses its own. Text children stay as they are, and elements nested deeper get nothing.
  const control = { style, name, ariaAttributes };
  return (
    <fieldset
      id={id}
      className={css.block({}, props.className)}
      aria-describedby={helpText ? helpTextIdOf(id) : undefined}
    >
      {showLabel && (
        <Label
          type={LabelType.Legend}
          text={label}
          style={style}
          optional={required === false && !props.hideOptionalSuffixLabel}
        />
      )}
      {showLabel && subText && (
        <Label type={LabelType.Legend} text={subText} className={css.element("subtext")} />
      )}
      {Children.map(props.children, (child) =>
        isValidElement(child) ? cloneElement(child, control) : child,
      )}
      <HelpText id={helpTextIdOf(id)} text={helpText} style={style} />
    </fieldset>
  );
};
Fieldset.displayName = "Fieldset";
