/*
 * Shows the dropdown inside a field and on its own. The fields go through `CinemaField`, which
 * keeps the chosen cinema so that a choice stays visible. The plain `Dropdown` examples have no
 * state and no change handler, as they show a fixed look such as loading or disabled.
 */
import { useState } from "react";
import { HelpTextStyle } from "../../frame/vocabulary.ts";
import { Dropdown } from "./Dropdown.tsx";
import { DropdownField } from "./DropdownField.tsx";
import type { DropdownFieldProps } from "./DropdownField.tsx";
import { DropdownMode } from "./DropdownProps.ts";

/**
 * The names vary in length and some have accents, which gives the layout and the search something
 * to do. The last cinema can't be chosen.
 */
const cinemas = [
  { value: "1", text: "Hafenspeicher" },
  { value: "2", text: "Kulturspeicher Elbufer" },
  { value: "3", text: "Speicherstadt-Lichtspiele am Alten Zollamt" },
  { value: "4", text: "Zürich Sihlquai" },
  { value: "5", text: "Genève Jonction", disabled: true },
];
/**
 * Groups refer to options by `value`, so these must match entries of `cinemas`. The first three
 * cinemas are in no group.
 */
const optionGroups = [{ label: "Switzerland", optionValues: ["4", "5"] }];
const displayText = { label: "Your cinema", placeholder: "Choose a cinema" };

/**
 * The order of the props matters: the spread ones may replace the id, the options and the texts,
 * but not the value and its handler, which belong to the state. A given `value` is only the first
 * choice.
 */
const CinemaField = (props: Partial<DropdownFieldProps>) => {
  const [cinema, setCinema] = useState(props.value);
  return (
    <DropdownField
      id="cinema"
      options={cinemas}
      displayText={displayText}
      {...props}
      value={cinema}
      onChangeValue={setCinema}
    />
  );
};

/**
 * Each field has its own `id`, since ids must be unique if several examples share a page. Errors
 * are set through props: `error` for the required field, and an empty list with
 * `showEmptyDropdown` for options that failed to load.
 */
export const dropdownExamples = {
  "Nothing selected": <CinemaField id="nothing-chosen" />,
  "Groups, with a search": (
    <CinemaField id="groups" value="1" optionGroups={optionGroups} enableSearch />
  ),
  "In a modal on a phone": (
    <CinemaField
      id="modal"
      value="1"
      optionGroups={optionGroups}
      enableSearch
      modal={{
        showModalOnMobile: true,
        heading: "Your cinema",
        searchInputPlaceholder: "Search by name",
      }}
    />
  ),
  "Required, with an error": (
    <CinemaField
      id="required"
      error="Required"
      displayText={{ ...displayText, requiredMessage: "Please choose a cinema." }}
      validationConfig={{ type: "Other", required: true }}
    />
  ),
  "With the label in the button": (
    <Dropdown
      options={[
        { value: "en", text: "English" },
        { value: "de", text: "Deutsch" },
      ]}
      value="en"
      label="Language"
      isClickableLabel
      mode={DropdownMode.Inline}
    />
  ),
  "Options failed to load": (
    <Dropdown
      options={[]}
      showEmptyDropdown
      label="Your cinema"
      placeholder="Choose a cinema"
      mode={DropdownMode.Modal}
      modal={{
        heading: "Your cinema",
        errorTitle: "No cinemas here",
        errorMessage: "Please try again in a moment.",
        errorIconName: "location-info-message",
      }}
    />
  ),
  Loading: (
    <Dropdown
      options={cinemas}
      value="1"
      label="Your cinema"
      loading
      style={HelpTextStyle.Normal}
    />
  ),
  Disabled: <Dropdown options={cinemas} value="1" label="Your cinema" disabled />,
};
