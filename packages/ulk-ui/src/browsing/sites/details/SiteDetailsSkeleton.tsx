/*
 * Stands in for a cinema's details while they load: a banner skeleton with one bar for the name
 * and three for street, town and phone. The block is marked busy for assistive technology.
 */
import { HeroBannerSkeleton } from "../../../basics/hero-banner/HeroBanner.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import "./SiteDetails.css";

const css = cssBlock("wx-site-details");
/**
 * One modifier object shared by the elements below, which lets the stylesheet tell them from the
 * loaded ones.
 */
const skeleton = { skeleton: true };

export const SiteDetailsSkeleton = () => (
  <div className={css.block()} aria-busy="true">
    <HeroBannerSkeleton>
      <div className={css.element("content", skeleton)}>
        <div className={css.element("name", skeleton, "wx-skeleton")} />
        <div className={css.element("details", skeleton)}>
          {["street", "town", "phone"].map((line) => (
            <div key={line} className={css.element("detail", skeleton, "wx-skeleton")} />
          ))}
        </div>
      </div>
    </HeroBannerSkeleton>
  </div>
);
SiteDetailsSkeleton.displayName = "SiteDetailsSkeleton";
