import type { DropdownOption, DropdownOptionGroup } from "./DropdownProps.ts";

interface DropdownSection<Option> {
  label?: string;
  options: readonly Option[];
}

/** Options without a group come first. A group that has none of the options is left out. */
export const getDropdownSections = <Option extends DropdownOption>(
  options: readonly Option[],
  groups: readonly DropdownOptionGroup[] = [],
): DropdownSection<Option>[] => {
  const optionsByValue = new Map(options.map((option) => [option.value, option]));
  const grouped = new Set(groups.flatMap(({ optionValues }) => optionValues));
  return [
    { options: options.filter(({ value }) => !grouped.has(value)) },
    ...groups.map(({ label, optionValues }) => ({
      label,
      options: optionValues.flatMap((value) => optionsByValue.get(value) ?? []),
    })),
  ].filter((section) => section.options.length > 0);
};
