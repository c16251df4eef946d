import { use } from "react";
import type { ComponentType } from "react";
import type { TicketOption } from "ulk-domain/order/contents";
import type { TicketType } from "ulk-domain/sales-api/contract";
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type { TicketPickerConfig } from "./ticketPickerConfig.ts";
import type { TicketPickerTexts } from "./ticketPickerDisplayText.ts";

export interface TicketPickerTableRowProps {
  ticket: TicketOption;
  ticketType: TicketType;
  onTicketQuantityChanged: (ticket: TicketOption, quantity: number) => void;
}

/** An app can draw these parts of the picker itself. */
export interface TicketPickerSubcomponents {
  Header: ComponentType;
  Row: ComponentType<TicketPickerTableRowProps>;
  Skeleton: ComponentType;
}

/** What the parts of one ticket picker share. */
interface TicketPickerContextValue {
  config: TicketPickerConfig;
  displayText: TicketPickerTexts;
  subcomponents: TicketPickerSubcomponents;
  /** Begins the ids of the column headings. */
  componentId: string;
  showtimeId: string;
}

export const TicketPickerContext = createComponentContext<TicketPickerContextValue>();

export const useTicketPicker = () => use(TicketPickerContext);

/** The columns of the table, in their order. */
export const ticketPickerColumns = ["item", "price", "quantity", "subtotal"] as const;
type Column = (typeof ticketPickerColumns)[number];

export const columnHeadingId = (componentId: string, column: Column) =>
  `${componentId}-ticket-picker-header-${column}`;
