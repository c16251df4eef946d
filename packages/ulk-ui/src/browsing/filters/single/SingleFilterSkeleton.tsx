/*
 * Draws a placeholder whose class depends on the display mode, which may still be `Auto` as the
 * number of options isn't known yet; `aria-busy` marks it as loading.
 */
import { toKebabCase } from "ulk-domain/records";
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { SingleFilterDisplayMode } from "./SingleFilter.defaults.ts";
import "./SingleFilterSkeleton.css";

const css = cssBlock("wx-single-filter");

export const SingleFilterSkeleton = ({ displayMode }: { displayMode: SingleFilterDisplayMode }) => (
  <div className={css.block({ skeleton: true })} aria-busy="true">
    <div className={css.element(toKebabCase(displayMode), {}, "wx-skeleton")} />
  </div>
);
SingleFilterSkeleton.displayName = "SingleFilterSkeleton";
