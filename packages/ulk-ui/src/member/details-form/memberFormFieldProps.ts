/*
 * Describes the props of member form fields twice, as types for the compiler and as schemas for
 * the check at run time. `MemberFormFieldProps` is one loose shape for all fields, while
 * `memberFormFieldPropsSchema` is a choice of schemas that differ by `name` and ask for the texts
 * and config of that field. Each of them includes `commonMemberFieldChecks`. The custom
 * preferences section has its own schema, which is also one of the alternatives and from which its
 * props type is derived.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy, SchemaCheck } from "ulk-domain/validation";
import type { FieldDisplayText } from "../../forms/field/fieldTexts.ts";
import {
  dateFieldDisplayTextSchema,
  textFieldDisplayTextSchema,
} from "../../forms/field/fieldTexts.ts";
import type { CssBlock } from "../../frame/cssBlock.ts";
import { displayTextValueSchema } from "../../frame/propChecks.ts";
import {
  memberFormCheckboxFieldNames,
  MemberFormFieldName,
  memberFormTextFieldNames,
} from "./memberFormFields.ts";
import { GenderFieldType } from "./memberFormOptions.ts";
import type { GenderTexts } from "./memberFormOptions.ts";

/**
 * `commonMemberFieldChecks` lists the same props for the run time, so a change here needs one
 * there.
 */
export interface CommonMemberFieldProps {
  /** Shown, but can't be changed. */
  readonly?: boolean;
  enableValidatingIndicator?: boolean;
  validatingIconName?: string;
  /** Builds the class names of the form around the field. */
  classBuilder?: CssBlock;
}

/**
 * Texts and config are optional here because they depend on `name`, which this type doesn't
 * express. For example, the schema demands a `config` for Gender, but wants both `config` and
 * `displayText` undefined for Captcha.
 */
export interface MemberFormFieldProps extends CommonMemberFieldProps {
  name: MemberFormFieldName;
  /**
   * The gender texts are partial because only the Gender field has them.
   */
  displayText?: FieldDisplayText & Partial<GenderTexts> & { noSearchResultsFoundMessage?: string };
  config?: {
    /** How a date is typed, such as "DD/MM/YYYY". */
    mask?: string;
    /**
     * Read by the control for the primary site.
     */
    enableSearch?: boolean;
    /**
     * Read by the control for the gender, which shows radio buttons without it.
     */
    type?: GenderFieldType;
  };
  /** The value of a checked box; by default true. */
  checkedValue?: boolean;
}

const { any, boolean, fn, isEqualTo, nonEmptyString, object, oneOf, optional } = validators;

/**
 * `fn` carries the signatures of `CssBlock` into the types; at run time the parameters of a
 * function can't be checked.
 */
export const commonMemberFieldChecks = {
  readonly: optional(boolean()),
  enableValidatingIndicator: optional(boolean()),
  validatingIconName: optional(nonEmptyString),
  classBuilder: optional(
    object({ block: fn<CssBlock["block"]>(), element: fn<CssBlock["element"]>() }),
  ),
};

/**
 * Both texts are required. PrimarySite has them as optional and so spells them out instead of
 * spreading this.
 */
const question = { label: displayTextValueSchema, requiredMessage: displayTextValueSchema };
/**
 * For Gender and PrimarySite, the fields that can be a dropdown.
 */
const list = {
  placeholder: optional(nonEmptyString),
  noSearchResultsFoundMessage: optional(nonEmptyString),
};

/**
 * Both texts are mandatory, which the defaults in `customPreferencesTexts` satisfy.
 */
export const customPreferencesSectionSchema = object({
  ...commonMemberFieldChecks,
  name: oneOf([MemberFormFieldName.CustomPreferences]),
  displayText: object({
    /** A template with `maxSelection`. */
    maxSelectionsLabel: nonEmptyString,
    maxSelectionsMessage: nonEmptyString,
  }),
});
/**
 * Derived from the schema, so a change there also changes what the section's component accepts.
 */
export type CustomPreferencesSectionProps = CheckedBy<typeof customPreferencesSectionSchema>;

/** Each field has its own props, which only the check at run time tells apart. */
export const memberFormFieldPropsSchema = any([
  object({
    ...commonMemberFieldChecks,
    name: oneOf(memberFormTextFieldNames),
    displayText: textFieldDisplayTextSchema,
  }),
  object({
    ...commonMemberFieldChecks,
    name: oneOf(memberFormCheckboxFieldNames),
    displayText: object(question),
    checkedValue: optional(boolean()),
  }),
  object({
    ...commonMemberFieldChecks,
    name: oneOf([MemberFormFieldName.FavouriteGenres]),
    displayText: object(question),
  }),
  object({
    ...commonMemberFieldChecks,
    name: oneOf([MemberFormFieldName.DateOfBirth]),
    config: object({ mask: optional(nonEmptyString) }),
    displayText: dateFieldDisplayTextSchema,
  }),
  object({
    ...commonMemberFieldChecks,
    name: oneOf([MemberFormFieldName.PrimarySite]),
    config: object({ enableSearch: boolean() }),
    displayText: object({
      label: optional(displayTextValueSchema),
      requiredMessage: optional(displayTextValueSchema),
      ...list,
    }),
  }),
  object({
    ...commonMemberFieldChecks,
    name: oneOf([MemberFormFieldName.Gender]),
    config: object({ type: oneOf(GenderFieldType) }),
    displayText: object({
      ...question,
      ...list,
      femaleOptionLabel: nonEmptyString,
      maleOptionLabel: nonEmptyString,
      otherOptionLabel: nonEmptyString,
    }),
  }),
  object({
    ...commonMemberFieldChecks,
    name: oneOf([MemberFormFieldName.Captcha]),
    config: isEqualTo(undefined),
    displayText: isEqualTo(undefined),
  }),
  customPreferencesSectionSchema,
]) as SchemaCheck as SchemaCheck<MemberFormFieldProps>;
