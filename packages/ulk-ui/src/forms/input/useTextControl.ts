import { useMaskito } from "@maskito/react";
import { useCallback, useImperativeHandle, useMemo, useRef, useState } from "react";
import type { FocusEvent, RefCallback } from "react";
import { displayTextToString } from "ulk-domain/notifications";
import { useConfig } from "../../frame/useUlkContext.ts";
import type { InputProps } from "./Input.tsx";
import { showOpenPositions } from "./showOpenPositions.ts";

/**
 * What an input does, whatever it looks like: value, placeholder, focus and mask. The app's own input
 * is made of it too.
 */
export const useTextControl = (props: InputProps, inputRef?: RefCallback<HTMLInputElement>) => {
  const { value, label, children, mask, onFocus, onBlur, onChange, onChangeValue } = props;
  const { enableFloatingInputLabels } = useConfig().form;
  const [isFocused, setIsFocused] = useState(false);
  const [isComposing, setIsComposing] = useState(false);

  const element = useRef<HTMLInputElement>(null);
  const masked = useMemo(() => mask && showOpenPositions(mask), [mask]);
  const maskRef = useMaskito({ options: masked?.options ?? null });
  const ref = useCallback(
    (input: HTMLInputElement | null) => {
      element.current = input;
      maskRef(input);
      inputRef?.(input);
    },
    [maskRef, inputRef],
  );
  useImperativeHandle(
    props.ref,
    () => ({ focus: () => element.current?.focus(), blur: () => element.current?.blur() }),
    [],
  );

  // A floating label lies where the placeholder would be, until the input is used.
  const hasRoomForPlaceholder = !enableFloatingInputLabels || isFocused || !children;
  return {
    modifiers: { hasValue: value !== undefined && value !== "", focused: isFocused },
    attributes: {
      ...props.ariaAttributes,
      ref,
      id: props.id,
      name: props.name,
      // Text that changes while a keyboard composes would be typed twice.
      value: masked && !isComposing ? masked.complete(String(value ?? "")) : (value ?? ""),
      placeholder: (hasRoomForPlaceholder && props.placeholder) || undefined,
      disabled: props.disabled,
      maxLength: props.maxLength,
      "aria-describedby": props.helpTextId,
      "aria-label": label ? displayTextToString(label) : undefined,
      onFocus: (event: FocusEvent<HTMLInputElement>) => {
        setIsFocused(true);
        onFocus?.(event);
      },
      onBlur: (event: FocusEvent<HTMLInputElement>) => {
        setIsFocused(false);
        onBlur?.(event);
      },
      // Not `onChange`: it misses what a mask puts right.
      onInput: (event: React.InputEvent<HTMLInputElement>) => {
        setIsComposing(event.nativeEvent.isComposing);
        onChange?.(event as never);
        onChangeValue?.(event.currentTarget.value);
      },
      onKeyDown: props.onKeyDown,
      onWheel: props.onWheel,
    },
  };
};
