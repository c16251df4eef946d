/*
 * Works out the least and the greatest number of seats to pick, for the order and, unless seats
 * are picked first, for each area given.
 */
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { TicketingMode } from "../../configuration/vocabulary.ts";
import { selector } from "../../stores/selector.ts";
import { countAdmissionsInArea } from "./ticketRoom.ts";

/** If tickets are picked first, each area needs as many seats as they admit people there. */
export const getSeatSelectionLimits = selector(
  (showtimeId: string, areaCategoryIds: readonly string[]) => {
    const { maximumSeatsPerOrder, ticketingMode } = configurationSettings.data.order;
    const limits = { min: 1, max: maximumSeatsPerOrder };
    if (ticketingMode === TicketingMode.SeatFirst) return limits;
    const limitsPerAreaCategory = Object.fromEntries(
      areaCategoryIds.map((areaCategoryId) => {
        const admissions = countAdmissionsInArea(showtimeId, areaCategoryId);
        // Both ends are equal, so 2 admissions in an area ask for exactly 2 seats, and none allow
        // no seat there.
        return [areaCategoryId, { min: admissions, max: admissions }];
      }),
    );
    return { ...limits, limitsPerAreaCategory };
  },
);
