/*
 * Holds the default settings of the cinema details and the schema that their props are checked by.
 * The checks for texts and assets are made from the defaults, and the type of the props is derived
 * from the schema, so the three change together.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { headingLevelSchema, imageSizeSchema } from "../../../frame/propChecks.ts";
import { textsSchema } from "../../../frame/settings/textsSchema.ts";
import type { HeadingLevel } from "../../../frame/vocabulary.ts";

/**
 * The site id has no default, so each use must give one. The phone label is a plain string: its
 * placeholder stays as written until the formatter fills it in, so its name must match the
 * parameter.
 */
export const siteDetailsDefaults = {
  displayText: {
    phoneNumberLabel: "Ph: ${phoneNumber}",
    failedToLoadDataTitle: "Sorry, something went wrong.",
    failedToLoadDataMessage: "Refresh your browser to try loading cinema again.",
    maxSitesSelectedErrorMessage: "Maximum number of cinemas pinned",
  },
  assets: { failedToLoadDataIconName: "generic-error-message" },
  cdnOptions: { heroBannerImage: { width: 1920 } },
  config: { siteNameHeadingLevel: "h1" as HeadingLevel, enableSiteSelection: false },
};

const { boolean, nonEmptyString, object, optional } = validators;

/**
 * Site selection may be left out, which counts as off.
 */
export const siteDetailsSchema = object({
  siteId: nonEmptyString,
  displayText: textsSchema(siteDetailsDefaults.displayText),
  assets: textsSchema(siteDetailsDefaults.assets),
  cdnOptions: object({ heroBannerImage: imageSizeSchema }),
  config: object({
    siteNameHeadingLevel: headingLevelSchema,
    /** Whether a star pins the cinema. */
    enableSiteSelection: optional(boolean()),
  }),
});
export type SiteDetailsProps = CheckedBy<typeof siteDetailsSchema>;
