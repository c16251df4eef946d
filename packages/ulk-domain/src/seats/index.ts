export { hasAllocatedSeating } from "./hasAllocatedSeating.ts";
export { loadSeatAvailability } from "./loadSeatAvailability.ts";
export { loadSeatLayout, loadSeatLayoutForShowtime } from "./loadSeatLayout.ts";
export {
  getAreaCategories,
  getAreaCategory,
  getSeatLayout,
  getSeatLayoutAreaCategories,
  getShowtimeSeatAvailability,
} from "./seatLayouts.ts";
