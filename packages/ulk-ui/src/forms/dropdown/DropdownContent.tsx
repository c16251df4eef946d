/*
 * Lays out what an open dropdown contains: an optional heading, a search input if there is
 * something to search, and the list. The search term is kept here and handed to `Autocomplete`,
 * which filters the list items by `matchesSearch`. The list also gets the term itself, for its
 * message when nothing matches.
 */
import { useState } from "react";
import { Autocomplete } from "react-aria-components";
import { Heading } from "../../basics/heading/Heading.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { DropdownList } from "./DropdownList.tsx";
import type { DropdownContentProps, DropdownOption } from "./DropdownProps.ts";
import { DropdownSearchInput } from "./DropdownSearchInput.tsx";

// English for every language: in German or Swedish "u" and "a" wouldn't match "ü" and "å".
const letters = new Intl.Collator("en", { usage: "search", sensitivity: "base" });

/** Whether a text contains the term, ignoring case and accents. */
const matchesSearch = (text: string, searchTerm: string) => {
  // Both are composed first because the loop compares slices of equal length: a "ü" written as "u"
  // plus a combining mark would take two places instead of one.
  const [searched, term] = [text.normalize("NFC"), searchTerm.trim().normalize("NFC")];
  // Moves a window of the term's length over the text: "RI" is found in "Zürich" at start 2. A
  // blank term is trimmed to nothing and matches at start 0, so all options stay.
  for (let start = 0; start + term.length <= searched.length; start++)
    if (letters.compare(searched.slice(start, start + term.length), term) === 0) return true;
  return false;
};

const css = cssBlock("wx-dropdown-content");

/** Mounted each time the dropdown opens, so each search starts empty. */
export const DropdownContent = <Option extends DropdownOption>(
  props: DropdownContentProps<Option>,
) => {
  const { options, isModal, modal } = props;
  const [searchTerm, setSearchTerm] = useState("");
  // One of the three settings is enough. Outside a modal they are ignored.
  const hasError =
    isModal && Boolean(modal?.errorTitle || modal?.errorMessage || modal?.errorIconName);
  // An error or an empty list leaves nothing to search, so the list is drawn without
  // `Autocomplete` and takes the focus itself.
  const canSearch = props.enableSearch && !hasError && options.length > 0;
  const showModalErrorMessage = hasError && options.length === 0;
  return (
    <div ref={props.root} className={css.block({ showModalErrorMessage })}>
      {isModal && modal?.contentHeading && (
        <Heading level="h3" className={css.element("header")}>
          {modal.contentHeading}
        </Heading>
      )}
      {canSearch ? (
        <Autocomplete inputValue={searchTerm} onInputChange={setSearchTerm} filter={matchesSearch}>
          <DropdownSearchInput {...props} hasTerm={searchTerm !== ""} />
          <DropdownList {...props} hasError={hasError} searchTerm={searchTerm} />
        </Autocomplete>
      ) : (
        <DropdownList {...props} hasError={hasError} />
      )}
    </div>
  );
};
DropdownContent.displayName = "DropdownContent";
