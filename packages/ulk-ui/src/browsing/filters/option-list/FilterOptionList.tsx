/*
 * Turns the options of one filter section into inputs and reports a change in the filter's own
 * terms. Options go out as named items whose values are text, and the text that comes back from an
 * input is matched against the original options, so `onChange` gets the option's real value and
 * not the string from the DOM. It keeps no state: what is ticked follows from the `selected` flags
 * in `options`, so the caller has to update those after a change.
 */
import type { ChangeEvent } from "react";
import { getAttributeById } from "ulk-domain/browsing";
import { FilmFilterKey } from "ulk-domain/filters";
import type { FilterKey, FilterOption } from "ulk-domain/filters";
import { cdnClient } from "ulk-domain/media";
import type { MediaSizeOptions } from "ulk-domain/media";
import { Image } from "../../../basics/image/Image.tsx";
import { CheckboxGroup } from "../../../forms/checkbox/CheckboxGroup.tsx";
import { RadioGroup } from "../../../forms/radio/RadioGroup.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n, useUlkContext } from "../../../frame/useUlkContext.ts";
import type { FilterOptionChange } from "../chooseFilterOption.ts";
import { allFilterOptionValue } from "../filterOptions.ts";
import { getNamedFilterOptions } from "../getFilterOptionLabel.ts";
import "./FilterOptionList.css";

interface FilterOptionListProps {
  filterKey: FilterKey;
  /** For screen readers. */
  label: string;
  /**
   * The `selected` flags in here are the only source of what is shown as chosen.
   */
  options: readonly FilterOption[];
  isMultiselect: boolean;
  onChange: (change: FilterOptionChange) => void;
  /**
   * Used only when `filterKey` is the attribute key, as other sections have no icons.
   */
  attributeIconCdnOptions?: MediaSizeOptions;
  allOptionLabel?: string;
}

const css = cssBlock("wx-filter-option-list");

/**
 * A component and not a plain function, since it calls a hook and is drawn a varying number of
 * times. Without a translated name the `alt` is empty.
 */
const AttributeIcon = ({ id, cdnOptions }: { id: string; cdnOptions?: MediaSizeOptions }) => (
  <Image
    className={css.element("icon")}
    src={cdnClient.instance.attribute(id).icon(cdnOptions)}
    alt={useI18n().translatable(getAttributeById(id)?.name) ?? ""}
    loading="lazy"
  />
);

/** The options of one section of a filter, as checkboxes or radio buttons. */
export const FilterOptionList = (props: FilterOptionListProps) => {
  const { filterKey, label, options, isMultiselect, onChange, attributeIconCdnOptions } = props;
  const ulk = useUlkContext();
  // Only attribute options have ids from which the CDN client can make an icon address.
  const hasIcons = filterKey === FilmFilterKey.Attribute;
  // The option for all is no attribute, so it gets `false` as its children instead of an icon with
  // a meaningless id.
  const items = getNamedFilterOptions(filterKey, options, ulk, props.allOptionLabel).map(
    (item) => ({
      ...item,
      children: hasIcons && item.value !== allFilterOptionValue && (
        <AttributeIcon id={item.value} cdnOptions={attributeIconCdnOptions} />
      ),
    }),
  );
  // As text, to compare with the values of inputs. Radio buttons use just the first entry, which
  // is undefined when nothing is selected.
  const selected = options.filter((option) => option.selected).map(({ value }) => String(value));

  const change = ({ currentTarget: { value: text, checked } }: ChangeEvent<HTMLInputElement>) => {
    // Finds the option by the same `String` conversion that made the text; an unknown text changes
    // nothing.
    const option = options.find(({ value }) => String(value) === text);
    if (option)
      onChange({
        key: filterKey,
        value: option.value,
        selected: checked,
        multiselect: isMultiselect,
      });
  };
  return (
    <div className={css.block({ hasIcons })}>
      {isMultiselect ? (
        <CheckboxGroup
          name={filterKey}
          ariaAttributes={{ "aria-label": label }}
          options={items}
          selectedOptions={selected}
          onChange={change}
        />
      ) : (
        <RadioGroup label={label} options={items} value={selected[0]} onChange={change} />
      )}
    </div>
  );
};
FilterOptionList.displayName = "FilterOptionList";
