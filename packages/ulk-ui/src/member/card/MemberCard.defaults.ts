/*
 * Sets the member card's default props, the checks for props from outside, and the prop type
 * derived from those checks. The three belong together: a new setting needs a default and a check.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { BarcodeType, barcodeTypeSchema } from "../../basics/barcode/Barcode.tsx";
import { headingLevelSchema, imageSizeSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import type { HeadingLevel } from "../../frame/vocabulary.ts";

/**
 * The casts type the barcode and the heading level as any allowed value, not just the one given.
 * The date format is in plain quotes, so JavaScript leaves its `${...}` for the i18n template to
 * fill: 14 March 2019 becomes 14/03/2019.
 */
export const memberCardDefaults = {
  config: {
    barcodeType: BarcodeType.QrCode as BarcodeType,
    showMemberPhoto: true,
    membershipHeadingLevel: "h2" as HeadingLevel,
  },
  displayText: {
    memberNameLabel: "Name",
    memberCardNumberLabel: "Card number",
    memberSinceLabel: "Member since",
    memberSinceDateFormat: "${membershipStartDate|d|DD/MM/YYYY}",
  },
  cdnOptions: { clubLogo: { height: 50 }, subscriptionLogo: { height: 50 } },
};

const { boolean, object } = validators;

/** Also for the button that opens the card. */
export const memberCardConfigChecks = {
  barcodeType: barcodeTypeSchema,
  showMemberPhoto: boolean(),
  /** For the logo of the club or subscription. */
  membershipHeadingLevel: headingLevelSchema,
};

/**
 * The text checks are built from the defaults, so a text added there is covered here as well.
 */
export const memberCardSchema = object({
  config: object(memberCardConfigChecks),
  displayText: textsSchema(memberCardDefaults.displayText),
  cdnOptions: object({ clubLogo: imageSizeSchema, subscriptionLogo: imageSizeSchema }),
});
export type MemberCardProps = CheckedBy<typeof memberCardSchema>;
