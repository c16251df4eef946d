export { isFreeEnter } from "./form/submitOnEnter.ts";
export type { InputProps } from "./input/InputProps.ts";
export { InputPlace } from "./input/InputPlace.tsx";
export { InputUi } from "./input/InputUi.tsx";
export type { TextInputModalProps } from "./text-input-modal/TextInputModalProps.ts";
export { TextInputModalUi } from "./text-input-modal/TextInputModalUi.tsx";
export { DropdownMode } from "./dropdown/DropdownProps.ts";
export { WexelLanguagePickerComponent } from "./language-picker/LanguagePicker.tsx";
