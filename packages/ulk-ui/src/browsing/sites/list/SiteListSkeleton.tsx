/*
 * Stands in for the cinema list while it loads, with a bar for the search form and eight rows of a
 * name and an address. It uses the block names and stylesheets of the loaded list.
 */
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { SiteListMode } from "./SiteList.defaults.ts";
import "../siteRow.css";
import "./SiteList.css";

/**
 * These three names are repeated in the loaded list and its rows. If one is renamed there, it has
 * to change here as well, or the skeleton loses its layout.
 */
const css = cssBlock("wx-site-list");
const listCss = cssBlock("wx-site-list-filtered-site-list");
const rowCss = cssBlock("wx-site-list-filtered-site");
const skeleton = { skeleton: true };

/**
 * The index will do as a key, since the number of rows is fixed and they never change places.
 */
export const SiteListSkeleton = ({ mode }: { mode: SiteListMode }) => (
  <div className={css.block({ mode, skeleton: true })} aria-busy="true">
    <div className="wx-site-list-search-form wx-skeleton" />
    <ul className={listCss.block(skeleton)}>
      {Array.from({ length: 8 }, (_, index) => (
        <li key={index} className={rowCss.block(skeleton)}>
          <div className={rowCss.element("name", skeleton, "wx-skeleton")} />
          <div className={rowCss.element("address", skeleton, "wx-skeleton")} />
        </li>
      ))}
    </ul>
  </div>
);
SiteListSkeleton.displayName = "SiteListSkeleton";
