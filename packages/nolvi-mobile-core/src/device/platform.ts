import { Capacitor } from "@capacitor/core";

/** The only place that checks the platform. */
export const isNativePlatform = () => Capacitor.isNativePlatform();
/** "ios", "android" or "web". */
export const getPlatform = () => Capacitor.getPlatform();
export const isAndroid = () => getPlatform() === "android";
export const isIos = () => getPlatform() === "ios";
