/*
 * Draws a controlled text box with several lines inside a wrapper. The text comes in through
 * `value` and each edit goes out through the two change callbacks, so what is shown stays the same
 * until the parent passes a new value. The wrapper's class says whether there is a text, and the
 * box itself gets the style and the caller's class name.
 */
import type { Ref } from "react";
import { displayTextToString } from "ulk-domain/notifications";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { TextControlProps } from "../input/InputProps.ts";
import "../input/Input.css";

export interface TextAreaProps extends TextControlProps<HTMLTextAreaElement> {
  rows?: number;
  columns?: number;
  textAreaRef?: Ref<HTMLTextAreaElement>;
}

const wrapperCss = cssBlock("wx-text-area-wrapper");
const css = cssBlock("wx-text-area");

export const TextArea = (props: TextAreaProps) => {
  const { value, label, style, className, onChange, onChangeValue } = props;
  return (
    <div className={wrapperCss.block({ hasValue: Boolean(value) })}>
      {props.children}
      <textarea
        {...props.ariaAttributes}
        ref={props.textAreaRef}
        id={props.id}
        name={props.name}
        className={css.block({ style }, className)}
        rows={props.rows}
        cols={props.columns}
        maxLength={props.maxLength}
        value={value ?? ""}
        placeholder={props.placeholder || undefined}
        disabled={props.disabled}
        aria-describedby={props.helpTextId}
        aria-label={label ? displayTextToString(label) : undefined}
        onChange={(event) => {
          // The handler for the whole event runs first, then the one that gets only the text.
          onChange?.(event);
          onChangeValue?.(event.target.value);
        }}
        onKeyDown={props.onKeyDown}
        onFocus={props.onFocus}
        onBlur={props.onBlur}
      />
    </div>
  );
};
TextArea.displayName = "TextArea";
