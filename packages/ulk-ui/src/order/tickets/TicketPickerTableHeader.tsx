/*
 * Draws the column names with ids that the row cells point to through aria-labelledby. Both sides
 * build the id with columnHeadingId from the same componentId, so two pickers on a page don't
 * share ids.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { columnHeadingId, ticketPickerColumns, useTicketPicker } from "./TicketPickerContext.ts";

const css = cssBlock("wx-ticket-picker-table-header");

/** The columns' names, which name the cells for screen readers. */
export const TicketPickerTableHeader = () => {
  const { componentId, displayText } = useTicketPicker();
  // Keyed by column, so a column added to ticketPickerColumns needs a label here too.
  const labels = {
    item: displayText.tableColumnItemHeaderLabel,
    price: displayText.tableColumnPriceHeaderLabel,
    quantity: displayText.tableColumnQuantityHeaderLabel,
    subtotal: displayText.tableColumnSubtotalHeaderLabel,
  };
  return (
    <div className={css.block()}>
      {ticketPickerColumns.map((column) => (
        <span
          key={column}
          id={columnHeadingId(componentId, column)}
          className={css.element(column)}
        >
          {labels[column]}
        </span>
      ))}
    </div>
  );
};
TicketPickerTableHeader.displayName = "TicketPickerTableHeader";
