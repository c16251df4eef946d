/*
 * Hands a visit to the phone's calendar and passes to Apple's wallet, and keeps quiet about
 * outcomes that aren't failures for the guest.
 */
import {
  addEventToCalendar,
  addPassesToWallet,
  calendarEventCancelled,
  openWallet,
} from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { readCalendarFile } from "ulk-domain/order/completion";

/** Opens the phone's calendar with the visit from an iCalendar file. */
export const addToCalendar = async (file: Blob) => {
  // Outside the try, so a file that can't be read always rejects.
  const event = await readCalendarFile(await file.text());
  try {
    await addEventToCalendar(event);
  } catch (error) {
    if ((error as Error).message !== calendarEventCancelled) throw error;
  }
};

const toBase64 = (bytes: Uint8Array) => {
  let text = "";
  // One character for each byte, as btoa takes no character above 255. The single byte 1 gives
  // "AQ==".
  for (const byte of bytes) text += String.fromCharCode(byte);
  return btoa(text);
};

const alreadyAdded = 100;

/**
 * An error without JSON in its message counts as not added, so the caller rethrows the original
 * and not a parsing error.
 */
const isAlreadyAdded = (error: unknown) => {
  try {
    const { errorMessage } = error as { errorMessage: string };
    return (JSON.parse(errorMessage) as { code?: number }).code === alreadyAdded;
  } catch {
    return false;
  }
};

/** Offers all passes of an archive to Apple's wallet. */
export const addToAppleWallet = async (archive: Blob) => {
  // Loads the unzipping library at the first use.
  const { unzipSync } = await import("fflate");
  const files = unzipSync(new Uint8Array(await archive.arrayBuffer()));
  try {
    await addPassesToWallet(Object.values(files).map(toBase64));
  } catch (error) {
    if (!isAlreadyAdded(error)) throw error;
    mobileCoreLogger.info("Pass already added");
    openWallet();
  }
};
