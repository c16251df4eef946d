import type { Member } from "../../sales-api/contract/members.ts";
import { getLastPayload } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";
import { getMember } from "./memberDetails.ts";

export const getBalanceType = (balanceTypeId: string) =>
  getLastPayload(stores.loyalty.data.balanceTypesById.get(balanceTypeId));

/** The main kind of points that members of this chain collect. */
const getPrimaryBalanceType = () =>
  [...stores.loyalty.data.balanceTypesById.values()]
    .map(getLastPayload)
    .find((balanceType) => balanceType?.isPrimary);

const getMemberBalances = () => getMember()?.balances ?? undefined;

export const getPrimaryBalance = (balances: Member["balances"] | undefined) => {
  const primaryId = getPrimaryBalanceType()?.id;
  return balances?.find(({ balanceTypeId }) => balanceTypeId === primaryId);
};

export const getMemberPrimaryBalance = () => getPrimaryBalance(getMemberBalances());

/** What units are worth in money, not rounded; undefined if they can't pay. */
export const getBalanceMonetaryValue = (units: number, paymentConversionRate?: number) =>
  // Ten places are enough for any rate, and cut off what binary fractions add.
  paymentConversionRate ? Number((units * paymentConversionRate).toFixed(10)) : undefined;
