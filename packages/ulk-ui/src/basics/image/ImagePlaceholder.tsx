/*
 * Draws the placeholder picture that the app's context holds for a type, as an icon.
 */
import type { ImagePlaceholderType } from "../../frame/settings/defaultPlaceholderAssets.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { Icon } from "../icon/Icon.tsx";

interface ImagePlaceholderProps {
  type: ImagePlaceholderType;
  className?: string;
}

export const ImagePlaceholder = ({ type, className }: ImagePlaceholderProps) => {
  const asset = useUlkContext().placeholderAssets[type];
  // Thrown while rendering, so a missing asset is noticed at once instead of leaving a blank
  // space.
  if (!asset) throw new Error(`Cannot find placeholder asset for ImagePlaceholderType: '${type}'.`);
  // With `slice` the picture covers its whole box, centred, and is cropped rather than distorted.
  return <Icon {...asset} className={className} preserveAspectRatio="xMidYMid slice" />;
};
ImagePlaceholder.displayName = "ImagePlaceholder";
