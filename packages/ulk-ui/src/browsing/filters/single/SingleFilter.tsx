/*
 * Looks up a filter by id and type, takes the options of one section and hands them to tabs, a
 * dropdown or a modal. A choice goes through `onChoose` to `chooseFilterOption`, and the observer
 * draws again when the filter data it has read changes. Until there is a filter with options, a
 * skeleton or nothing is shown.
 */
import { observer } from "mobx-react-lite";
import { getFilter } from "ulk-domain/filters";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { lazyComponent } from "../../../frame/lazyComponent.tsx";
import { useConfig } from "../../../frame/useUlkContext.ts";
import { chooseFilterOption } from "../chooseFilterOption.ts";
import {
  singleFilterDefaults,
  SingleFilterDisplayMode,
  singleFilterSchema,
} from "./SingleFilter.defaults.ts";
import type { SingleFilterOptionsProps, SingleFilterProps } from "./SingleFilter.defaults.ts";
import { SingleFilterSkeleton } from "./SingleFilterSkeleton.tsx";
import { SingleFilterTabs } from "./SingleFilterTabs.tsx";
import { useSectionOptions } from "./useSectionOptions.ts";

/**
 * Dropdown and modal come by dynamic import, while the tabs are imported directly.
 */
const SingleFilterDropdown = lazyComponent(
  async () => (await import("./SingleFilterDropdown.tsx")).SingleFilterDropdown,
);
const SingleFilterModal = lazyComponent(
  async () => (await import("./SingleFilterModal.tsx")).SingleFilterModal,
);

/**
 * The count includes the option for all: 6 gives tabs, 7 to 16 a dropdown, 17 or more a modal.
 */
const getAutoDisplayMode = (optionCount: number) => {
  if (optionCount <= 6) return SingleFilterDisplayMode.PrimaryTab;
  return optionCount <= 16 ? SingleFilterDisplayMode.Dropdown : SingleFilterDisplayMode.Modal;
};

/** Chooses one option of one section of a filter. */
export const SingleFilter = observer((props: SingleFilterProps) => {
  const { filterId, config } = props;
  const { filterType, filter: key, showAllOption } = config;
  const { enableSkeletonLoadingIndicators } = useConfig();
  const filter = getFilter(filterId, filterType);
  // Called before the early return below, as hooks must run on every render; it accepts an
  // undefined filter for that reason.
  const options = useSectionOptions(filter, key, showAllOption);

  if (!filter || options.length === 0)
    return enableSkeletonLoadingIndicators ? (
      <SingleFilterSkeleton displayMode={config.displayMode} />
    ) : null;

  const displayMode =
    config.displayMode === SingleFilterDisplayMode.Auto
      ? getAutoDisplayMode(options.length)
      : config.displayMode;
  // `config.displayMode` is passed on unchanged, so the tabs may still see `Auto` there.
  const optionsProps: SingleFilterOptionsProps = {
    ...props,
    options,
    // With `multiselect: false` this is a choice of one value, so controls never report that an
    // option was deselected.
    onChoose: (value) =>
      chooseFilterOption(filter, { key, value, selected: true, multiselect: false }),
  };
  if (displayMode === SingleFilterDisplayMode.Dropdown)
    return <SingleFilterDropdown {...optionsProps} />;
  if (displayMode === SingleFilterDisplayMode.Modal) return <SingleFilterModal {...optionsProps} />;
  return <SingleFilterTabs {...optionsProps} />;
});
SingleFilter.displayName = "SingleFilter";

/**
 * Callers may leave out parts of the props, as the tests do with `config`, because the defaults
 * are given here.
 */
export const WexelSingleFilterComponent = publicComponent(
  SingleFilter,
  singleFilterDefaults,
  singleFilterSchema,
);
