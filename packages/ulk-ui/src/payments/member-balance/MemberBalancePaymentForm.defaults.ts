/*
 * Holds the default props of the member balance form and the schema that describes its props. The
 * schema takes its text keys from the same objects as the defaults, and the props type is derived
 * from the schema, so a new text or icon is added in one place.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { formDisplayTextSchema } from "../../forms/form/formConfig.ts";
import { headingLevelSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import type { HeadingLevel } from "../../frame/vocabulary.ts";
import { memberBalanceTexts } from "./memberBalanceTexts.ts";

/**
 * The assertion widens "h2" to all heading levels. The empty `events` is enough because its only
 * handler is optional.
 */
export const memberBalancePaymentFormDefaults = {
  config: { allowCustomAmount: true, headerHeadingLevel: "h2" as HeadingLevel },
  assets: {
    applyPaymentButtonLoadingIconName: "spinner",
    membershipIconName: "loyalty-card",
    paymentAppliedIconName: "check",
    failedToLoadDataIconName: "warning-circle",
  },
  events: {},
  displayText: { submitButtonLabel: "Apply", cancelButtonLabel: "Cancel", ...memberBalanceTexts },
};

const { boolean, fn, object, optional } = validators;

export const memberBalancePaymentFormSchema = object({
  config: object({
    /** Whether the member can pay less than possible. */
    allowCustomAmount: boolean(),
    headerHeadingLevel: headingLevelSchema,
  }),
  assets: textsSchema(memberBalancePaymentFormDefaults.assets),
  events: object({ onSignInButtonClicked: optional(fn()) }),
  displayText: textsSchema(memberBalanceTexts, formDisplayTextSchema),
});
export type MemberBalancePaymentFormProps = CheckedBy<typeof memberBalancePaymentFormSchema>;
