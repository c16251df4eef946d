import { validators } from "ulk-domain/validation";
import type { SchemaCheck } from "ulk-domain/validation";
import type { FieldDisplayText } from "../../forms/field/fieldTexts.ts";
import {
  dateFieldDisplayTextSchema,
  textFieldDisplayTextSchema,
} from "../../forms/field/fieldTexts.ts";
import type { CssBlock } from "../../frame/cssBlock.ts";
import { displayTextValueSchema } from "../../frame/propChecks.ts";
import { GenderFieldType } from "./GenderFieldType.ts";
import {
  memberFormCheckboxFieldNames,
  MemberFormFieldName,
  memberFormTextFieldNames,
} from "./memberFormFields.ts";
import type { GenderTexts } from "./memberFormOptions.ts";

/** What every field of a member takes. */
export interface CommonMemberFieldProps {
  /** Shown, but not to be changed. */
  readonly?: boolean;
  enableValidatingIndicator?: boolean;
  validatingIconName?: string;
  /** Names the classes of the form that the field is in. */
  classBuilder?: CssBlock;
}

export interface MemberFormFieldProps extends CommonMemberFieldProps {
  name: MemberFormFieldName;
  displayText?: FieldDisplayText & Partial<GenderTexts> & { noSearchResultsFoundMessage?: string };
  config?: {
    /** How a date is typed, such as "DD/MM/YYYY". */
    mask?: string;
    enableSearch?: boolean;
    type?: GenderFieldType;
  };
  /** What a ticked box stands for; yes unless given. */
  checkedValue?: boolean;
}

const { any, boolean, fn, isEqualTo, nonEmptyString, object, oneOf, optional } = validators;

const shape = (names: readonly MemberFormFieldName[], checks: Record<string, SchemaCheck> = {}) =>
  object({
    name: oneOf(names),
    readonly: optional(boolean()),
    enableValidatingIndicator: optional(boolean()),
    validatingIconName: optional(nonEmptyString),
    classBuilder: optional(object({ block: fn(), element: fn() })),
    ...checks,
  });

const question = { label: displayTextValueSchema, requiredMessage: displayTextValueSchema };
const list = {
  placeholder: optional(nonEmptyString),
  noSearchResultsFoundMessage: optional(nonEmptyString),
};

export const memberFormFieldPropsSchema = any([
  shape(memberFormTextFieldNames, { displayText: textFieldDisplayTextSchema }),
  shape(memberFormCheckboxFieldNames, {
    displayText: object(question),
    checkedValue: optional(boolean()),
  }),
  shape([MemberFormFieldName.FavouriteGenres], { displayText: object(question) }),
  shape([MemberFormFieldName.DateOfBirth], {
    config: object({ mask: optional(nonEmptyString) }),
    displayText: dateFieldDisplayTextSchema,
  }),
  shape([MemberFormFieldName.PrimarySite], {
    config: object({ enableSearch: boolean() }),
    displayText: object({
      label: optional(displayTextValueSchema),
      requiredMessage: optional(displayTextValueSchema),
      ...list,
    }),
  }),
  shape([MemberFormFieldName.Gender], {
    config: object({ type: oneOf(GenderFieldType) }),
    displayText: object({
      ...question,
      ...list,
      femaleOptionLabel: nonEmptyString,
      maleOptionLabel: nonEmptyString,
      otherOptionLabel: nonEmptyString,
    }),
  }),
  shape([MemberFormFieldName.Captcha], {
    config: isEqualTo(undefined),
    displayText: isEqualTo(undefined),
  }),
  shape([MemberFormFieldName.CustomPreferences], {
    displayText: object({
      maxSelectionsLabel: nonEmptyString,
      maxSelectionsMessage: nonEmptyString,
    }),
  }),
]);
