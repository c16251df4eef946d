import { followServerClock, followTimeOfResponse } from "../records/now.ts";

/** For `onResponse`: corrects the app's clock by the response's date. */
export const followDateHeader = ({ ok, headers }: Response, sentAt: number, receivedAt: number) => {
  // Errors and web pages may come from a proxy or a hotel's network.
  if (!ok || headers.get("content-type")?.includes("text/html")) return;
  const age = headers.get("age");
  const writtenAt = Date.parse(headers.get("date") ?? "") + Number(age) * 1000;
  // This is only the earliest possible time: the age may be hidden from the app, or hours old.
  const isFromCache = age !== null || /max-?age=[1-9]/.test(headers.get("cache-control") ?? "");
  if (isFromCache) followServerClock(writtenAt, Infinity);
  else followTimeOfResponse(writtenAt, sentAt, receivedAt);
};
