import { Capacitor } from "@capacitor/core";

/** The one place that asks what the app runs on. */
export const isNativePlatform = () => Capacitor.isNativePlatform();
/** "ios", "android" or "web". */
export const getPlatform = () => Capacitor.getPlatform();
export const isAndroid = () => getPlatform() === "android";
export const isIos = () => getPlatform() === "ios";
