const randomBelow = (limit: number) => Math.floor(Math.random() * limit);

/**
 * A random UUID (version 4) that names things; never a secret. The platform's own maker is missing
 * on pages without a secure address, such as the app on a phone during development.
 */
export const createUuid = () =>
  "xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx".replaceAll(/[xy]/g, (place) =>
    (place === "x" ? randomBelow(16) : 8 + randomBelow(4)).toString(16),
  );

/** The same without hyphens, as the sales API takes ids made by the app. */
export const createCompactUuid = () => createUuid().replaceAll("-", "");
