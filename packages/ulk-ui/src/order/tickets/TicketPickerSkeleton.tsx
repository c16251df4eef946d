/*
 * Draws a grey outline of the ticket table while its data loads: one header and four rows, made by
 * the same cell function. It uses the table's own block names with a skeleton modifier, and needs
 * no picker context.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import type { CssBlock } from "../../frame/cssBlock.ts";
import { ticketPickerColumns } from "./TicketPickerContext.ts";
import "./TicketPicker.css";

const css = cssBlock("wx-ticket-picker");
const headerCss = cssBlock("wx-ticket-picker-table-header");
const bodyCss = cssBlock("wx-ticket-picker-table-body");
const rowCss = cssBlock("wx-ticket-picker-table-row");
const placeholderCss = cssBlock("wx-ticket-picker-skeleton-placeholder");
const skeleton = { skeleton: true };

/**
 * One width for each column, in the order of ticketPickerColumns.
 */
const header = ["medium", "medium", "medium", "small"];
const rows = [
  ["small", "x-small", "stepper-input", "small"],
  ["large", "medium", "stepper-input", "medium"],
  ["medium", "small", "stepper-input", "x-small"],
  ["medium", "x-small", "stepper-input", "small"],
];

/**
 * The price cell has the element name that the real row gives it, so this list can't be replaced
 * by ticketPickerColumns.
 */
const rowElements = ["item", "price-wrapper", "quantity", "subtotal"];

/**
 * Pairs names and sizes by position, so both lists need the same order and length. In the second
 * body row, "price-wrapper" is at index 1 and gets "medium".
 */
const drawCells = (block: CssBlock, elements: readonly string[], sizes: readonly string[]) =>
  elements.map((element, index) => (
    <div key={element} className={block.element(element)}>
      <div className={placeholderCss.block({ [sizes[index] ?? ""]: true }, "wx-skeleton")} />
    </div>
  ));

export const TicketPickerSkeleton = () => (
  <div className={css.block(skeleton)} aria-busy="true">
    <div className={headerCss.block(skeleton)}>
      {drawCells(headerCss, ticketPickerColumns, header)}
    </div>
    <div className={bodyCss.block(skeleton)}>
      {rows.map((sizes, index) => (
        <div key={index} className={rowCss.block(skeleton)}>
          {drawCells(rowCss, rowElements, sizes)}
        </div>
      ))}
    </div>
  </div>
);
TicketPickerSkeleton.displayName = "TicketPickerSkeleton";
