/*
 * Draws the options as a single-selection list box, split into the sections that
 * `getDropdownSections` returns. The selection is controlled by `value`, and a choice is passed on
 * through `onChoose`. Inside an `Autocomplete` the list box filters its own items, and it falls
 * back to `DropdownEmptyState` when none are left.
 */
import { useMemo } from "react";
import { Header, ListBox, ListBoxItem, ListBoxSection } from "react-aria-components";
import type { Selection } from "react-aria-components";
import { cssBlock } from "../../frame/cssBlock.ts";
import { DropdownEmptyState } from "./DropdownEmptyState.tsx";
import { DefaultDropdownOptionTemplate } from "./DefaultDropdownOptionTemplate.tsx";
import type { DropdownContentProps, DropdownOption } from "./DropdownProps.ts";
import { getDropdownSections } from "./getDropdownSections.ts";

interface DropdownListProps<Option extends DropdownOption> extends DropdownContentProps<Option> {
  /** Whether the options failed to load. */
  hasError: boolean;
  /** Undefined if there is no search. */
  searchTerm?: string;
}

const css = cssBlock("wx-dropdown-list");
const itemCss = cssBlock("wx-dropdown-list-item");

export const DropdownList = <Option extends DropdownOption>(props: DropdownListProps<Option>) => {
  const { value, onChoose, searchTerm, options, optionGroups } = props;
  const { optionTemplate: OptionTemplate = DefaultDropdownOptionTemplate } = props;
  // Compared with `true` because the attributes may hold strings as well.
  const isRequired = props.ariaAttributes?.["aria-required"] === true;
  // Taken out of `modal` so that the memo below depends on a boolean. A `modal` object created
  // anew on each render would defeat it.
  const showModalOnMobile = props.modal?.showModalOnMobile;

  /** The list reports an empty selection when the selected option is chosen again. */
  const select = (selection: Selection) => {
    // With "Bern" selected, choosing "Bern" again reports an empty set. `chosen` then defaults to
    // "Bern", and the parent closes the list without reporting a change.
    const [chosen = value] = selection === "all" ? [] : selection;
    // Undefined if the selection is empty and nothing was selected before. Keys may be numbers by
    // type, hence the conversion.
    if (chosen !== undefined) onChoose(String(chosen));
  };
  // Memoised, as a search only filters them.
  const sections = useMemo(() => {
    // `textValue` is what the search compares, so an option is found by its `text` whatever its
    // template draws.
    const drawOption = (option: Option) => (
      <ListBoxItem
        key={option.value}
        id={option.value}
        textValue={option.text}
        isDisabled={option.disabled}
        className={itemCss.block({ showModalOnMobile })}
      >
        <OptionTemplate {...option} />
      </ListBoxItem>
    );
    // Sections are keyed by index, as their labels are optional and needn't be unique.
    return getDropdownSections(options, optionGroups).map((section, index) => (
      <ListBoxSection key={index}>
        {section.label && <Header className={css.element("section-label")}>{section.label}</Header>}
        {section.options.map(drawOption)}
      </ListBoxSection>
    ));
  }, [options, optionGroups, OptionTemplate, showModalOnMobile]);
  return (
    <ListBox
      aria-labelledby={props.nameId}
      className={css.block()}
      // Otherwise the search input has the focus.
      autoFocus={searchTerm === undefined}
      selectionMode="single"
      selectedKeys={value === undefined ? [] : [value]}
      onSelectionChange={select}
      escapeKeyBehavior="none"
      renderEmptyState={() => <DropdownEmptyState {...props} />}
      render={(attributes) => <div {...attributes} aria-required={isRequired || undefined} />}
    >
      {sections}
    </ListBox>
  );
};
DropdownList.displayName = "DropdownList";
