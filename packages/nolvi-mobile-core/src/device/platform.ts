import { Capacitor } from "@capacitor/core";

/** The one place that asks what the app runs on. */
export const isNativePlatform = () => Capacitor.isNativePlatform();
export const isAndroid = () => Capacitor.getPlatform() === "android";
export const isIos = () => Capacitor.getPlatform() === "ios";
