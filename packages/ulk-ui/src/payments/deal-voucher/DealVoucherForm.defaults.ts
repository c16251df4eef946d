/*
 * Holds what the deal voucher form is configured with: its default props, the schema that checks
 * them and the notifications for refused vouchers. The general parts come from the credentials
 * form and are spread in first, so that the entries for vouchers add to them. The field keys
 * `barcode` and `pin` link the defaults, the schema and the form's data.
 */
import { OrderErrorCode } from "ulk-domain/errors";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { formDisplayTextSchema } from "../../forms/form/formConfig.ts";
import type { FormHandle } from "../../forms/form/FormProps.ts";
import { FieldValidationType } from "../../frame/settings/fieldValidation.ts";
import { numberFieldValidationSchema } from "../../frame/settings/fieldValidationSchemas.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import {
  credentialsFormAssetsSchema,
  credentialsFormConfig,
  credentialsFormConfigSchema,
  credentialsFormSchema,
} from "../credentials/credentialsFormProps.ts";
import type { Refusals } from "../credentials/showRefusal.ts";
import { dealVoucherTagAssets } from "./dealVoucherTagAssets.ts";
import { dealVoucherTexts } from "./dealVoucherTexts.ts";

/**
 * `showRefusal` looks up the error's code here and falls back on `other` for codes that aren't
 * listed and for errors that aren't an `OrderError`. The first entry of a pair ends the
 * notification's id, as in "deal-voucher-form-error-voucher-expired", so renaming it changes an id
 * that tests or pages may look for. The second is a key of the texts, which the type checks.
 */
export const dealVoucherRefusals: Refusals<keyof typeof dealVoucherTexts> = {
  byCode: {
    [OrderErrorCode.VoucherCredentialsInvalid]: [
      "voucher-credentials-invalid",
      "errorVoucherCredentialsInvalidMessage",
    ],
    [OrderErrorCode.VoucherAlreadyAdded]: [
      "voucher-already-added",
      "errorVoucherAlreadyAddedMessage",
    ],
    [OrderErrorCode.VoucherExpired]: ["voucher-expired", "errorVoucherExpiredMessage"],
    [OrderErrorCode.VoucherInvalidForOrder]: [
      "voucher-invalid-for-order",
      "errorVoucherInvalidForOrderMessage",
    ],
    [OrderErrorCode.VoucherInvalidated]: ["voucher-invalidated", "errorVoucherInvalidatedMessage"],
    [OrderErrorCode.NoVoucherRedemptionsLeft]: [
      "no-voucher-redemption-left",
      "errorNoVoucherRedemptionsLeftMessage",
    ],
    [OrderErrorCode.DealNotAvailableOnSalesChannel]: [
      "deal-not-available-on-sale-channel",
      "errorDealNotAvailableOnSalesChannelMessage",
    ],
  },
  other: ["failed-to-add", "errorFailedToAddMessage"],
};

/**
 * The voucher texts come last and would replace a button label of the same key. `as const` keeps
 * literal types such as `required: true`, which the schema asks for.
 */
export const dealVoucherFormDefaults = {
  assets: dealVoucherTagAssets,
  config: {
    ...credentialsFormConfig,
    showTagList: true,
    validation: {
      barcode: { type: FieldValidationType.Text, required: true },
      pin: { type: FieldValidationType.Number, required: false },
    },
  },
  displayText: { submitButtonLabel: "Apply", cancelButtonLabel: "Cancel", ...dealVoucherTexts },
  events: {},
  children: undefined,
} as const;

/**
 * The keys have to be the camel-case names of the fields: `CredentialsFormField` turns "Barcode"
 * into `barcode` to find both its value and its validation.
 */
export const noVoucher = { barcode: "", pin: "" };
export type DealVoucherFormHandle = FormHandle<typeof noVoucher>;

const { any, boolean, isEqualTo, nonEmptyString, number, object, ofType, optional } = validators;

/**
 * `isEqualTo` fixes the type of the barcode field and that it is required. A page can limit its
 * length or format, the latter as a string or a `RegExp`, but can't make the code optional.
 */
export const dealVoucherFormSchema = object({
  ...credentialsFormSchema<typeof noVoucher>(),
  assets: textsSchema(dealVoucherTagAssets, credentialsFormAssetsSchema),
  config: object({
    ...credentialsFormConfigSchema,
    /** Whether the order's vouchers are listed below the form. */
    showTagList: boolean(),
    validation: object({
      barcode: object({
        type: isEqualTo(FieldValidationType.Text),
        required: isEqualTo(true),
        minLength: optional(number({ min: 0 })),
        maxLength: optional(number({ min: 1 })),
        format: optional(any([nonEmptyString, ofType("RegExp")])),
      }),
      pin: numberFieldValidationSchema,
    }),
  }),
  displayText: textsSchema(dealVoucherTexts, formDisplayTextSchema),
});
export type DealVoucherFormProps = CheckedBy<typeof dealVoucherFormSchema>;
