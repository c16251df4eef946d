import { useMemo, useState } from "react";
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { ClearableInput } from "../clearable/ClearableInput.tsx";
import { InputType } from "../input/InputType.ts";
import { createSearch } from "./createSearch.ts";
import type { SearchKey } from "./createSearch.ts";
import "./SearchInput.css";

interface SearchInputProps<Value> {
  /** What is searched. Keep the list: another one is indexed again. */
  values: readonly Value[];
  /** Keep this list, too. */
  keys: readonly SearchKey[];
  placeholder: string;
  /** Called with the values that match, or with none while there is no term. */
  onResultsChanged: (results?: readonly Value[]) => void;
  onSearchTermChanged: (searchTerm: string) => void;
}

const css = cssBlock("wx-search-input");

/** Searches at each key. */
export const SearchInput = <Value,>(props: SearchInputProps<Value>) => {
  const { values, keys, placeholder, onResultsChanged, onSearchTermChanged } = props;
  const [searchTerm, setSearchTerm] = useState("");
  const search = useMemo(() => createSearch(values, keys), [values, keys]);
  const change = (term: string) => {
    setSearchTerm(term);
    onSearchTermChanged(term);
    onResultsChanged(term.trim() ? search(term) : undefined);
  };
  return (
    <div className={css.block()}>
      <ClearableInput
        type={InputType.Search}
        label={placeholder}
        placeholder={placeholder}
        value={searchTerm}
        onChangeValue={change}
      />
      {!searchTerm && <Icon name="search" className={css.element("icon")} />}
    </div>
  );
};
SearchInput.displayName = "SearchInput";
