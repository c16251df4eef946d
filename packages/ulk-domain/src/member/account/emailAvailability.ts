import { stores } from "../../stores/stores.ts";

const decode = (base64: string) =>
  Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));

/** The text contains its own key, so the encryption doesn't protect it. */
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

/** The address that was last checked, and whether it was free. This app never writes it. */
const getEmailAvailability = async () => {
  const stored = stores.loyalty.data.emailAvailability;
  if (!stored) return undefined;
  try {
    return { ...stored, lastValidatedEmail: await decrypt(stored.lastValidatedEmail) };
  } catch {
    // The forms that use it must open anyway.
    return undefined;
  }
};

export const getLastValidatedEmail = async () => (await getEmailAvailability())?.lastValidatedEmail;
