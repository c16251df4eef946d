import { isAndroid } from "../device/platform.ts";

/** The phone's text size. Only Android needs this; other systems scale texts themselves. */
export const getTextZoomFactor = async () => {
  if (!isAndroid()) return 1;
  const { TextZoom } = await import("@capacitor/text-zoom");
  return (await TextZoom.getPreferred()).value;
};
