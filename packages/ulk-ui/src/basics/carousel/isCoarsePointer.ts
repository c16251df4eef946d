/** Whether the device is touched rather than pointed at. */
export const isCoarsePointer = () => globalThis.matchMedia?.("(pointer: coarse)").matches ?? false;
