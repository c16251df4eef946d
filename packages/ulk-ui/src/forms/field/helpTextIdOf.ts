/** Ties a control to what is said about it. */
export const helpTextIdOf = (controlId: string | undefined) => `${controlId}_help-text`;
