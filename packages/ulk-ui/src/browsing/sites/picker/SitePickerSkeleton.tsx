/*
 * Draws a placeholder for the site picker without props, state or data: a search bar, a count and
 * eight rows. It uses the block names of the unselected site list, so that list's styles apply
 * here too.
 */
import { cssBlock } from "../../../frame/cssBlock.ts";
import "../siteRow.css";
import "./SitePicker.css";

const css = cssBlock("wx-site-picker");
const listCss = cssBlock("wx-site-picker-unselected-site-list");
const rowCss = cssBlock("wx-site-picker-unselected-site");
/**
 * Goes to the blocks and to the elements drawn as bars, but not to `details`, which only wraps two
 * of them.
 */
const skeleton = { skeleton: true };

export const SitePickerSkeleton = () => (
  <div className={css.block(skeleton)} aria-busy="true">
    <div className="wx-site-picker-search-form wx-skeleton" />
    <div className={css.element("site-count", skeleton, "wx-skeleton")} />
    <ul className={listCss.block(skeleton)}>
      {Array.from({ length: 8 }, (_, index) => (
        <li key={index} className={rowCss.block(skeleton)}>
          <div className={rowCss.element("add-icon", skeleton, "wx-skeleton")} />
          <div className={rowCss.element("details")}>
            <div className={rowCss.element("name", skeleton, "wx-skeleton")} />
            <div className={rowCss.element("address", skeleton, "wx-skeleton")} />
          </div>
        </li>
      ))}
    </ul>
  </div>
);
SitePickerSkeleton.displayName = "SitePickerSkeleton";
