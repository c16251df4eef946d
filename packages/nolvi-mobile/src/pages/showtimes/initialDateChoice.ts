import { businessDateSchema, formatBusinessDate } from "ulk-domain/browsing";
import { BusinessDateChoice } from "ulk-ui/browsing/showtimes";

/** The day that a guest has looked at last, unless it is over. */
export const initialDateChoice = (storedBusinessDate?: string) => {
  const isUsable =
    storedBusinessDate !== undefined &&
    businessDateSchema(storedBusinessDate, () => {}, "") &&
    storedBusinessDate >= formatBusinessDate(new Date());
  return isUsable ? storedBusinessDate : BusinessDateChoice.Today;
};
