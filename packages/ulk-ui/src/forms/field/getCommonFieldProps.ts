import type { DisplayTextLabel } from "ulk-domain/notifications";
import { toCamelCase } from "ulk-domain/records";
import type { CssBlock } from "../../frame/cssBlock.ts";
import { isEmailSuggestion } from "../../frame/settings/fieldValidation.ts";
import { HelpTextStyle } from "../../frame/vocabulary.ts";
import type { FieldControlProps } from "./FieldControlProps.ts";

/** The props for `Field` or `Fieldset`. */
export const getCommonFieldProps = <Value>(
  props: FieldControlProps<Value>,
  css: CssBlock,
  helpText?: DisplayTextLabel,
) => ({
  id: props.id,
  name: props.name && toCamelCase(props.name),
  label: props.displayText.label,
  showLabel: props.showLabel,
  helpText: props.setHelpText ? undefined : helpText,
  style: helpText && !isEmailSuggestion(props.error) ? HelpTextStyle.Error : HelpTextStyle.Normal,
  className: css.block({}, props.className),
  hideOptionalSuffixLabel: props.hideOptionalSuffixLabel,
  required: props.validationConfig?.required,
  subText: props.displayText.subText,
});
