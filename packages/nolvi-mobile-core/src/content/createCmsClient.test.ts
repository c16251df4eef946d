/*
 * Runs the client against a replaced `fetch`, so that both the requests it makes and its handling
 * of answers can be checked without a network. The tests cover the addresses and headers, answers
 * that leave the known document valid, and bodies that must be refused.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { createCmsClient } from "./createCmsClient.ts";

const fetched = vi.spyOn(globalThis, "fetch");
// Each test sets its own answers, and none may be left over from the one before.
beforeEach(() => fetched.mockReset());

const { salesChannel, theme, seatMap } = createCmsClient({
  apiUrl: "https://content.test/cms",
  salesChannel: "Mobile",
  correlationId: "abc",
});
const address = "https://content.test/cms/api/v1/sales-channels/mobile";
const jsonType = { headers: { "content-type": "application/json" } };
const known = { entityTag: "a", title: "Films" };

it("asks under the sales channel, for one language or theme where there are several", async () => {
  // A new response for each call, as a body can be read only once and this test makes three
  // requests.
  fetched.mockImplementation(async () =>
    Response.json({ title: "Films" }, { headers: { ETag: "a" } }),
  );
  expect(await salesChannel.getLanguageText()).toEqual(known);
  await seatMap.getLanguageText("fr-CA");
  await theme.get("Summer & sea");
  expect(fetched.mock.calls.map(([url]) => url)).toEqual([
    `${address}/language-text`,
    `${address}/seat-map/language-text?languageTag=fr-CA`,
    `${address}/theme?name=Summer+%26+sea`,
  ]);
  expect(new Headers(fetched.mock.lastCall?.[1]?.headers).get("CorrelationId")).toBe("abc");
});

// A 304 isn't `ok`, so even the equal tag "a" takes the path for a missing body. Tag "b" must give
// a copy that carries it, with the known title.
it.each([
  ["the known one for an answer without a body", "a", known],
  ["the known one with a new tag", "b", { ...known, entityTag: "b" }],
])("gives %s", async (_, ETag, expected) => {
  fetched.mockResolvedValue(new Response(null, { status: 304, headers: { ETag } }));
  expect(await salesChannel.getConfiguration(known)).toEqual(expected);
});

it("fails for an answer without a body when nothing is known", async () => {
  fetched.mockResolvedValue(new Response(null, { status: 304 }));
  await expect(salesChannel.getConfiguration()).rejects.toMatchObject({ statusCode: 304 });
});

it("takes no web page for a document", async () => {
  const headers = { "content-type": "text/html" };
  // The status is 200 and a document is known, yet the call must fail: falling back to the known
  // one would hide that the answer came from elsewhere.
  fetched.mockResolvedValue(new Response("<h1>Welcome to our hotel</h1>", { headers }));
  await expect(salesChannel.getConfiguration(known)).rejects.toThrow("is no document");
});

it("gives the texts of each language as they were sent", async () => {
  // Braces, quotes and a backslash inside a text must come through as text, and a language that is
  // null must stay so.
  const sent = {
    languageText: {
      en: { shared: { heading: 'A "{film}" \\', none: {} } },
      "fr-CA": { shared: { heading: "Séance à 20 h – complète" } },
      tlh: null,
    },
  };
  fetched.mockImplementation(async () => Response.json(sent));
  const document = await salesChannel.getLanguageText();
  expect(document).toEqual({ ...sent, entityTag: undefined });
  // A body cut off in the middle of a string must fail rather than give the texts read so far.
  fetched.mockImplementation(async () => new Response('{"languageText":{"en":{"a":"b', jsonType));
  await expect(salesChannel.getLanguageText()).rejects.toThrow(SyntaxError);
});
