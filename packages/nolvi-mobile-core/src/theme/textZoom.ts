import { isAndroid } from "../device/platform.ts";

/** How much larger than usual the guest reads. The other systems scale texts themselves. */
export const getTextZoomFactor = async () => {
  if (!isAndroid()) return 1;
  const { TextZoom } = await import("@capacitor/text-zoom");
  return (await TextZoom.getPreferred()).value;
};
