/*
 * Looks up the stored filter by id and type and shares it, together with the settings and the
 * sorted sections, with the parts below through a context. The display mode decides which parts
 * are rendered; in Auto both are in the document, and the choice between them by width is left to
 * the styles.
 */
import { observer } from "mobx-react-lite";
import { getFilter } from "ulk-domain/filters";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useConfig } from "../../../frame/useUlkContext.ts";
import {
  CompositeFilterDisplayMode,
  compositeFilterSchema,
  getCompositeFilterDefaults,
} from "./CompositeFilter.defaults.ts";
import type { CompositeFilterProps } from "./CompositeFilter.defaults.ts";
import { CompositeFilterContext, getSectionsToDisplay } from "./CompositeFilterContext.ts";
import { CompositeFilterInline } from "./CompositeFilterInline.tsx";
import { CompositeFilterModal } from "./CompositeFilterModal.tsx";
import { CompositeFilterSkeleton } from "./CompositeFilterSkeleton.tsx";
import "./CompositeFilter.css";

const css = cssBlock("wx-composite-filter");

/** Shows several sections of a filter, and changes what is selected in them. */
export const CompositeFilter = observer((props: CompositeFilterProps) => {
  const { filterId, config } = props;
  const { displayMode } = config;
  const { enableSkeletonLoadingIndicators } = useConfig();
  const filter = getFilter(filterId, config.filterType);
  // Worked out before the check for a filter, since the skeleton needs the number of sections.
  const sectionsToDisplay = getSectionsToDisplay(config);

  // Until a filter is stored under this id and type there are no options to draw, so the result is
  // a skeleton or, if the app turns skeletons off, nothing. Past this point the parts below can
  // count on a filter.
  if (!filter)
    return enableSkeletonLoadingIndicators ? (
      <CompositeFilterSkeleton
        displayMode={displayMode}
        numberOfSections={sectionsToDisplay.length}
      />
    ) : null;
  return (
    <CompositeFilterContext value={{ ...props, filter, sectionsToDisplay }}>
      <div className={css.block({ displayMode })}>
        {displayMode !== CompositeFilterDisplayMode.Modal && <CompositeFilterInline />}
        {displayMode !== CompositeFilterDisplayMode.Inline && <CompositeFilterModal />}
      </div>
    </CompositeFilterContext>
  );
});
CompositeFilter.displayName = "CompositeFilter";

export const WexelCompositeFilterComponent = publicComponent(
  CompositeFilter,
  getCompositeFilterDefaults,
  compositeFilterSchema,
);
