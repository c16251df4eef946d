/*
 * Connects form controls with their label, help text and character count. The controls are passed
 * as children and cloned with the props that tie them together, so a control has to accept and
 * apply these itself. The visible label isn't drawn here but given to the control as its children,
 * which lets the control decide where it goes. The help text follows below.
 */
import { Children, cloneElement, isValidElement } from "react";
import type { ReactElement, ReactNode } from "react";
import type { DisplayTextLabel, InternalAction } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useConfig } from "../../frame/useUlkContext.ts";
import { HelpTextStyle } from "../../frame/vocabulary.ts";
import type { InputProps } from "../input/InputProps.ts";
import { CharactersLeft } from "./CharactersLeft.tsx";
import { HelpText, helpTextIdOf } from "./HelpText.tsx";
import { Label } from "./Label.tsx";
import { useOwnId } from "./useOwnId.ts";
import "./Field.css";

export interface FieldProps {
  id?: string;
  name?: string;
  label?: DisplayTextLabel;
  /** By default true. A hidden label is still read by screen readers. */
  showLabel?: boolean;
  helpText?: DisplayTextLabel;
  style?: HelpTextStyle;
  className?: string;
  hideOptionalSuffixLabel?: boolean;
  internalActions?: readonly InternalAction[];
  /**
   * Only an explicit `false` marks the label as optional. Undefined adds no suffix, though
   * `aria-required` is false in both cases.
   */
  required?: boolean;
  /** One control or more. */
  children?: ReactNode;
}

const css = cssBlock("wx-field");

/** A control with its label above and its help text below. */
export const Field = (props: FieldProps) => {
  const { name, label, helpText, style, required, internalActions } = props;
  // Shared by the label, the control and, through `helpTextIdOf`, the help text.
  const id = useOwnId(props.id);
  const { enableFloatingInputLabels } = useConfig().form;
  // Undefined counts as shown, but an empty label never does.
  const isLabelShown = props.showLabel !== false && Boolean(label);

  const visibleLabel = isLabelShown && (
    <Label
      text={label}
      elementId={id}
      style={style}
      optional={required === false && !props.hideOptionalSuffixLabel}
    />
  );
  // The cloned props replace the control's own, including its children. A label goes in by one of
  // two ways: as children if it is shown, otherwise as `label`, for the control to use as a hidden
  // name. Without a help text the control keeps its own `helpTextId`.
  const connect = (control: ReactElement<InputProps>) =>
    cloneElement(control, {
      id,
      name,
      style,
      // A form may show the help texts of all its fields in one place.
      helpTextId: helpText ? helpTextIdOf(id) : control.props.helpTextId,
      label: isLabelShown ? undefined : label,
      children: visibleLabel || undefined,
      ariaAttributes: {
        "aria-required": Boolean(required),
        "aria-invalid": style === HelpTextStyle.Error,
      },
    });

  // A label can float only if it is shown, so the setting alone isn't enough.
  const modifiers = { floatingLabel: enableFloatingInputLabels && isLabelShown };
  return (
    <div className={css.block(modifiers, props.className)}>
      {Children.map(props.children, (child) =>
        isValidElement<InputProps>(child) ? connect(child) : child,
      )}
      {Children.map(
        props.children,
        (child) =>
          isValidElement<InputProps>(child) &&
          child.props.maxLength && <CharactersLeft {...child.props} />,
      )}
      <HelpText
        id={helpTextIdOf(id)}
        text={helpText}
        style={style}
        internalActions={internalActions}
      />
    </div>
  );
};
Field.displayName = "Field";
