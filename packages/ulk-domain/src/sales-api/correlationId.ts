import { sessionStorageOrMemory } from "../records/browserStorage.ts";
import { decodeToken } from "./decodeToken.ts";

const sessionIdKey = "WexelUlkapiClient::session-id";

const idLength = 7;
const alphabet = "0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";

const createId = () => {
  let id = "";
  while (id.length < idLength)
    for (const byte of crypto.getRandomValues(new Uint8Array(idLength)))
      // Six bits have two values too many, which are dropped to favour no character.
      id += alphabet[byte % 64] ?? "";
  return id.slice(0, idLength);
};

/** One id for the whole browser session, even after the page reloads. */
const getSessionId = () => {
  const stored = sessionStorageOrMemory.getItem(sessionIdKey);
  if (stored) return stored;
  const id = createId();
  try {
    sessionStorageOrMemory.setItem(sessionIdKey, id);
  } catch {
    // With a full storage, the server's logs just show several sessions.
  }
  return id;
};

/** Its key is a URL on the token issuer's domain, which differs for each chain. */
const findDeviceClaim = (claims: Partial<Record<string, string>>, name: string) =>
  Object.entries(claims).find(([key]) => /^https?:/.test(key) && key.endsWith(`/${name}`))?.[1];

/** Product, device, session and request, to find a request in the logs of all servers. */
export const createCorrelationId = (bearerToken: string, clientId: string): string => {
  const claims = decodeToken<Record<string, string>>(
    bearerToken,
    "Failed to decode and parse auth token.",
  );
  const product = findDeviceClaim(claims, "productCode") ?? clientId;
  const device = findDeviceClaim(claims, "workstationId") ?? (claims.sub || undefined);
  if (device === undefined) throw new Error("Cannot find user ID (sub) property from auth token.");
  return [product.replaceAll(".", ""), device.replaceAll("|", ""), getSessionId(), createId()].join(
    "-",
  );
};
