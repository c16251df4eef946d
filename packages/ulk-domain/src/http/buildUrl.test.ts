import { expect, it } from "vitest";
import { buildUrl } from "./buildUrl.ts";

it.each([
  { base: "https://a.test/cms", path: "/configuration", url: "https://a.test/cms/configuration" },
  { base: "https://a.test/cms/", path: "films", url: "https://a.test/cms/films" },
  { base: "https://a.test/cms", path: "", url: "https://a.test/cms" },
  {
    path: "https://a.test/media?id=1",
    query: { width: 3 },
    url: "https://a.test/media?id=1&width=3",
  },
  { path: "/app-info.json", url: "/app-info.json" },
  {
    path: "showtimes",
    query: { siteIds: ["a b", "c&d"], filmIds: [], date: undefined, at: null, page: 0, all: false },
    url: "showtimes?siteIds=a+b&siteIds=c%26d&page=0&all=false",
  },
  { path: "films/{id}/{id}", params: { id: "../$&?" }, url: "films/..%2F%24%26%3F/..%2F%24%26%3F" },
])("builds $url", ({ base, path, params, query, url }) => {
  expect(buildUrl(path, base, params, query)).toBe(url);
});

it.each([".", ".."])("rejects %s as an identifier", (id) => {
  expect(() => buildUrl("orders/{id}/customer", "https://a.test", { id })).toThrow(/identifier/);
});
