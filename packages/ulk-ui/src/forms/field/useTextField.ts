/*
 * Joins the parts of a text field: the error becomes a help text, which then goes into the
 * validation and into the props of the field and its input.
 */
import type { CssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import type { FieldControlProps } from "./FieldControlProps.ts";
import { getCommonFieldProps } from "./getCommonFieldProps.ts";
import { getValidationErrorMessage } from "./getValidationErrorMessage.ts";
import { inputPropsFromField } from "./inputPropsFromField.ts";
import { useFieldValidation } from "./useFieldValidation.ts";

/** Shared by most text fields: the props for `Field` and for the input. */
export const useTextField = <Props extends FieldControlProps<string>>(
  props: Props,
  css: CssBlock,
) => {
  const { error, displayText, validationConfig } = props;
  const helpText = getValidationErrorMessage(error, displayText, useI18n(), validationConfig);
  // Needs the finished help text, as it reports that through `setHelpText`. With that prop set,
  // `getCommonFieldProps` gives the field no copy.
  const validation = useFieldValidation({ ...props, helpText });
  return {
    fieldProps: getCommonFieldProps(props, css, helpText),
    inputProps: inputPropsFromField(props, validation, helpText),
  };
};
