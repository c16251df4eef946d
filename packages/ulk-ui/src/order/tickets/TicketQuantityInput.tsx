import { observer } from "mobx-react-lite";
import { memo, useCallback, useDeferredValue } from "react";
import { getMatchingTicketCount } from "ulk-domain/order/contents";
import { isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import {
  getTicketDescription,
  getTicketLimits,
  TicketLimitStatus,
} from "ulk-domain/order/seats-and-tickets";
import { QuantityInput } from "../../forms/number/QuantityInput.tsx";
import { useI18n } from "../../frame/useUlkContext.ts";
import { useTicketPicker } from "./TicketPickerContext.ts";
import type { TicketPickerTableRowProps } from "./TicketPickerContext.ts";

type TicketQuantityInputProps = Omit<TicketPickerTableRowProps, "ticketType">;

const Stepper = memo(QuantityInput);

/** How many of a ticket the guest takes. */
export const TicketQuantityInput = observer((props: TicketQuantityInputProps) => {
  const { ticket, onTicketQuantityChanged } = props;
  const { showtimeId, config, displayText } = useTicketPicker();
  const i18n = useI18n();
  const { status, maxForCurrentTicketSelections } = getTicketLimits(showtimeId, ticket);
  const quantity = getMatchingTicketCount(showtimeId, ticket);
  const name = i18n.translatable(getTicketDescription(showtimeId, ticket));
  // Each choice changes the limits of all tickets. The tapped one is drawn first, the others after it.
  const limit = useDeferredValue(maxForCurrentTicketSelections);
  // There can be more than are allowed by now, and these can still be removed.
  const maximum = Math.max(limit, quantity);
  const isSoldOut = status === TicketLimitStatus.NotAllowed;
  const change = useCallback(
    (chosen: number) => onTicketQuantityChanged(ticket, chosen),
    [ticket, onTicketQuantityChanged],
  );
  return (
    <Stepper
      type={config.quantityInputType}
      value={quantity}
      min={0}
      max={maximum}
      disabled={isSoldOut || maximum === 0 || isOrderActionInProgress()}
      label={`${name}, ${displayText.tableColumnQuantityHeaderLabel}`}
      itemName={name}
      onChangeValue={change}
    />
  );
});
TicketQuantityInput.displayName = "TicketQuantityInput";
