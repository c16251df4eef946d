import { App } from "@capacitor/app";

export const exitApp = () => App.exitApp();

/** Tells when the app goes out of sight and when it comes back, until the given function is called. */
export const watchAppState = (onChange: (isActive: boolean) => void) => {
  const listener = App.addListener("appStateChange", ({ isActive }) => onChange(isActive));
  return () => void listener.then(({ remove }) => remove());
};
