/*
 * Builds the public field component of a small form from a list of its fields. The name picks an
 * entry, which supplies the control, the key of its value in the form's data and the default
 * texts. The captcha is handled before that lookup, as it has neither an entry nor texts. Drawing
 * and defaults share the same lookup, so an unknown name fails alike in both.
 */
import { observer } from "mobx-react-lite";
import type { ComponentType } from "react";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { CaptchaField } from "../../forms/captcha/CaptchaField.tsx";
import type { CaptchaAction } from "../../forms/captcha/CaptchaWidgetProps.ts";
import { fieldBlockClassName, fieldInputClassName } from "../../forms/field/fieldClassNames.ts";
import type { FieldDisplayText } from "../../forms/field/fieldTexts.ts";
import { UnsupportedFieldNameError } from "../../forms/field/UnsupportedFieldNameError.ts";
import type { AutoCompleteToken } from "../../forms/input/AutoCompleteToken.ts";
import type { CssBlock } from "../../frame/cssBlock.ts";
import { displayTextValueSchema } from "../../frame/propChecks.ts";
import type { SmallFormControlProps } from "./smallFormControls.tsx";

/**
 * What the options say about one field; apart from the control itself, the entries are handed to
 * that control as props.
 */
export interface SmallFormField {
  /** Of the field's value in the form's data. */
  dataKey: string;
  Control: ComponentType<SmallFormControlProps>;
  displayText: FieldDisplayText;
  autoCompleteType?: AutoCompleteToken;
}

interface SmallFormFieldOptions<Name extends string> {
  displayName: string;
  css: CssBlock;
  /** What the form's captcha protects. */
  captchaAction: CaptchaAction;
  /** Called for each drawing, as the chain's settings may decide. */
  getFields: () => Record<Name, SmallFormField>;
}

const { nonEmptyString, object, optional } = validators;

const textsSchema = object({
  label: displayTextValueSchema,
  placeholder: optional(nonEmptyString),
  subText: optional(nonEmptyString),
  requiredMessage: optional(displayTextValueSchema),
  formatMessage: optional(displayTextValueSchema),
  lengthMessage: optional(displayTextValueSchema),
  rangeMessage: optional(displayTextValueSchema),
});

const schema = object({
  name: nonEmptyString,
  /** The captcha has none. */
  displayText: optional(textsSchema),
});
type FieldProps = CheckedBy<typeof schema>;

/** Creates the public component for the fields of one small form, which can all have a captcha. */
export const createSmallFormField = <Name extends string>(
  options: SmallFormFieldOptions<Name>,
): ComponentType<{ name: Name | "Captcha"; displayText?: Partial<FieldProps["displayText"]> }> => {
  const { displayName, css, captchaAction, getFields } = options;
  const getField = (name: string) => {
    // Widened to string keys, because the name comes from the host and may be none of the expected
    // ones.
    const fields: Record<string, SmallFormField> = getFields();
    // Checks own keys, as a name such as "constructor" would otherwise find something inherited.
    const field = Object.hasOwn(fields, name) ? fields[name] : undefined;
    if (!field) throw new UnsupportedFieldNameError(displayName, name);
    return field;
  };
  // Being an observer, the field is drawn again when observable settings that getFields reads have
  // changed.
  const Field = observer(({ name, displayText }: FieldProps) => {
    // Must come before getField, which would throw for this name unless the fields had an entry
    // for it.
    if (name === "Captcha")
      return (
        <CaptchaField
          id={fieldInputClassName(css, "captcha")}
          name="captcha"
          className={fieldBlockClassName(css, "captcha")}
          action={captchaAction}
        />
      );
    // Control is taken out so that the remaining entries can be spread as props. The texts follow
    // that spread, so those of the host win over the field's own.
    const { Control, ...field } = getField(name);
    return <Control css={css} {...field} displayText={displayText ?? field.displayText} />;
  });
  Field.displayName = displayName;

  const getDefaults = (given: object) => {
    // A missing name turns into the text "undefined", which getField then rejects as an
    // unsupported field name instead of failing in a less telling way.
    const name = String((given as { name?: unknown }).name);
    return { displayText: name === "Captcha" ? undefined : getField(name).displayText };
  };
  // The defaults are a function, because the texts depend on the name that the host gives.
  return publicComponent(Field, getDefaults, schema);
};
