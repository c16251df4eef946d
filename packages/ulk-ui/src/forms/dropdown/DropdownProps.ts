import type { ComponentType, ReactNode, RefObject } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import type { HelpTextStyle } from "../../frame/vocabulary.ts";

/** Inline lies in a line of text; Modal opens the list in a modal on wide pages, too. */
export const DropdownMode = { Normal: "Normal", Inline: "Inline", Modal: "Modal" } as const;
export type DropdownMode = keyof typeof DropdownMode;

/** An option template may read more than this. */
export interface DropdownOption {
  value: string;
  /** Drawn, and searched. */
  text: string;
  iconName?: string;
  disabled?: boolean;
}

export interface DropdownOptionGroup {
  label?: string;
  /** The options of the group, in its order. */
  optionValues: readonly string[];
}

/** How the list looks when it opens in a modal. */
export interface DropdownModalSettings {
  /** Opens the list in a modal on pages that are narrower than 768 pixels. */
  showModalOnMobile?: boolean;
  heading?: string;
  className?: string;
  /** A second heading, above the list. */
  contentHeading?: string;
  searchInputPlaceholder?: string;
  /** A template with `searchTerm`. */
  noSearchResultsFoundMessage?: string;
  noSearchResultsFoundIconName?: string;
  /** What is shown in place of options that could not be had. */
  errorTitle?: string;
  errorMessage?: string;
  errorIconName?: string;
}

export interface DropdownProps<Option extends DropdownOption = DropdownOption> {
  id?: string;
  className?: string;
  /** Of the chosen option. */
  value?: string;
  /** Not called when the chosen option is chosen again. */
  onChangeValue?: (value: string) => void;
  options: readonly Option[];
  /** Options without a group come before all groups. */
  optionGroups?: readonly DropdownOptionGroup[];
  /** Draws an option in the list: icon and text unless given. */
  optionTemplate?: ComponentType<Option>;
  /** Draws the chosen option in the button: as in the list unless given. */
  optionPreviewTemplate?: ComponentType<Option>;
  /** Normal unless given. */
  mode?: DropdownMode;
  modal?: DropdownModalSettings;
  enableSearch?: boolean;
  /** Stands in the button while nothing is chosen. */
  placeholder?: string;
  /** A template with `searchTerm`. */
  noSearchResultsFoundMessage?: string;
  /** Stands in the list when there are no options at all. */
  emptyDropdownMessage?: string;
  /** Draws the dropdown also without options. */
  showEmptyDropdown?: boolean;
  /** Shows that its options or its action are on their way. Presses do nothing meanwhile. */
  loading?: boolean;
  buttonLoadingIconName?: string;
  buttonIconName?: string;
  disabled?: boolean;
  style?: HelpTextStyle;
  /** Of the text that describes the control. */
  helpTextId?: string;
  ariaAttributes?: Record<`aria-${string}`, boolean | string>;
  /** Names the control for assistive technology where no label is drawn. */
  label?: DisplayTextLabel;
  /** Draws the label inside the button. */
  isClickableLabel?: boolean;
  /** The drawn label. */
  children?: ReactNode;
}

/** What the opened list knows besides. */
export interface DropdownContentProps<
  Option extends DropdownOption = DropdownOption,
> extends DropdownProps<Option> {
  /** Of the element that names the list. */
  nameId: string;
  isModal: boolean;
  searchInput: RefObject<HTMLInputElement | null>;
  onChoose: (value: string) => void;
}
