import type { ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { ImagePlaceholderType } from "../../frame/settings/defaultPlaceholderAssets.ts";
import { Image } from "../image/Image.tsx";
import "./HeroBanner.css";

interface HeroBannerProps {
  src?: string;
  placeholderType: ImagePlaceholderType;
  alt: string;
  className?: string;
  /** Laid over the picture. */
  children?: ReactNode;
}

const css = cssBlock("wx-hero-banner");

/** A picture from edge to edge, with what it shows written on it. */
export const HeroBanner = (props: HeroBannerProps) => {
  const { className, children, ...image } = props;
  return (
    <div className={css.block({}, className)}>
      <Image {...image} className={css.element("img")} />
      {children}
    </div>
  );
};
HeroBanner.displayName = "HeroBanner";

/** Keeps the picture's place. */
export const HeroBannerSkeleton = ({ children }: { children?: ReactNode }) => (
  <div className={css.element("wrapper")}>
    <div className={css.element("img", { skeleton: true }, "wx-skeleton")} />
    {children}
  </div>
);
HeroBannerSkeleton.displayName = "HeroBannerSkeleton";
