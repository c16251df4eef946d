/*
 * Starts a demo chain, requests its media over HTTP and compares the status, content type and body
 * with a table. Rows cover pictures, trailers, byte ranges and addresses that must not be found.
 */
import { afterAll, expect, it } from "vitest";
import { startDemoChain } from "../server/index.ts";

const chain = await startDemoChain();
afterAll(chain.stop);

/**
 * Rows that expect a 404 leave out the type, as errors are sent as JSON.
 */
interface Row {
  path: string;
  range?: string;
  status: number;
  type?: string;
  has?: string | RegExp;
}

const picture = { status: 200, type: "image/svg+xml" };
const clip = { path: "/media/trailers/ferry.mp4", type: "video/mp4" };

// A width of 300 gives a height of 450 at a ratio of 2 to 3. Range ends are included, so 4-7 is
// four bytes, and "-0" asks for none, hence 416. An encoded slash must not lead out of a folder.
it.each<Row>([
  { path: "/media/entity/get/FilmPosterGraphic/ferry?width=300", has: 'height="450"', ...picture },
  { path: "/media/entity/get/EventPosterGraphic/opera", has: 'height="600"', ...picture },
  { path: "/release/release-piano/media/TrailerVideo", status: 200, type: "video/mp4" },
  { path: "/media/trailers/ferry.m3u8", status: 200, type: "application/vnd.apple.mpegurl" },
  { path: "/media/trailers/moved.html", status: 200, type: "text/html" },
  { ...clip, range: "bytes=4-7", status: 206, has: /^ftyp$/ },
  { ...clip, range: "bytes=-0", status: 416 },
  { path: "/media/trailers/gone.mp4", status: 404 },
  { path: "/media/entity/get/FilmTrailerFull/ferry", status: 404 },
  { path: "/media/entity/get/ItemGraphic/unknown", status: 404 },
  { path: "/media/entity/get/ItemGraphic/..%2Flogo%2Fdark", status: 404 },
  { path: "/media/pictures/..%2Fpictures%2Flogo/dark.svg", status: 404 },
])("$path gives $status", async ({ path, range, status, type = "application/json", has = "" }) => {
  const response = await fetch(chain.url + path, { headers: range ? { range } : {} });
  expect(response.status).toBe(status);
  expect(response.headers.get("content-type")).toBe(type);
  expect(await response.text()).toMatch(has);
});
