import type { MemberAuthToken } from "ulk-domain/sales-api/contract";
import { mobileCoreLogger } from "../logs/loggers.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";
import { readSecureValue, setSecureValue } from "./secureStorage.ts";

const key = PersistentStorageKeys.loyaltyAuthToken;

let lastToken: MemberAuthToken | undefined;

/** If the secure store fails, such as on a locked phone, the last token serves. At a start nobody is signed in then. */
export const getLoyaltyAuthToken = async () => {
  try {
    lastToken = (await readSecureValue(key)) as MemberAuthToken | undefined;
  } catch (error) {
    mobileCoreLogger.error("Cannot read the member's token.", error);
  }
  return lastToken;
};

export const setLoyaltyAuthToken = (token?: MemberAuthToken) => setSecureValue(key, token);
