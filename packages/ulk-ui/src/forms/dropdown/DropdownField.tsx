/*
 * Turns the dropdown into a form field by wrapping it in `Field` and adding validation. `Field`
 * clones the dropdown to give it its id, label, style and help text id. A changed value goes to
 * the form first and then to the validation.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { Field } from "../field/Field.tsx";
import type { FieldControlProps } from "../field/FieldControlProps.ts";
import type { FieldDisplayText } from "../field/fieldTexts.ts";
import { getCommonFieldProps } from "../field/getCommonFieldProps.ts";
import { getValidationErrorMessage } from "../field/getValidationErrorMessage.ts";
import { useFieldValidation } from "../field/useFieldValidation.ts";
import { Dropdown } from "./Dropdown.tsx";
import type { DropdownOption, DropdownProps } from "./DropdownProps.ts";

/**
 * `children`, `label` and `style` are left out because `Field` sets them on the dropdown, and
 * would overwrite a caller's.
 */
export interface DropdownFieldProps<Option extends DropdownOption = DropdownOption>
  extends
    FieldControlProps<string>,
    Omit<DropdownProps<Option>, keyof FieldControlProps<string> | "children" | "label" | "style"> {
  displayText: FieldDisplayText & {
    /** A template with `searchTerm`. */
    noSearchResultsFoundMessage?: string;
  };
}

const css = cssBlock("wx-dropdown-field");

/** Validated with the form, and from then on with each change, but not when it loses the focus. */
export const DropdownField = <Option extends DropdownOption>(props: DropdownFieldProps<Option>) => {
  const { displayText, error, validationConfig, onChangeValue } = props;
  // Computed before the validation hook, which takes it as an input, and also passed to `Field` as
  // the text to display.
  const helpText = getValidationErrorMessage(error, displayText, useI18n(), validationConfig);
  const validation = useFieldValidation({ ...props, helpText });
  // Runs only for a value that differs from the current one, as `Dropdown` filters out the rest.
  // The second argument tells the validation whether the field had a message at the time of the
  // change.
  const change = (value: string) => {
    onChangeValue?.(value);
    validation.onValueChangedValidation(value, Boolean(helpText));
  };
  return (
    <Field {...getCommonFieldProps(props, css, helpText)}>
      <Dropdown
        {...props}
        className={undefined}
        placeholder={displayText.placeholder}
        noSearchResultsFoundMessage={displayText.noSearchResultsFoundMessage}
        onChangeValue={change}
      />
    </Field>
  );
};
DropdownField.displayName = "DropdownField";
