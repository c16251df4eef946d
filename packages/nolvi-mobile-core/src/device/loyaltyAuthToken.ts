import type { MemberAuthToken } from "ulk-domain/sales-api/contract";
import { mobileCoreLogger } from "../logs/loggers.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";
import { getSecureValue, setSecureValue } from "./secureStorage.ts";

const key = PersistentStorageKeys.loyaltyAuthToken;

/** If the secure store fails, nobody is signed in, but the app works. */
export const getLoyaltyAuthToken = async () => {
  try {
    return (await getSecureValue(key)) as MemberAuthToken | undefined;
  } catch (error) {
    mobileCoreLogger.error("Cannot read the member's token.", error);
    return undefined;
  }
};

export const setLoyaltyAuthToken = (token?: MemberAuthToken) => setSecureValue(key, token);
