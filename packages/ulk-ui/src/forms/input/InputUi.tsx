/*
 * Draws the default input: a wrapper with the label, the HTML input and, during a slow validation,
 * a loading icon. Value, focus, mask and handlers come from useTextControl; what is decided here
 * is the type, the keyboard and whether the phone may correct the text.
 */
import type { RefCallback } from "react";
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { AutoCompleteToken } from "./AutoCompleteToken.ts";
import type { InputProps } from "./InputProps.ts";
import { inputModeForType, InputType } from "./InputType.ts";
import { useTextControl } from "./useTextControl.ts";
import "./Input.css";

/**
 * The wrapper carries the states for focus and value, the input itself the style of the help text.
 */
const wrapperCss = cssBlock("wx-input-wrapper");
const css = cssBlock("wx-input");

/** Phones would capitalise and "correct" user names, codes and visible passwords. */
const withoutCorrection = { autoCapitalize: "none", autoCorrect: "off", spellCheck: false };
/**
 * The type admits undefined so that a missing token can be looked up; it isn't in the list, so
 * correction stays on.
 */
const uncorrectedTokens: readonly (AutoCompleteToken | undefined)[] = [
  AutoCompleteToken.CurrentPassword,
  AutoCompleteToken.NewPassword,
  AutoCompleteToken.Username,
  AutoCompleteToken.Email,
  AutoCompleteToken.Off,
];

interface InputUiProps extends InputProps {
  /** The HTML input, for an app's own component that uses this one. Must be a stable function. */
  inputRef?: RefCallback<HTMLInputElement>;
}

/** The default input. */
export const InputUi = (props: InputUiProps) => {
  // The keyboard is derived from the type as passed, not from its default: "tel" gives "tel" and
  // "number" gives "numeric", but without a type the attribute is left out.
  const { type = InputType.Text, inputMode = inputModeForType(props.type), style } = props;
  const { assets } = useUlkContext();
  // A new inputRef in each rendering would make React detach and attach the input every time.
  const { modifiers, attributes } = useTextControl(props, props.inputRef);

  return (
    <span className={wrapperCss.block(modifiers)}>
      {props.children}
      <input
        {...attributes}
        {...(uncorrectedTokens.includes(props.autoCompleteType) && withoutCorrection)}
        type={type}
        inputMode={inputMode}
        autoComplete={props.autoCompleteType}
        className={css.block({ style }, props.className)}
      />
      {props.enableValidatingIndicator && props.isValidating && (
        <Icon
          name={props.validatingIconName ?? assets.loadingIconName}
          className={wrapperCss.element("validating-icon")}
        />
      )}
    </span>
  );
};
InputUi.displayName = "InputUi";
