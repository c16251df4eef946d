import { ThemeModeType } from "../defaults/vocabulary.ts";

const white = "#FFF";
const black = "#000";

/** Of a colour written with six digits, or three. */
const getChannels = (color: string) => {
  const digits = color.slice(1);
  const channels = digits.length < 6 ? digits.replaceAll(/./g, "$&$&") : digits;
  return [0, 2, 4].map((start) => Number.parseInt(channels.slice(start, start + 2), 16));
};

const mix = (color: string, other: string, fraction: number) => {
  const others = getChannels(other);
  const mixed = getChannels(color).map((channel, index) =>
    Math.round(channel + ((others[index] ?? 0) - channel) * fraction)
      .toString(16)
      .padStart(2, "0"),
  );
  return `#${mixed.join("")}`;
};

export const darkenColor = (color: string, percentage: number) =>
  mix(color, black, percentage / 100);

/** Negative steps go towards the background colour, positive ones away from it. */
export const shadeColor = (color: string, mode: ThemeModeType, percentage: number) => {
  if (percentage === 0) return color;
  const isTowardWhite = mode === ThemeModeType.Light ? percentage < 0 : percentage > 0;
  return mix(color, isTowardWhite ? white : black, Math.abs(percentage) / 100);
};

/** Between 0 and 1, as the eye sees it; undefined for colours that aren't written in digits. */
export const getBrightness = (color: string) => {
  if (!/^#([\da-f]{3}|[\da-f]{6})$/i.test(color)) return undefined;
  const [red = 0, green = 0, blue = 0] = getChannels(color);
  return (0.299 * red + 0.587 * green + 0.114 * blue) / 255;
};
