import { stores } from "../../stores/stores.ts";

const decode = (base64: string) =>
  Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));

/** The text carries its own key: it is hidden from a glance, not from anybody who wants to read it. */
const decrypt = async (text: string) => {
  const algorithm = { name: "AES-GCM", iv: decode(text.slice(18, 29)) };
  const usages: KeyUsage[] = ["encrypt", "decrypt"];
  const key = await crypto.subtle.importKey(
    "raw",
    decode(text.slice(1, 17)),
    algorithm,
    false,
    usages,
  );
  const bytes = await crypto.subtle.decrypt(algorithm, key, decode(text.slice(33)));
  return String.fromCharCode(...new Uint8Array(bytes));
};

/** The address that was last checked, and whether it was free. This app only reads what it finds. */
export const getEmailAvailability = async () => {
  const stored = stores.loyalty.data.emailAvailability;
  if (!stored) return undefined;
  try {
    return { ...stored, lastValidatedEmail: await decrypt(stored.lastValidatedEmail) };
  } catch {
    // The forms that ask for it must open all the same.
    return undefined;
  }
};

export const getLastValidatedEmail = async () => (await getEmailAvailability())?.lastValidatedEmail;
