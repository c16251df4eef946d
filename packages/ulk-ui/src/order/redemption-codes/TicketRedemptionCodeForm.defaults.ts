/*
 * Defines the form's default props and the schema that describes them, and derives the props type
 * from that schema. Both build on the shared form config, to which they add the number, the PIN
 * and the switches for vouchers and cards. A new setting needs an entry in the schema and, unless
 * it is optional there, a default as well.
 */
import type { Ref } from "react";
import { validators } from "ulk-domain/validation";
import type { CheckedBy, SchemaCheck } from "ulk-domain/validation";
import {
  formButtonIconsSchema,
  formConfigDefaults,
  formConfigSchema,
  formDisplayTextSchema,
  formEventsSchema,
} from "../../forms/form/formConfig.ts";
import type { FormHandle } from "../../forms/form/FormProps.ts";
import { childrenSchema, refSchema } from "../../frame/propChecks.ts";
import { FieldValidationType } from "../../frame/settings/fieldValidation.ts";
import type { FieldCheck } from "../../frame/settings/fieldValidation.ts";
import { numberFieldValidationSchema } from "../../frame/settings/fieldValidationSchemas.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import { redemptionCodeFormTexts } from "./redemptionCodeFormTexts.ts";
import type { RedemptionCodeFormData } from "./TicketRedemptionCodeFormContext.ts";

export type TicketRedemptionCodeFormHandle = FormHandle<RedemptionCodeFormData>;

/**
 * Copied by spreading below, so the colour and `show` set for this form don't change the defaults
 * of other forms.
 */
const { cancelButton, submitButton } = formConfigDefaults;

/**
 * With a `minLength` of 4, "204" keeps the type and PIN fields away and "2040" lets them appear.
 * The texts are spread after `submitButtonLabel`, so a label of that name among them would win.
 */
export const redemptionCodeFormDefaults = {
  assets: {},
  config: {
    submitButton: { ...submitButton, color: ButtonColor.Secondary },
    cancelButton: { ...cancelButton, show: false },
    validation: {
      code: { type: FieldValidationType.Text, required: true, minLength: 4 },
      voucherPin: { type: FieldValidationType.Number, required: false },
    },
    attemptToAutomaticallyAddTickets: true,
    showFieldLabels: false,
    enableSearch: true,
    thirdPartyMemberCards: { enabled: true },
    vouchers: { showPinField: true },
  },
  displayText: { submitButtonLabel: "Add", ...redemptionCodeFormTexts },
  events: {},
  children: undefined,
} as const;

const { boolean, fn, isEqualTo, nonEmptyString, number, object, optional } = validators;

/**
 * `type` and `required` of the number are fixed values: a config can change its lengths and
 * format, but can't make it optional. A `minLength` of 0 is accepted, and then the other fields
 * show even while the number is empty, since 0 >= 0.
 */
export const redemptionCodeFormSchema = object({
  formId: optional(nonEmptyString),
  assets: object(formButtonIconsSchema),
  config: object({
    ...formConfigSchema,
    validation: object({
      /** The other fields appear once the number has `minLength` characters. */
      code: object({
        type: isEqualTo(FieldValidationType.Text),
        required: isEqualTo(true),
        minLength: number({ min: 0 }),
        maxLength: optional(number({ min: 1 })),
        format: optional(nonEmptyString),
        customValidation: optional(fn<FieldCheck>()),
      }),
      voucherPin: numberFieldValidationSchema,
    }),
    /** Adds the ticket itself if the voucher or card pays for only one kind. */
    attemptToAutomaticallyAddTickets: boolean(),
    showFieldLabels: boolean(),
    /** Whether the types can be searched. */
    enableSearch: boolean(),
    /** Whether cards of other memberships can be added. */
    thirdPartyMemberCards: object({ enabled: boolean() }),
    vouchers: object({ showPinField: boolean() }),
  }),
  displayText: textsSchema(redemptionCodeFormTexts, formDisplayTextSchema),
  events: object(formEventsSchema),
  /** The fields. */
  children: childrenSchema,
  ref: optional(refSchema as SchemaCheck as SchemaCheck<Ref<TicketRedemptionCodeFormHandle>>),
});
export type TicketRedemptionCodeFormProps = CheckedBy<typeof redemptionCodeFormSchema>;
