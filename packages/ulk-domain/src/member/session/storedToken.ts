import { configurationSettings } from "../../configuration/configurationSettings.ts";
import type { MemberAuthToken } from "../../sales-api/contract/member-account.ts";
import { decodeToken } from "../../sales-api/decodeToken.ts";
import { followOtherTab } from "./followOtherTab.ts";
import { isMemberSignedIn } from "./isMemberSignedIn.ts";

// All tabs of a browser share the stored token. Each remembers whose data it shows, and finds out whenever it
// reads the token that another tab has signed somebody in or out.

/** Undefined without a token. An invalid one belongs to nobody that the app knows. */
const getMemberId = (token?: MemberAuthToken) => {
  if (!token) return undefined;
  try {
    return decodeToken<{ sub: string }>(token.access_token, "No token.").sub ?? "";
  } catch {
    return "";
  }
};

let isFirstRead = true;
let shownMember: string | undefined;
let storing: Promise<unknown> = Promise.resolve();

/** Passes the session's token to the host app to store. Without one, the host removes the last. */
export const storeToken = (token?: MemberAuthToken) => {
  const store = async () => {
    await configurationSettings.data.loyalty.authentication.setToken?.(token);
    shownMember = getMemberId(token);
  };
  const stored = store();
  storing = stored.catch(() => {});
  return stored;
};

/** The session's token as the host app has it; undefined for a guest, and where members have cookies. */
export const readToken = async (): Promise<MemberAuthToken | undefined> => {
  const lastStoring = storing;
  await lastStoring;
  const token = await configurationSettings.data.loyalty.authentication.getToken?.();
  if (storing !== lastStoring) return readToken();
  const [previous, member] = [shownMember, getMemberId(token)];
  shownMember = member;
  if (!isFirstRead && previous !== member && (token || isMemberSignedIn()))
    followOtherTab(token !== undefined);
  isFirstRead = false;
  return token;
};

/** Whether no other token has been stored since, in any tab. */
export const isStored = async ({ refresh_token }: MemberAuthToken) =>
  (await readToken())?.refresh_token === refresh_token;
