/*
 * Holds the default texts of the club membership display, with a schema and a props type that both
 * follow from them.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { textsSchema } from "../../frame/settings/textsSchema.ts";

/**
 * The placeholders must match the keys that the component passes to the template.
 */
export const memberClubMembershipDefaults = {
  displayText: { label: "Member type", format: "${clubLevelName}, ${clubName}" },
};

export const memberClubMembershipSchema = validators.object({
  displayText: textsSchema(memberClubMembershipDefaults.displayText),
});
export type MemberClubMembershipProps = CheckedBy<typeof memberClubMembershipSchema>;
