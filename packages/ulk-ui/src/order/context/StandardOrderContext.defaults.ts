import {
  deliveryScheduleSchema,
  immediateScheduleSchema,
  ItemDeliveryMode,
  itemDeliveryMethodSchema,
  onRequestScheduleSchema,
} from "ulk-domain/order/deliveries";
import { ItemDeliveryMethod } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { childrenSchema, displayTextValueSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { orderContextTexts } from "./orderContextTexts.ts";
import { StandardOrderContextType } from "./StandardOrderContextValue.ts";

export const standardOrderContextDefaults = {
  config: {
    itemDeliveries: { defaultMode: ItemDeliveryMode.Pickup, enableDeliveryModePreview: false },
  },
  displayText: {
    ...orderContextTexts,
    failedToLoadDataTitle: "Sorry, something went wrong",
    failedToLoadDataMessage: "Refresh your browser to try again",
  },
  assets: {
    futureAdvanceBookingPeriodIconName: "ticket-error-message",
    failedToLoadDataIconName: "ticket-error-message",
    noShowtimeForScreenIconName: "ticket-error-message",
  },
  events: {},
};

const { any, array, boolean, fn, isEqualTo, nonEmptyString, object, oneOf, optional } = validators;

const inSeat = {
  method: isEqualTo(ItemDeliveryMethod.InSeatDelivery),
  schedule: deliveryScheduleSchema,
};

const common = {
  config: object({
    itemDeliveries: object({
      /** Narrows down the methods that the cinema offers. */
      availableMethods: optional(array({ items: itemDeliveryMethodSchema })),
      /** Where food is brought, if the app knows it, as from a scanned code. */
      delivery: optional(
        any([
          object({ ...inSeat, seatId: nonEmptyString }),
          object({ ...inSeat, rowLabel: nonEmptyString, seatLabel: nonEmptyString }),
          object({
            method: isEqualTo(ItemDeliveryMethod.CustomLocationDelivery),
            schedule: immediateScheduleSchema,
            locationName: nonEmptyString,
          }),
        ]),
      ),
      pickup: optional(
        object({
          serviceAreaPickupSchedule: any([immediateScheduleSchema, onRequestScheduleSchema]),
        }),
      ),
      /** Until the guest chooses one. */
      defaultMode: oneOf(ItemDeliveryMode),
      /** Shows the menu for deliveries also while none is possible. */
      enableDeliveryModePreview: optional(boolean()),
    }),
  }),
  displayText: textsSchema(standardOrderContextDefaults.displayText, {
    futureAdvanceBookingPeriodMessage: displayTextValueSchema,
    futureAdvanceBookingPeriodTodayMessage: displayTextValueSchema,
    failedToLoadDataMessage: displayTextValueSchema,
  }),
  assets: textsSchema(standardOrderContextDefaults.assets),
  events: object({
    /** Messages have a button only if this is given. */
    onMessageActionButtonClicked: optional(fn<() => void>()),
  }),
};

const messageSchema = object({
  displayText: common.displayText,
  assets: common.assets,
  events: common.events,
});
export type StandardOrderContextMessageSettings = CheckedBy<typeof messageSchema>;

const shared = { ...common, children: childrenSchema };

export const standardOrderContextSchema = any([
  object({
    type: isEqualTo(StandardOrderContextType.Showtime),
    showtimeId: nonEmptyString,
    /** The guest still chooses here whether to buy or to reserve. */
    isChoosingBookingMode: optional(boolean()),
    ...shared,
  }),
  object({
    type: isEqualTo(StandardOrderContextType.Site),
    siteId: nonEmptyString,
    /** Tables in the cinema that have a menu of their own. */
    siteOrderLocationId: optional(nonEmptyString),
    /** The auditorium in which the guest sits. */
    screenId: optional(nonEmptyString),
    ...shared,
  }),
  object({
    type: isEqualTo(StandardOrderContextType.ParentOrder),
    siteId: nonEmptyString,
    /** The completed order that food is added to. */
    parentOrderId: nonEmptyString,
    ...shared,
  }),
]);
export type StandardOrderContextProps = CheckedBy<typeof standardOrderContextSchema>;
