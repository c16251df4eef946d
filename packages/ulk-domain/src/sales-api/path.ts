import { encodePathSegment } from "../http/buildUrl.ts";

/**
 * An address below the API's root, put together when it is asked: an id that can't stand in it
 * fails the request, as everything else does that goes wrong with one.
 */
export type Path = () => string;

/** Writes ids into a path, each as one segment: path`orders/${orderId}/items`. */
export const path =
  (texts: TemplateStringsArray, ...ids: string[]): Path =>
  () =>
    String.raw({ raw: texts }, ...ids.map(encodePathSegment));
