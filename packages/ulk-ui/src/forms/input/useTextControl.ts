/*
 * Turns the props of an input into attributes for the HTML element and modifiers for its wrapper.
 * Focus and composition are kept as state here, the text is not: it comes in as value and leaves
 * through the change handlers.
 */
import { useMaskito } from "@maskito/react";
import { useCallback, useImperativeHandle, useMemo, useRef, useState } from "react";
import type { FocusEvent, RefCallback } from "react";
import { displayTextToString } from "ulk-domain/notifications";
import { useConfig } from "../../frame/useUlkContext.ts";
import type { InputProps } from "./InputProps.ts";
import { showOpenPositions } from "./showOpenPositions.ts";

/**
 * The behaviour of an input: value, placeholder, focus and mask. Also used by the app's own input.
 */
export const useTextControl = (props: InputProps, inputRef?: RefCallback<HTMLInputElement>) => {
  const { value, label, children, mask, onFocus, onBlur, onChange, onChangeValue } = props;
  const { enableFloatingInputLabels } = useConfig().form;
  const [isFocused, setIsFocused] = useState(false);
  const [isComposing, setIsComposing] = useState(false);

  const element = useRef<HTMLInputElement>(null);
  // Must be remembered, as new options make the mask start again; callers should therefore pass a
  // stable mask. With two digits, a slash and two digits, complete turns "12" into "12/" and two
  // wide spaces.
  const masked = useMemo(() => mask && showOpenPositions(mask), [mask]);
  // Hooks can't be skipped, so an input without a mask passes null.
  const maskRef = useMaskito({ options: masked?.options ?? null });
  // One element has to reach three places: the handle, the mask and the app's own ref. React calls
  // this with null when the input goes.
  const ref = useCallback(
    (input: HTMLInputElement | null) => {
      element.current = input;
      maskRef(input);
      inputRef?.(input);
    },
    [maskRef, inputRef],
  );
  // Needs no dependencies, because the element is looked up only when a method is called.
  useImperativeHandle(
    props.ref,
    () => ({ focus: () => element.current?.focus(), blur: () => element.current?.blur() }),
    [],
  );

  // Until the input has the focus, a floating label covers the placeholder.
  const hasRoomForPlaceholder = !enableFloatingInputLabels || isFocused || !children;
  // The number 0 counts as a value; only undefined and the empty string don't.
  return {
    modifiers: { hasValue: value !== undefined && value !== "", focused: isFocused },
    attributes: {
      ...props.ariaAttributes,
      ref,
      id: props.id,
      name: props.name,
      // Changing the text while an input method is composing would enter it twice.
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
      // Not `onChange`, which misses corrections by a mask.
      onInput: (event: React.InputEvent<HTMLInputElement>) => {
        // Set from each input event; while it is true, a masked value is shown without being
        // completed.
        setIsComposing(event.nativeEvent.isComposing);
        onChange?.(event as never);
        onChangeValue?.(event.currentTarget.value);
      },
      onKeyDown: props.onKeyDown,
      onWheel: props.onWheel,
    },
  };
};
