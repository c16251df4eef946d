import { useState } from "react";
import type { InputProps } from "./InputProps.ts";

/** Phones add a space after a suggested word, and copied text often ends with one. */
const readText = (text: string) => text.trim();

/** Cards and vouchers show their numbers in groups. */
export const readCode = (text: string) => text.trim().replaceAll(/(\d)\s+(?=\d)/g, "$1");

export interface TypedTextProps {
  /** Returns what the text means. By default without the spaces around it. */
  read?: (text: string) => string;
}

/**
 * Reports what a text means, and shows it as it was typed: changing it would disturb the guest, and
 * phones' input methods.
 */
export const useTypedText = <Props extends InputProps>({
  read = readText,
  ...props
}: Props & TypedTextProps) => {
  const [typed, setTyped] = useState("");
  return {
    ...props,
    value: read(typed) === props.value ? typed : props.value,
    onChangeValue: (text: string) => {
      setTyped(text);
      props.onChangeValue?.(read(text));
    },
  };
};
