/*
 * Defines the default settings of the order cart and the schema for its props, from which the type
 * of the props is derived. The cart also draws the order totals, so their defaults and checks are
 * spread into its own and both can be set in one place. The check for the texts is built from the
 * default texts, so a text added there is covered without a change to the schema.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { headingLevelSchema, imageSizeSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import type { HeadingLevel } from "../../frame/vocabulary.ts";
import {
  defaultOrderTotalsConfig,
  orderTotalsConfigChecks,
  orderTotalsEventChecks,
} from "../totals/OrderTotals.defaults.ts";

const { boolean, fn, nonEmptyString, object, optional } = validators;

/**
 * Written straight into the object below, "h2" would be inferred as a plain string, which is too
 * wide for a HeadingLevel.
 */
const h2: HeadingLevel = "h2";

/**
 * The totals come first, so a cart setting of the same name would win over theirs. Everything is
 * shown by default except itemOnlyTitle, which an app has to turn on. The two comment icons have
 * no default, and neither do the cart's own events.
 */
export const orderCartDefaults = {
  config: {
    ...defaultOrderTotalsConfig,
    actionButton: { show: true },
    filmTitle: { show: true, headingLevel: h2 },
    itemOnlyTitle: { show: false, headingLevel: h2 },
    tickets: { show: true, showActionButton: true },
    items: {
      show: true,
      showImage: true,
      showActionButton: true,
      showRemoveButton: true,
      showDeliveriesComment: true,
    },
    showLabels: true,
  },
  displayText: {
    removeItemButtonLabel: "Remove item",
    actionButtonLabel: "Next",
    ticketsSectionTitle: "Tickets",
    ticketsSectionActionButtonLabel: "Edit",
    itemOnlyTitle: "Your order",
    itemsSectionTitle: "Items",
    itemsSectionActionButtonLabel: "Add more",
    addItemDeliveriesCommentButtonLabel: "Add order comment",
    addItemDeliveriesCommentPromptTitle: "Order comment",
    changeItemDeliveriesCommentPromptTitle: "Edit order comment",
    itemDeliveriesCommentLabel: "Comment",
    itemDeliveriesCommentPromptSubmitButtonLabel: "Done",
    changeItemDeliveriesCommentButtonLabel: "Change",
    failedToSaveItemsMessage: "Sorry, something went wrong.",
    itemDeliveriesCommentRequiredMessage: "Please enter a comment.",
    itemDeliveriesCommentLengthMessage:
      "Your comment must contain less than ${maxLength} characters.",
  },
  assets: { actionButtonIconName: "chevron-right", removeItemButtonIconName: "trash" },
  cdnOptions: { itemImage: { width: 120 } },
  events: {},
};

/**
 * Both titles take the same two settings, so their level can be set even while they are hidden.
 */
const titleSchema = object({ show: boolean(), headingLevel: headingLevelSchema });

/**
 * Among the cart's own settings, whatever isn't optional here needs a default above, because the
 * cart can be used without any props. A new setting therefore goes into both objects, or is marked
 * optional and handled as possibly undefined where it is read.
 */
export const orderCartSchema = object({
  config: object({
    ...orderTotalsConfigChecks,
    actionButton: object({ show: boolean() }),
    filmTitle: titleSchema,
    /** Only above an order without showtimes. */
    itemOnlyTitle: titleSchema,
    tickets: object({ show: boolean(), showActionButton: boolean() }),
    items: object({
      show: boolean(),
      showImage: boolean(),
      showActionButton: boolean(),
      showRemoveButton: boolean(),
      /** The comment for the kitchen, if it has something to prepare. */
      showDeliveriesComment: boolean(),
    }),
    /** Titles of the sections, with their buttons. */
    showLabels: boolean(),
  }),
  displayText: textsSchema(orderCartDefaults.displayText),
  assets: object({
    actionButtonIconName: nonEmptyString,
    removeItemButtonIconName: nonEmptyString,
    addCommentButtonIconName: optional(nonEmptyString),
    changeCommentButtonIconName: optional(nonEmptyString),
  }),
  cdnOptions: object({ itemImage: imageSizeSchema }),
  events: object({
    ...orderTotalsEventChecks,
    /** The button shows a loading icon until the promise settles. */
    onActionButtonClicked: optional(fn<() => unknown>()),
    onTicketsActionButtonClicked: optional(fn<() => unknown>()),
    onItemsActionButtonClicked: optional(fn<() => unknown>()),
  }),
});

/**
 * Taken from the schema, so that the type and the check at runtime can't drift apart.
 */
export type OrderCartProps = CheckedBy<typeof orderCartSchema>;
