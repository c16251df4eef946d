import { businessDateSchema, formatBusinessDate } from "ulk-domain/browsing";
import { now } from "ulk-domain/records";
import { BusinessDateChoice } from "ulk-ui/browsing/showtimes";

/** The day that the guest looked at last, unless it is over. */
export const initialDateChoice = (storedBusinessDate?: string) => {
  const isUsable =
    storedBusinessDate !== undefined &&
    businessDateSchema(storedBusinessDate, () => {}, "") &&
    storedBusinessDate >= formatBusinessDate(new Date(now()));
  return isUsable ? storedBusinessDate : BusinessDateChoice.Today;
};
