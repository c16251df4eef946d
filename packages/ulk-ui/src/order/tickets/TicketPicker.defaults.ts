/*
 * Defines the public face of the ticket picker: its default props, the schema that checks them,
 * and the handle a page can use through the ref. The props type is derived from the schema, so the
 * two can't drift apart. The table's header, row and skeleton are slots, filled here with the
 * standard components and open to replacement.
 */
import type { Ref } from "react";
import { validators } from "ulk-domain/validation";
import type { CheckedBy, SchemaCheck } from "ulk-domain/validation";
import type { validateTicketSelections } from "ulk-domain/order/seats-and-tickets";
import { componentSlotSchema, refSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { ticketPickerConfig, ticketPickerConfigSchema } from "./ticketPickerConfig.ts";
import type { TicketPickerSubcomponents } from "./TicketPickerContext.ts";
import { TicketPickerSkeleton } from "./TicketPickerSkeleton.tsx";
import { TicketPickerTableHeader } from "./TicketPickerTableHeader.tsx";
import { TicketPickerTableRow } from "./TicketPickerTableRow.tsx";
import { ticketPickerDisplayText, ticketPickerTextsSchema } from "./ticketPickerDisplayText.ts";

export interface TicketPickerHandle {
  /** Also shows what is wrong with the choice. */
  validateTicketSelections: () => ReturnType<typeof validateTicketSelections>;
  /** Saves the tickets; false if the guest has to change something first. */
  handleProceed: () => Promise<boolean>;
}

/**
 * The icon names also serve as the template for the assets schema below, so a new asset has to be
 * added only here.
 */
export const ticketPickerDefaults = {
  config: ticketPickerConfig,
  displayText: ticketPickerDisplayText,
  assets: {
    failedToLoadDataIconName: "ticket-error-message",
    noStandardTicketsIconName: "ticket-error-message",
  },
  subcomponents: {
    Header: TicketPickerTableHeader,
    Row: TicketPickerTableRow,
    Skeleton: TicketPickerSkeleton,
  },
  ref: undefined,
};

const { object, optional } = validators;
/**
 * The check at run time is the same for each slot; the type argument only tells TypeScript which
 * props that slot's component takes. The step through plain SchemaCheck makes the cast possible.
 */
const slot = <Name extends keyof TicketPickerSubcomponents>() =>
  componentSlotSchema as SchemaCheck as SchemaCheck<TicketPickerSubcomponents[Name]>;

export const ticketPickerSchema = object({
  config: ticketPickerConfigSchema,
  displayText: ticketPickerTextsSchema,
  assets: textsSchema(ticketPickerDefaults.assets),
  subcomponents: object({
    Header: slot<"Header">(),
    Row: slot<"Row">(),
    Skeleton: slot<"Skeleton">(),
  }),
  ref: optional(refSchema as SchemaCheck as SchemaCheck<Ref<TicketPickerHandle>>),
});
/**
 * To change a prop, change the schema; this type follows.
 */
export type TicketPickerProps = CheckedBy<typeof ticketPickerSchema>;
