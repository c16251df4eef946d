/*
 * Tells a component whether the page is narrow, and renders it again when the answer of the media
 * query changes.
 */
import { useSyncExternalStore } from "react";

const narrowPage = "(max-width: 767.98px)";

const subscribe = (onChange: () => void) => {
  const query = window.matchMedia(narrowPage);
  query.addEventListener("change", onChange);
  return () => query.removeEventListener("change", onChange);
};
const isNarrow = () => window.matchMedia(narrowPage).matches;

/** Narrower than 768 pixels. */
export const useIsNarrowPage = () => useSyncExternalStore(subscribe, isNarrow);
