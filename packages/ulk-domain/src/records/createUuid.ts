const randomHex = (length: number) =>
  Math.floor(Math.random() * 16 ** length)
    .toString(16)
    .padStart(length, "0");

/**
 * A random UUID (version 4) for ids, not for secrets. `crypto.randomUUID` is missing on pages
 * without HTTPS, such as the app on a phone during development.
 */
export const createUuid = () => {
  const variant = "89ab"[Math.floor(Math.random() * 4)];
  return `${randomHex(8)}-${randomHex(4)}-4${randomHex(3)}-${variant}${randomHex(3)}-${randomHex(12)}`;
};

/** A UUID without hyphens, as the sales API expects ids created by the app. */
export const createCompactUuid = () => createUuid().replaceAll("-", "");
