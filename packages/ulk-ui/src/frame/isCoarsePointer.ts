/** Whether the guest points with a finger. */
export const isCoarsePointer = () => globalThis.matchMedia?.("(pointer: coarse)").matches ?? false;
