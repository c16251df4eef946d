/*
 * Holds the defaults of the order's seat picker, the schema that its props are checked against,
 * and the types that follow from both. The defaults come first, because the schema reads their
 * texts and assets while the module loads. The props type is derived from the schema, so the check
 * at runtime and the one by the compiler have one source.
 */
import type { ComponentType, Ref } from "react";
import type { DeepPartial } from "ulk-domain/records";
import type { Seat } from "ulk-domain/sales-api/contract";
import type { SeatState } from "ulk-domain/seats";
import type { LoadingState } from "ulk-domain/stores";
import { validators } from "ulk-domain/validation";
import type { CheckedBy, SchemaCheck } from "ulk-domain/validation";
import { componentSlotSchema, refSchema } from "../../../frame/propChecks.ts";
import { captchaOverrideSchema } from "../../../frame/settings/captchaConfig.ts";
import type { SeatPickerConfig } from "../../../frame/settings/defaultSeatPickerConfig.ts";
import { seatSelectionTextNames } from "../../../frame/settings/seatSelectionTexts.ts";
import { orderSeatMapChecks } from "../../../frame/settings/seatPickerSchemas.ts";
import { checkEach, textsSchema } from "../../../frame/settings/textsSchema.ts";
import { SeatPickerLegend } from "../legend/SeatPickerLegend.tsx";
import type { SeatPickerLegendProps } from "../legend/SeatPickerLegend.tsx";
import type { SeatPickerHandle } from "../picker/SeatPicker.defaults.ts";

/**
 * What a parent can call through the ref: all that the seat map offers, and saving.
 */
export interface OrderSeatPickerHandle extends SeatPickerHandle {
  /** Saves the seats; false if the guest has to change something first. */
  handleProceed: () => Promise<boolean>;
}

/**
 * There is no entry for friendSeatIds or the captcha, which are optional and stay undefined unless
 * they are given. A text or icon added here is also handed to textsSchema below.
 */
export const orderSeatPickerDefaults = {
  config: { messageActionButton: { show: false } },
  displayText: {
    failedToLoadDataTitle: "Sorry, something went wrong.",
    failedToLoadDataMessage: "Refresh your browser to try loading seat options again.",
    soldOutTitle: "Sorry, this showtime has sold out.",
    soldOutMessage: "Please select a different showtime.",
    errorFailedToSaveTitle: "Failed to save seat selection!",
    errorFailedToSaveMessage: "Refresh your browser to try saving again.",
    errorFailedToReserveSelectedSeatsTitle: "Failed to reserve selected seats",
    errorFailedToReserveSelectedSeatsMessage:
      "Sorry, the seats you selected are no longer available. Please try again.",
    messageActionButtonLabel: "View showtimes",
  },
  assets: {
    failedToLoadDataIconName: "ticket-error-message",
    soldOutIconName: "ticket-error-message",
  },
  events: {},
  subcomponents: { SeatPickerLegend },
  ref: undefined,
};

const { array, boolean, fn, nonEmptyString, object, optional } = validators;

/**
 * Of the seat picker's settings only those with a check in orderSeatMapChecks are accepted, and
 * each may be given in part. The button's show is required in the type, and the defaults have a
 * value for it.
 */
type OrderSeatPickerConfig = DeepPartial<
  Pick<SeatPickerConfig, keyof typeof orderSeatMapChecks>
> & {
  messageActionButton: { show: boolean };
  captcha?: CheckedBy<typeof captchaOverrideSchema>;
};

/**
 * Where a check is cast twice, the compiler takes the stated type on trust and doesn't compare it
 * with the check. Such a type has to be changed together with its check, above all
 * OrderSeatPickerConfig with the config here.
 */
export const orderSeatPickerSchema = object({
  /** Seats of friends, which the map marks. */
  friendSeatIds: optional(array({ items: nonEmptyString })),
  config: object({
    ...orderSeatMapChecks,
    messageActionButton: object({
      /** On the message that the showtime is sold out. */
      show: boolean(),
    }),
    /** Protects saving. Only for a chain with a captcha. */
    captcha: optional(captchaOverrideSchema),
  }) as SchemaCheck as SchemaCheck<OrderSeatPickerConfig>,
  displayText: textsSchema(
    orderSeatPickerDefaults.displayText,
    checkEach(seatSelectionTextNames, optional(nonEmptyString)),
  ),
  assets: textsSchema(orderSeatPickerDefaults.assets),
  events: object({
    /** May answer false, also later, to leave the choice as it is. */
    onSeatClicked: optional(fn<(seatState: SeatState) => unknown>()),
    onSelectedSeatsChanged: optional(fn<(seats: readonly Seat[]) => void>()),
    onMessageActionButtonClicked: optional(fn<() => void>()),
    onSeatsLoadingStateChanged: optional(fn<(loadingState: LoadingState) => void>()),
  }),
  subcomponents: object({
    SeatPickerLegend: componentSlotSchema as SchemaCheck as SchemaCheck<
      ComponentType<SeatPickerLegendProps>
    >,
  }),
  ref: optional(refSchema as SchemaCheck as SchemaCheck<Ref<OrderSeatPickerHandle>>),
});
/**
 * A new prop is added to the schema and then appears here by itself.
 */
export type OrderSeatPickerProps = CheckedBy<typeof orderSeatPickerSchema>;
