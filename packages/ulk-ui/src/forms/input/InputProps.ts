import type { MaskitoOptions } from "@maskito/core";
import type { ChangeEvent, FocusEvent, KeyboardEvent, ReactNode, Ref, WheelEvent } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import type { HelpTextStyle } from "../../frame/vocabulary.ts";
import type { AutoCompleteToken } from "./AutoCompleteToken.ts";
import type { InputMode, InputType } from "./InputType.ts";

export interface InputHandle {
  focus(): void;
  blur(): void;
}

type TextField = HTMLInputElement | HTMLTextAreaElement;

/** Props of all text controls, with one line or more. */
export interface TextControlProps<Element extends TextField> {
  id?: string;
  name?: string;
  value?: string | number;
  placeholder?: string;
  disabled?: boolean;
  style?: HelpTextStyle;
  className?: string;
  /** For screen readers if there is no visible label. */
  label?: DisplayTextLabel;
  helpTextId?: string;
  ariaAttributes?: Record<`aria-${string}`, boolean | string>;
  maxLength?: number;
  onChange?: (event: ChangeEvent<Element>) => void;
  onChangeValue?: (value: string) => void;
  onFocus?: (event: FocusEvent<Element>) => void;
  onBlur?: (event: FocusEvent<Element>) => void;
  onKeyDown?: (event: KeyboardEvent<Element>) => void;
  /** The visible label. */
  children?: ReactNode;
}

export interface InputProps extends TextControlProps<HTMLInputElement> {
  /** By default `Text`. */
  type?: InputType;
  /** By default derived from the type. */
  inputMode?: InputMode;
  /** Formats the input, such as a date. Missing digits are wide spaces in the value. */
  mask?: MaskitoOptions;
  autoCompleteType?: AutoCompleteToken;
  onWheel?: (event: WheelEvent<HTMLInputElement>) => void;
  /** Shows a loading icon during a slow validation. */
  enableValidatingIndicator?: boolean;
  isValidating?: boolean;
  validatingIconName?: string;
  ref?: Ref<InputHandle>;
}
