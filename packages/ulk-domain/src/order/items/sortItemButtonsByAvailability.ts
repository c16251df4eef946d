/*
 * Looks up once for each button why its item can't be ordered for the showtime, turns that into a
 * rank, and sorts by rank. Within a rank, the lower displayPriority goes first.
 */
import { keepList } from "../../stores/selector.ts";
import type { PricedItem } from "../../sales-api/contract/items.ts";
import { getItemAvailability } from "./itemAvailability.ts";
import { ItemUnavailableReason } from "./ItemUnavailableReason.ts";

/** What can be ordered soonest comes first. */
const ranks: Record<ItemUnavailableReason, number> = {
  [ItemUnavailableReason.NotApplicable]: 0,
  [ItemUnavailableReason.UnavailableModifiers]: 0,
  [ItemUnavailableReason.UnavailableForShowtime]: 1,
  [ItemUnavailableReason.UnavailableNow]: 2,
  [ItemUnavailableReason.SoldOut]: 3,
};

/** Buttons, modifiers or options in the order in which a guest sees them. */
export const sortItemButtonsByAvailability = (
  buttons: readonly PricedItem[],
  showtimeId?: string,
) => {
  const ranked = buttons.map((button) => {
    const { unavailableReason } = getItemAvailability(button.itemId, showtimeId);
    return { button, rank: ranks[unavailableReason] };
  });
  // Sorts the array that map has just made, so the caller's list keeps its order. With equal ranks
  // and priorities 5 and 2, the result is 0 || 3, which puts the second button first.
  ranked.sort(
    (one, other) =>
      one.rank - other.rank || one.button.displayPriority - other.button.displayPriority,
  );
  return keepList(ranked.map(({ button }) => button));
};
