import { getFirstOrderShowtime } from "ulk-domain/order/contents";
import {
  isShowtimeStandardOrderContext,
  useStandardOrderContext,
} from "./StandardOrderContextValue.ts";

/** The showtime that is ordered here, or the order's first one. Use it in an observer. */
export const useOrderContextShowtimeId = () => {
  const value = useStandardOrderContext();
  return isShowtimeStandardOrderContext(value)
    ? value.showtimeId
    : getFirstOrderShowtime()?.showtimeId;
};
