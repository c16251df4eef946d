/*
 * Sets the defaults and the prop checks of the customer summary by extending those of the form
 * that it opens for changes. The form's values are spread first and the summary's own settings and
 * texts are added after them. The prop type is derived from the schema, so a new setting needs
 * both a default and a check here.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import {
  customerDetailsFormChecks,
  customerDetailsFormConfigChecks,
  customerDetailsFormDefaults,
  customerDetailsFormMessages,
} from "./CustomerDetailsForm.defaults.ts";
import { formDisplayTextSchema } from "../../forms/form/formConfig.ts";
import { CustomerDetailsFormFieldName } from "./customerDetailsFields.ts";

const { GivenName, FamilyName, PhoneNumber, Email } = CustomerDetailsFormFieldName;

const texts = {
  header: "Customer Details",
  changeButtonLabel: "Change",
  fieldSeparator: ", ",
  doneButtonLabel: "Done",
  formHeader: "Change details",
};

/**
 * config and displayText are merged one level down as well, since a plain override would drop all
 * the form's settings and texts.
 */
export const customerDetailsDefaults = {
  ...customerDetailsFormDefaults,
  config: {
    ...customerDetailsFormDefaults.config,
    summaryFields: [GivenName, FamilyName, PhoneNumber, Email],
    isDisabled: false,
  },
  displayText: { ...customerDetailsFormDefaults.displayText, ...texts },
};

const { array, boolean, object, oneOf } = validators;

export const customerDetailsSchema = object({
  ...customerDetailsFormChecks,
  config: object({
    ...customerDetailsFormConfigChecks,
    /** Both names give the whole name, and of an address only the first line is shown. */
    summaryFields: array({ items: oneOf(CustomerDetailsFormFieldName) }),
    /** The details can't be changed. */
    isDisabled: boolean(),
  }),
  displayText: textsSchema({ ...texts, ...customerDetailsFormMessages }, formDisplayTextSchema),
});

export type CustomerDetailsProps = CheckedBy<typeof customerDetailsSchema>;
