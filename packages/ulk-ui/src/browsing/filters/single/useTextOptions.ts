/*
 * Translates between filter values and the text values of controls: options and selection go out
 * as strings, and `choose` finds the option for a string and passes its original value to
 * `onChoose`. A text without an option is ignored.
 */
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import { getNamedFilterOptions } from "../getFilterOptionLabel.ts";
import type { SingleFilterOptionsProps } from "./SingleFilter.defaults.ts";

/** The options for controls whose values are texts. */
export const useTextOptions = (props: SingleFilterOptionsProps) => {
  const { options, config, displayText, onChoose } = props;
  const ulk = useUlkContext();
  const selected = options.find((option) => option.selected);
  return {
    options: getNamedFilterOptions(config.filter, options, ulk, displayText.allOptionLabel),
    selected: selected && String(selected.value),
    choose: (text: string) => {
      const option = options.find(({ value }) => String(value) === text);
      if (option) onChoose(option.value);
    },
  };
};
