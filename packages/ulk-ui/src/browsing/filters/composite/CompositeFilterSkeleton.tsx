/*
 * Draws a placeholder with the block classes of the real filter, so that the same styles lay it
 * out. As in the real one, Auto renders both variants and leaves the choice to the styles.
 */
import { ButtonSkeleton } from "../../../basics/button/ButtonSkeleton.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { CompositeFilterDisplayMode } from "./CompositeFilter.defaults.ts";
import "./CompositeFilter.css";

interface CompositeFilterSkeletonProps {
  displayMode: CompositeFilterDisplayMode;
  /**
   * CompositeFilter passes the number of enabled sections. One that turns out to have no options
   * is counted as well, since that can't be known before the filter is there.
   */
  numberOfSections: number;
}

const css = cssBlock("wx-composite-filter");
const inlineCss = cssBlock("wx-composite-filter-inline");

export const CompositeFilterSkeleton = (props: CompositeFilterSkeletonProps) => {
  const { displayMode, numberOfSections } = props;
  // The busy attribute tells assistive technology that the content is still to come.
  return (
    <div className={css.block({ skeleton: true, displayMode })} aria-busy="true">
      {displayMode !== CompositeFilterDisplayMode.Inline && (
        <div className="wx-composite-filter-modal">
          <ButtonSkeleton />
        </div>
      )}
      {displayMode !== CompositeFilterDisplayMode.Modal && (
        <div className={inlineCss.block()}>
          <div className={inlineCss.element("header")}>
            <div className={inlineCss.element("title", { skeleton: true }, "wx-skeleton")} />
          </div>
          <div className="wx-accordion wx-composite-filter-accordion">
            {Array.from({ length: numberOfSections }, (_, index) => (
              <div key={index} className="wx-filter-section wx-skeleton" />
            ))}
          </div>
        </div>
      )}
    </div>
  );
};
CompositeFilterSkeleton.displayName = "CompositeFilterSkeleton";
