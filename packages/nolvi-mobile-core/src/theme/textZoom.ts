import { isAndroid } from "../device/platform.ts";

/** By how much Android enlarges the app's text by itself. */
export const getTextZoomFactor = async () => {
  if (!isAndroid()) return 1;
  const { TextZoom } = await import("@capacitor/text-zoom");
  return (await TextZoom.getPreferred()).value;
};
