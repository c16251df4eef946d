/*
 * Carries the settings, the filter and the displayed sections from CompositeFilter to its parts.
 * The sections are a sorted list made from the settings by key: attribute at 1, genre at 0 and a
 * disabled event give genre, then attribute.
 */
import { use } from "react";
import type { Filter, FilterKey } from "ulk-domain/filters";
import { createComponentContext } from "../../../frame/createComponentContext.ts";
import type { CompositeFilterProps } from "./CompositeFilter.defaults.ts";

interface DisplayedSection {
  key: FilterKey;
  isMultiselect: boolean;
}

interface CompositeFilterContextValue extends CompositeFilterProps {
  /**
   * The stored filter, without the modal's draft.
   */
  filter: Filter;
  sectionsToDisplay: readonly DisplayedSection[];
}

export const CompositeFilterContext = createComponentContext<CompositeFilterContextValue>();

export const useCompositeFilter = () => use(CompositeFilterContext);

/** The enabled sections in their order. */
export const getSectionsToDisplay = ({ filters }: CompositeFilterProps["config"]) =>
  Object.entries(filters)
    .filter(([, { enabled }]) => enabled)
    .sort(([, one], [, other]) => one.index - other.index)
    .map(([key, { isMultiselect }]) => ({ key: key as FilterKey, isMultiselect }));
