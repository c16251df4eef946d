/*
 * Shows the options as a dropdown with an optional search, using the text values of
 * `useTextOptions`. When no option is marked as selected, the first one is displayed as the value,
 * without being chosen in the filter.
 */
import { Dropdown } from "../../../forms/dropdown/Dropdown.tsx";
import type { SingleFilterOptionsProps } from "./SingleFilter.defaults.ts";
import { useTextOptions } from "./useTextOptions.ts";

export const SingleFilterDropdown = (props: SingleFilterOptionsProps) => {
  const { config, displayText } = props;
  const { options, selected, choose } = useTextOptions(props);
  return (
    <Dropdown
      className="wx-single-filter-dropdown"
      label={displayText.modalLabel}
      options={options}
      value={selected ?? options[0]?.value}
      onChangeValue={choose}
      enableSearch={config.enableSearch}
      noSearchResultsFoundMessage={displayText.noSearchResultsFoundMessage}
    />
  );
};
SingleFilterDropdown.displayName = "SingleFilterDropdown";
