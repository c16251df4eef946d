import type { ComponentType, ReactNode, RefObject } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import type { HelpTextStyle } from "../../frame/vocabulary.ts";

/** Inline is for use within text; Modal opens the list in a modal on every screen. */
export const DropdownMode = { Normal: "Normal", Inline: "Inline", Modal: "Modal" } as const;
export type DropdownMode = keyof typeof DropdownMode;

/** Options may have more fields for their template. */
export interface DropdownOption {
  value: string;
  /** Displayed and searched. */
  text: string;
  iconName?: string;
  disabled?: boolean;
}

export interface DropdownOptionGroup {
  label?: string;
  /** The options of the group, in this order. */
  optionValues: readonly string[];
}

/** For a list that opens in a modal. */
interface DropdownModalSettings {
  /** Opens the list in a modal on screens narrower than 768 pixels. */
  showModalOnMobile?: boolean;
  heading?: string;
  className?: string;
  /** A second heading, above the list. */
  contentHeading?: string;
  searchInputPlaceholder?: string;
  /** A template with `searchTerm`. */
  noSearchResultsFoundMessage?: string;
  noSearchResultsFoundIconName?: string;
  /** Shown when the options failed to load. */
  errorTitle?: string;
  errorMessage?: string;
  errorIconName?: string;
}

export interface DropdownProps<Option extends DropdownOption = DropdownOption> {
  id?: string;
  className?: string;
  /** The value of the selected option. */
  value?: string;
  /** Not called when the selected option is chosen again. */
  onChangeValue?: (value: string) => void;
  options: readonly Option[];
  /** Options without a group come before all groups. */
  optionGroups?: readonly DropdownOptionGroup[];
  /** Renders an option in the list; by default icon and text. */
  optionTemplate?: ComponentType<Option>;
  /** Renders the selected option in the button; by default as in the list. */
  optionPreviewTemplate?: ComponentType<Option>;
  /** By default `Normal`. */
  mode?: DropdownMode;
  modal?: DropdownModalSettings;
  enableSearch?: boolean;
  /** Shown in the button while nothing is selected. */
  placeholder?: string;
  /** A template with `searchTerm`. */
  noSearchResultsFoundMessage?: string;
  /** Shown in the list when there are no options. */
  emptyDropdownMessage?: string;
  /** Shows the dropdown even without options. */
  showEmptyDropdown?: boolean;
  /** Shows a loading icon, and ignores clicks. */
  loading?: boolean;
  buttonLoadingIconName?: string;
  buttonIconName?: string;
  disabled?: boolean;
  style?: HelpTextStyle;
  helpTextId?: string;
  ariaAttributes?: Record<`aria-${string}`, boolean | string>;
  /** For screen readers if there is no visible label. */
  label?: DisplayTextLabel;
  /** Shows the label inside the button. */
  isClickableLabel?: boolean;
  /** The visible label. */
  children?: ReactNode;
}

/** Props of the open list. */
export interface DropdownContentProps<
  Option extends DropdownOption = DropdownOption,
> extends DropdownProps<Option> {
  /** The id of the element that labels the list. */
  nameId: string;
  isModal: boolean;
  root: RefObject<HTMLDivElement | null>;
  onChoose: (value: string) => void;
}
