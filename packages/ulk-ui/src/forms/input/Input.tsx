import type { MaskitoOptions } from "@maskito/core";
import type { ChangeEvent, FocusEvent, KeyboardEvent, ReactNode, Ref, WheelEvent } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { slot } from "../../frame/slot.tsx";
import type { HelpTextStyle } from "../../frame/vocabulary.ts";
import type { AutoCompleteToken } from "./AutoCompleteToken.ts";
import type { InputMode, InputType } from "./InputType.ts";

export interface InputHandle {
  focus(): void;
  blur(): void;
}

type TextField = HTMLInputElement | HTMLTextAreaElement;

/** What every control for text takes, of one line or more. */
export interface TextControlProps<Element extends TextField> {
  id?: string;
  name?: string;
  value?: string | number;
  placeholder?: string;
  disabled?: boolean;
  style?: HelpTextStyle;
  className?: string;
  /** Names the control for assistive technology where no label is drawn. */
  label?: DisplayTextLabel;
  /** Of the text that describes the control. */
  helpTextId?: string;
  ariaAttributes?: Record<`aria-${string}`, boolean | string>;
  maxLength?: number;
  onChange?: (event: ChangeEvent<Element>) => void;
  onChangeValue?: (value: string) => void;
  onFocus?: (event: FocusEvent<Element>) => void;
  onBlur?: (event: FocusEvent<Element>) => void;
  onKeyDown?: (event: KeyboardEvent<Element>) => void;
  /** The drawn label. */
  children?: ReactNode;
}

export interface InputProps extends TextControlProps<HTMLInputElement> {
  /** Text unless given. */
  type?: InputType;
  /** Follows the type unless given. */
  inputMode?: InputMode;
  /** Keeps what is typed in a form, such as that of a date. Its open positions are wide blanks. */
  mask?: MaskitoOptions;
  autoCompleteType?: AutoCompleteToken;
  onWheel?: (event: WheelEvent<HTMLInputElement>) => void;
  /** Whether it shows that a slow check of its value runs. */
  enableValidatingIndicator?: boolean;
  isValidating?: boolean;
  validatingIconName?: string;
  ref?: Ref<InputHandle>;
}

/** Every text control of one line: drawn by the app's own, when it has one. */
export const Input = slot<InputProps>("Input");
