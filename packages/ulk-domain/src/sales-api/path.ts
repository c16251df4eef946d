import { encodePathSegment } from "../http/buildUrl.ts";

/**
 * A path below the API's root. It is built when the request is sent, so that an invalid id rejects
 * the request like any other failure.
 */
export type Path = () => string;

/** Inserts ids into a path, each as one segment: path`orders/${orderId}/items`. */
export const path =
  (texts: TemplateStringsArray, ...ids: string[]): Path =>
  () =>
    String.raw({ raw: texts }, ...ids.map(encodePathSegment));
