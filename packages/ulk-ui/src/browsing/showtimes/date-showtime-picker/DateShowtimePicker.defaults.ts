import { BusinessDateChoice, businessDateSchema } from "ulk-domain/browsing";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import {
  displayTextValueSchema,
  displayTextValueSchemaWithActions,
} from "../../../frame/propChecks.ts";
import { textsSchema } from "../../../frame/settings/textsSchema.ts";
import { showtimePickerDefaults } from "../picker/ShowtimePicker.defaults.ts";
import {
  showtimePickerAssetsSchema,
  showtimePickerCdnOptionsSchema,
  showtimePickerConfigFields,
  showtimePickerEventFields,
  showtimePickerTextFields,
} from "../picker/showtimePickerSchema.ts";

/** What parts of the texts can do when they are tapped. */
export const DateShowtimePickerInternalAction = { NavigateToDate: "NavigateToDate" } as const;

const { NavigateToDate } = DateShowtimePickerInternalAction;
const notOnThisDate = "This movie is not available on this date.";

export const dateShowtimePickerDefaults = {
  ...showtimePickerDefaults,
  config: {
    ...showtimePickerDefaults.config,
    actionButton: { show: true, showOnMessage: true },
    datePicker: { show: true, selectedBusinessDate: BusinessDateChoice.Today },
    allFilmsToggle: { show: true, initialValue: false },
  },
  displayText: {
    ...showtimePickerDefaults.displayText,
    actionButtonLabel: "Add cinemas",
    nextShowtimeForSiteOnDateMessage: [
      { text: `${notOnThisDate} Next screening is on the ` },
      { text: "${nextScreeningDate|d|Do of MMMM}", internalAction: NavigateToDate },
      { text: "." },
    ],
    lastShowtimeForSiteOnDateMessage: [
      { text: `${notOnThisDate} Last screening is on the ` },
      { text: "${lastScreeningDate|d|Do of MMMM}", internalAction: NavigateToDate },
      { text: "." },
    ],
    allFilmsToggleLabel: "Show all films",
    datePickerDateFormat: [
      { text: "${date|d|ddd}", className: "wx-date-picker-date__day-of-week" },
      { text: "${date|d|D}", className: "wx-date-picker-date__day-of-month" },
      { text: "${date|d|MMM}", className: "wx-date-picker-date__month" },
    ],
    datePickerTodayDateFormat: "Today",
  },
};

const { any, array, boolean, fn, nonEmptyString, object, oneOf, optional } = validators;

const messageSchema = displayTextValueSchemaWithActions([NavigateToDate]);

export const dateShowtimePickerSchema = object({
  /** Only these films; without them all that are shown on the date. */
  filmIds: optional(array({ items: nonEmptyString })),
  /** By default those that the guest has chosen. */
  siteIds: optional(array({ items: nonEmptyString })),
  config: object({
    ...showtimePickerConfigFields,
    datePicker: object({
      show: boolean(),
      /** The date to begin with, also after the cinemas have changed. */
      selectedBusinessDate: any([oneOf(BusinessDateChoice), businessDateSchema]),
    }),
    /** Lets guests see films that aren't shown on the date. Not offered for given films. */
    allFilmsToggle: object({
      show: boolean(),
      initialValue: boolean(),
      /** Leaves out films that the cinemas never show. */
      filterToSelectedSites: optional(boolean()),
    }),
  }),
  displayText: textsSchema(dateShowtimePickerDefaults.displayText, {
    ...showtimePickerTextFields,
    nextShowtimeForSiteOnDateMessage: messageSchema,
    lastShowtimeForSiteOnDateMessage: messageSchema,
    datePickerDateFormat: displayTextValueSchema,
    datePickerTodayDateFormat: displayTextValueSchema,
  }),
  assets: showtimePickerAssetsSchema,
  cdnOptions: showtimePickerCdnOptionsSchema,
  events: object({
    ...showtimePickerEventFields,
    /** Also for dates that the picker selects by itself. */
    onDateClicked: optional(fn<(businessDate: string) => void>()),
  }),
});
export type DateShowtimePickerProps = CheckedBy<typeof dateShowtimePickerSchema>;
