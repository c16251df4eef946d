import { App } from "@capacitor/app";

export const exitApp = () => App.exitApp();

/**
 * Calls the listener when the app goes to the background or returns. Returns a function that
 * removes it.
 */
export const watchAppState = (onChange: (isActive: boolean) => void) => {
  const listener = App.addListener("appStateChange", ({ isActive }) => onChange(isActive));
  return () => void listener.then(({ remove }) => remove());
};
