import { Keyboard } from "@capacitor/keyboard";
import { useSyncExternalStore } from "react";
import { isNativePlatform } from "./platform.ts";

/** In pixels; 0 while it is hidden. */
let keyboardHeight = 0;
const listeners = new Set<() => void>();

const setHeight = (height: number) => {
  keyboardHeight = height;
  for (const notify of listeners) notify();
};

/** Watches the phone's keyboard for all pages. Returns a function that stops it. */
export const watchKeyboard = () => {
  if (!isNativePlatform()) return () => {};
  const handles = [
    Keyboard.addListener("keyboardWillShow", (event) => setHeight(event.keyboardHeight)),
    Keyboard.addListener("keyboardWillHide", () => setHeight(0)),
  ];
  // Removes only its own listeners.
  return () => {
    for (const handle of handles) void handle.then(({ remove }) => remove());
  };
};

/** Browsers handle the keyboard themselves. */
export const hideKeyboard = async () => {
  if (isNativePlatform()) await Keyboard.hide();
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const useKeyboardHeight = () => useSyncExternalStore(subscribe, () => keyboardHeight);
export const useIsKeyboardVisible = () => useKeyboardHeight() > 0;
