const randomBelow = (limit: number) => Math.floor(Math.random() * limit);

/**
 * A random UUID (version 4) for ids, not for secrets. `crypto.randomUUID` is missing on pages
 * without HTTPS, such as the app on a phone during development.
 */
export const createUuid = () =>
  "xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx".replaceAll(/[xy]/g, (place) =>
    (place === "x" ? randomBelow(16) : 8 + randomBelow(4)).toString(16),
  );

/** A UUID without hyphens, as the sales API expects ids created by the app. */
export const createCompactUuid = () => createUuid().replaceAll("-", "");
