import { existsSync, readFileSync } from "node:fs";
import type { IncomingHttpHeaders } from "node:http";
import { extname } from "node:path";
import { HttpResponse, notFound } from "../chain/operations.ts";
import { pathTo } from "./folder.ts";

const contentTypes: Record<string, string> = {
  ".html": "text/html",
  ".m3u8": "application/vnd.apple.mpegurl",
  ".m4s": "video/iso.segment",
  ".mp4": "video/mp4",
};

/** The first and last requested byte, or undefined for the whole file. */
const rangeIn = (header: string | undefined, size: number) => {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header ?? "") ?? [];
  if (!from && !to) return undefined;
  // Without a start, the number is how many bytes to send from the end.
  const first = from ? Number(from) : Math.max(0, size - Number(to));
  const last = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return from && to && Number(to) < first ? undefined : { first, last };
};

/** A file of `trailers`, or the requested part: some players need range requests. */
export const sendTrailer = (file: string, { range: header }: IncomingHttpHeaders) => {
  const contentType = contentTypes[extname(file)];
  const path = pathTo("trailers", file);
  if (!contentType || !/^[\w-]+\.\w+$/.test(file) || !existsSync(path))
    throw notFound(`trailer ${file}`);

  const content = readFileSync(path);
  const size = content.length;
  const send = (body: Uint8Array, status: number, headers: Record<string, string> = {}) =>
    new HttpResponse(
      body,
      {
        "Content-Type": contentType,
        "Content-Length": String(body.length),
        "Accept-Ranges": "bytes",
        ...headers,
      },
      status,
    );

  const range = rangeIn(header, size);
  if (!range) return send(content, 200);
  const { first, last } = range;
  return first < size
    ? send(content.subarray(first, last + 1), 206, {
        "Content-Range": `bytes ${first}-${last}/${size}`,
      })
    : send(new Uint8Array(), 416, { "Content-Range": `bytes */${size}` });
};
