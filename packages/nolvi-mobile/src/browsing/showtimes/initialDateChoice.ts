import { BusinessDateChoice, businessDateSchema, getToday } from "ulk-domain/browsing";

/** The day that the guest looked at last, unless it is over. */
export const initialDateChoice = (storedBusinessDate?: string) => {
  const isUsable =
    storedBusinessDate !== undefined &&
    businessDateSchema(storedBusinessDate, () => {}, "") &&
    storedBusinessDate >= getToday();
  return isUsable ? storedBusinessDate : BusinessDateChoice.Today;
};
