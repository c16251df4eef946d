/*
 * Derives the event picker's defaults and schema from those of the general showtime picker, so
 * that texts, assets and events stay in step with it. siteDetails is taken out of the config on
 * both sides, because EventShowtimePicker sets it itself.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { textsSchema } from "../../../frame/settings/textsSchema.ts";
import { showtimePickerDefaults } from "../../showtimes/picker/ShowtimePicker.defaults.ts";
import {
  showtimePickerAssetsSchema,
  showtimePickerCdnOptionsSchema,
  showtimePickerConfigFields,
  showtimePickerEventFields,
  showtimePickerTextFields,
} from "../../showtimes/picker/showtimePickerSchema.ts";

const { siteDetails: _, ...config } = showtimePickerDefaults.config;

/**
 * filmDetails is spread again so that only its heading level changes; replacing the object would
 * drop its other settings.
 */
export const eventShowtimePickerDefaults = {
  ...showtimePickerDefaults,
  config: { ...config, filmDetails: { ...config.filmDetails, headingLevel: "h3" as const } },
};

const { array, nonEmptyString, object, optional } = validators;
const { siteDetails: _check, ...configFields } = showtimePickerConfigFields;

export const eventShowtimePickerSchema = object({
  eventId: nonEmptyString,
  /** Without one a message asks for it. */
  siteId: optional(nonEmptyString),
  /** By default those with showtimes. */
  filmIds: optional(array({ items: nonEmptyString })),
  config: object(configFields),
  displayText: textsSchema(showtimePickerDefaults.displayText, showtimePickerTextFields),
  assets: showtimePickerAssetsSchema,
  cdnOptions: showtimePickerCdnOptionsSchema,
  events: object(showtimePickerEventFields),
});
export type EventShowtimePickerProps = CheckedBy<typeof eventShowtimePickerSchema>;
