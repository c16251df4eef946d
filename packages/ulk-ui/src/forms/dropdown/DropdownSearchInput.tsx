/*
 * Draws the search input above the list, focused as soon as it appears. Its icon is a magnifier
 * while the input is empty and a button that clears it afterwards; `SearchField` supplies the
 * clearing.
 */
import { Button, Input, SearchField } from "react-aria-components";
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { DropdownContentProps } from "./DropdownProps.ts";
import "../input/Input.css";

interface DropdownSearchInputProps extends Pick<
  DropdownContentProps,
  "isModal" | "modal" | "nameId" | "placeholder"
> {
  hasTerm: boolean;
}

const css = cssBlock("wx-dropdown-search-input");
const inputCss = cssBlock("wx-input");

export const DropdownSearchInput = (props: DropdownSearchInputProps) => {
  const { isModal, modal, placeholder, nameId, hasTerm } = props;
  // Only a modal shows a placeholder in the input. In a popover the dropdown's own placeholder
  // serves merely as the accessible label, and without one the input is named by `nameId`.
  const modalPlaceholder = isModal ? modal?.searchInputPlaceholder : undefined;
  const label = isModal ? modalPlaceholder : placeholder;
  return (
    <SearchField
      autoFocus
      aria-label={label}
      aria-labelledby={label ? undefined : nameId}
      className={css.block({ isModal })}
    >
      <Input className={inputCss.block({}, css.element("input"))} placeholder={modalPlaceholder} />
      {hasTerm ? (
        <Button className={css.element("icon-button", { type: "clear" })}>
          <Icon name="cross" />
        </Button>
      ) : (
        <Icon name="search" className={css.element("icon")} />
      )}
    </SearchField>
  );
};
DropdownSearchInput.displayName = "DropdownSearchInput";
