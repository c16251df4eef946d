/*
 * Loads a showtime with its ticket prices and hands the offered tickets to LoadedTicketPicker,
 * inside a context that the header, rows and counter read. The load function returns no tickets:
 * the list is worked out from the domain's data on each draw, and Loaded gets it separately as its
 * data. Validation errors are kept here, and the same validate function goes to the proceed hook
 * and to a parent's ref, so both put their errors in one place.
 */
import { observer } from "mobx-react-lite";
import { useCallback, useId, useImperativeHandle, useMemo, useState } from "react";
import { checkShowtime, loadShowtime } from "ulk-domain/browsing";
import { logger } from "ulk-domain/logger";
import { getOrderShowtimeSeatCount } from "ulk-domain/order/contents";
import { loadShowtimeTickets } from "ulk-domain/order/prices";
import {
  getTicketPickerOptions,
  validateTicketSelections,
} from "ulk-domain/order/seats-and-tickets";
import type { TicketValidationError } from "ulk-domain/order/seats-and-tickets";
import { hasAllocatedSeating } from "ulk-domain/seats";
import { getFailedMessage } from "../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { useUnchanged } from "../../frame/hooks/useUnchanged.ts";
import { useShowtimeStandardOrderContext } from "../context/StandardOrderContextValue.ts";
import { LoadedTicketPicker } from "./LoadedTicketPicker.tsx";
import { ticketPickerDefaults, ticketPickerSchema } from "./TicketPicker.defaults.ts";
import type { TicketPickerProps } from "./TicketPicker.defaults.ts";
import { TicketPickerContext } from "./TicketPickerContext.ts";
import { useTicketProceed } from "./useTicketProceed.ts";

/**
 * One shared array, so clearing errors that are already clear sets the identical state and React
 * has nothing to draw.
 */
const noErrors: readonly TicketValidationError[] = [];

/** The tickets for a showtime, to choose how many of each. */
export const TicketPicker = observer((props: TicketPickerProps) => {
  const { displayText, subcomponents } = props;
  // Every row reads it, and the page around the picker is drawn with each choice.
  const config = useUnchanged(props.config);
  const { showtime, showtimeId } = useShowtimeStandardOrderContext();
  const componentId = useId();
  // Stays undefined while the showtime isn't there, which differs from an empty list: hasOptions
  // is false for both, but Loaded gets the two as different data.
  const options =
    showtime && getTicketPickerOptions(showtimeId, config.showTicketsInUnselectedAreaCategories);
  const hasOptions = Boolean(options?.length);
  const load = async (id: string) => {
    try {
      await Promise.all([loadShowtime(id), loadShowtimeTickets(id)]);
    } catch (error) {
      // The check starts for each failure, but is awaited only if this draw had options. Either
      // way the original error is thrown again, so Loaded learns of the failure.
      const check = checkShowtime(id, error);
      // Guests who see tickets read only what has become of the showtime. Others can retry at once.
      if (options) await check;
      throw error;
    }
  };

  const [errors, setErrors] = useState(noErrors);
  const clearErrors = useCallback(() => setErrors(noErrors), []);
  const [hadOptions, setHadOptions] = useState(hasOptions);
  // Sets state while drawing, so React draws again before showing errors that belong to the
  // earlier list. The comparison stops the loop: after one pass both values are equal.
  if (hadOptions !== hasOptions) {
    setHadOptions(hasOptions);
    clearErrors();
  }

  // Returns the result as well as storing its errors, since a caller can't read the new state
  // until the next draw.
  const validate = () => {
    const result = validateTicketSelections(showtimeId);
    setErrors(result.isValid ? noErrors : result.errors);
    return result;
  };
  const { handleProceed, captcha } = useTicketProceed({
    config,
    displayText,
    hasOptions,
    validate,
  });
  // Without a dependency list the handle is made anew with each draw, so a parent calls the
  // current validate and not one with an earlier showtimeId.
  useImperativeHandle(props.ref, () => ({ validateTicketSelections: validate, handleProceed }));

  // With allocated seating, 0 chosen seats makes this true and 2 make it false. It isn't true
  // before the showtime is there.
  const needsSeats =
    showtime && hasAllocatedSeating(showtimeId) && getOrderShowtimeSeatCount(showtimeId) === 0;
  // Goes to true once and stays there for as long as the picker is mounted. It tells seats that
  // have gone, which draw nothing, from seats that were never chosen, which throw below.
  const [hadSeats, setHadSeats] = useState(false);
  if (showtime && !needsSeats && !hadSeats) setHadSeats(true);

  // A new object here would draw each reader of the context again, so it changes only with one of
  // its parts.
  const context = useMemo(
    () => ({ config, displayText, subcomponents, componentId, showtimeId }),
    [config, displayText, subcomponents, componentId, showtimeId],
  );
  return (
    <TicketPickerContext value={context}>
      <Loaded
        load={load}
        args={[showtimeId]}
        data={options}
        skeleton={<subcomponents.Skeleton />}
        failed={getFailedMessage(props, "wx-ticket-picker-message")}
        onError={(error) => logger.error("Failed to load ticket prices.", error)}
      >
        {(tickets) => {
          // The order has ended, or its seats are gone, and the guest is about to leave the page.
          if (needsSeats && hadSeats) return null;
          if (needsSeats)
            throw new Error(
              "Cannot render the Ticket Picker in seat-first ordering mode when no seats have been selected.",
            );
          return (
            <LoadedTicketPicker
              tickets={tickets}
              errors={errors}
              onErrorsCleared={clearErrors}
              captcha={captcha}
              noStandardTicketsIconName={props.assets.noStandardTicketsIconName}
            />
          );
        }}
      </Loaded>
    </TicketPickerContext>
  );
});
TicketPicker.displayName = "TicketPicker";

export const WexelTicketPickerComponent = publicComponent(
  TicketPicker,
  ticketPickerDefaults,
  ticketPickerSchema,
);
