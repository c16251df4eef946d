/*
 * Sets out what the seat picker accepts and offers: the defaults of its props, the schema that
 * checks them, and the types. SeatPickerProps is derived from the schema, so a prop is added or
 * changed there and the type follows. The choice belongs to the caller, who passes in the selected
 * ids and hears of changes through the events.
 */
import type { ComponentType, Ref } from "react";
import type { DeepPartial } from "ulk-domain/records";
import type { Seat } from "ulk-domain/sales-api/contract";
import { seatPickerDataSchema } from "ulk-domain/seats";
import type { SeatMapData, SeatState } from "ulk-domain/seats";
import { validators } from "ulk-domain/validation";
import type { CheckedBy, SchemaCheck } from "ulk-domain/validation";
import { componentSlotSchema, refSchema } from "../../../frame/propChecks.ts";
import type { SeatPickerConfig } from "../../../frame/settings/defaultSeatPickerConfig.ts";
import type { SeatPickerDisplayText } from "../../../frame/settings/defaultSeatPickerDisplayText.ts";
import {
  seatPickerConfigSchema,
  seatPickerDisplayTextSchema,
} from "../../../frame/settings/seatPickerSchemas.ts";
import { SeatPickerLegend } from "../legend/SeatPickerLegend.tsx";
import type { SeatPickerLegendProps } from "../legend/SeatPickerLegend.tsx";
import type { SeatSelectionViolation } from "./selectionRules.ts";

const { array, boolean, fn, nonEmptyString, object, optional } = validators;

/**
 * Reached through the ref. The picker of an order calls it before saving, and goes no further
 * unless isValid is true.
 */
export interface SeatPickerHandle {
  /** Also shows what is wrong with the choice. */
  validateSeatSelections: () => {
    isValid: boolean;
    /**
     * Each violation carries the message that the guest reads, so a caller can tell which rule was
     * broken.
     */
    violatedRules: readonly SeatSelectionViolation[];
  };
}

/**
 * These objects exist once for the module, so they must not be changed in place.
 */
export const seatPickerDefaults = {
  data: undefined,
  selectedSeatIds: [],
  events: {},
  config: {},
  displayText: {},
  isDisabled: false,
  subcomponents: { SeatPickerLegend },
  ref: undefined,
};

/**
 * Where a schema is asserted twice, the first step drops its own type and the second claims the
 * one given. The compiler doesn't compare the two, so a change to a type such as SeatMapData has
 * to be repeated by hand in its schema. The order of the selected ids matters too: at the limit,
 * the seat chosen first is the one that gives way.
 */
export const seatPickerSchema = object({
  data: seatPickerDataSchema as SchemaCheck as SchemaCheck<SeatMapData>,
  /** In the order in which they were chosen. */
  selectedSeatIds: array({ items: nonEmptyString }),
  events: object({
    /** May answer false, also later, to leave the choice as it is. */
    onSeatClicked: optional(fn<(seatState: SeatState) => unknown>()),
    onSelectedSeatsChanged: optional(fn<(seats: readonly Seat[]) => void>()),
  }),
  /** Overrides the settings of all seat maps. */
  config: seatPickerConfigSchema as SchemaCheck as SchemaCheck<DeepPartial<SeatPickerConfig>>,
  displayText: seatPickerDisplayTextSchema as SchemaCheck as SchemaCheck<
    Partial<SeatPickerDisplayText>
  >,
  isDisabled: boolean(),
  subcomponents: object({
    SeatPickerLegend: componentSlotSchema as SchemaCheck as SchemaCheck<
      ComponentType<SeatPickerLegendProps>
    >,
  }),
  ref: optional(refSchema as SchemaCheck as SchemaCheck<Ref<SeatPickerHandle>>),
});

export type SeatPickerProps = CheckedBy<typeof seatPickerSchema>;
