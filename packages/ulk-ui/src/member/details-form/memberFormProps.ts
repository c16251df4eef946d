import type { Member } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import { formConfigDefaults, formEventsSchema } from "../../forms/form/formConfig.ts";
import { smallFormChecks } from "../small-form/smallFormProps.ts";

const { fn, object, optional } = validators;

export const memberFormButtonDefaults = {
  submitButton: formConfigDefaults.submitButton,
  cancelButton: { ...formConfigDefaults.cancelButton, show: false },
};

/** For the props that both forms for a member's details have, to be spread into a form's schema. */
export const memberFormChecks = {
  ...smallFormChecks,
  events: object({
    ...formEventsSchema,
    onAfterSuccessfulSubmit: optional(fn<(member: Member) => unknown>()),
  }),
};
