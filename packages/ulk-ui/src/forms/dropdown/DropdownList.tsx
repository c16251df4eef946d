import { Header, ListBox, ListBoxItem, ListBoxSection } from "react-aria-components";
import type { Selection } from "react-aria-components";
import { cssBlock } from "../../frame/cssBlock.ts";
import { DropdownEmptyState } from "./DropdownEmptyState.tsx";
import { DefaultDropdownOptionTemplate } from "./DefaultDropdownOptionTemplate.tsx";
import type { DropdownContentProps, DropdownOption } from "./DropdownProps.ts";
import { getDropdownSections } from "./getDropdownSections.ts";

interface DropdownListProps<Option extends DropdownOption> extends DropdownContentProps<Option> {
  /** Whether the options could not be had. */
  hasError: boolean;
  /** Given where the options can be searched. */
  searchTerm?: string;
}

const css = cssBlock("wx-dropdown-list");
const itemCss = cssBlock("wx-dropdown-list-item");

export const DropdownList = <Option extends DropdownOption>(props: DropdownListProps<Option>) => {
  const { value, modal, optionTemplate, onChoose, searchTerm } = props;
  const isRequired = props.ariaAttributes?.["aria-required"] === true;
  const OptionTemplate = optionTemplate ?? DefaultDropdownOptionTemplate;

  /** Choosing the chosen option takes the choice back, as the list sees it. */
  const select = (selection: Selection) => {
    const [chosen = value] = selection === "all" ? [] : selection;
    if (chosen !== undefined) onChoose(String(chosen));
  };
  const drawOption = (option: Option) => (
    <ListBoxItem
      key={option.value}
      id={option.value}
      textValue={option.text}
      isDisabled={option.disabled}
      className={itemCss.block({ showModalOnMobile: modal?.showModalOnMobile })}
    >
      <OptionTemplate {...option} />
    </ListBoxItem>
  );
  return (
    <ListBox
      aria-labelledby={props.nameId}
      className={css.block()}
      // With a search field, that has the focus.
      autoFocus={searchTerm === undefined}
      selectionMode="single"
      selectedKeys={value === undefined ? [] : [value]}
      onSelectionChange={select}
      escapeKeyBehavior="none"
      renderEmptyState={() => <DropdownEmptyState {...props} />}
      render={(attributes) => <div {...attributes} aria-required={isRequired || undefined} />}
    >
      {getDropdownSections(props.options, props.optionGroups).map(({ label, options }, index) => (
        <ListBoxSection key={index}>
          {label && <Header className={css.element("section-label")}>{label}</Header>}
          {options.map(drawOption)}
        </ListBoxSection>
      ))}
    </ListBox>
  );
};
DropdownList.displayName = "DropdownList";
