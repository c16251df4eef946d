/*
 * Calls getPromotedEntities against a demo server and then reads back which requests arrived. The
 * path runs through the real client and its batcher, so the tests cover how calls are grouped, how
 * the shared response is split again by part, and how a failure spreads. Settings are applied anew
 * before each test because the client is shared by the module and some tests change it.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import { EntityType } from "./experiences.ts";
import type { ExperiencesRequest } from "./experiences.ts";
import { fenraRulesClient } from "./fenraRulesClient.ts";
import { getPromotedEntities } from "./getPromotedEntities.ts";

const chain = await startDemoChain();
afterAll(chain.stop);

const settings = {
  enabled: true,
  url: chain.url,
  salesChannelId: "Mobile",
  authTokenProvider: async () => "app-token",
};
const logged = vi.spyOn(console, "error").mockReturnValue();
beforeEach(async () => {
  await chain.startAfresh();
  fenraRulesClient.update(settings);
  logged.mockClear();
});

const request = (componentId: string, memberIdHash?: string, isFenraIntegrationEnabled = true) =>
  getPromotedEntities({
    entityType: componentId === "hero" ? EntityType.FilmHeroBanner : EntityType.FilmList,
    componentId,
    memberIdHash,
    isFenraIntegrationEnabled,
    salesChannelId: "Mobile",
  });

/** The requests that reached the service: the member, and the parts of the page. */
const sentRequests = async () =>
  (await chain.requests()).map(({ headers, body }) => {
    // Checked for every request that is read back, so each test using this helper also covers the
    // headers.
    expect(headers).toMatchObject({ authorization: "Bearer app-token" });
    expect(headers).not.toHaveProperty("cookie");
    const { customer, journey } = (body as ExperiencesRequest).context;
    return { ...customer, viewed: journey.viewedEntities.current };
  });

const list = { entityType: "FilmList", componentId: "list" };
const hero = { entityType: "FilmHeroBanner", componentId: "hero" };

it("sends one request for all parts of a member's page", async () => {
  const guest = [request("list"), request("hero")];
  // All three calls start before the first await, so they fall within the same default window of
  // 100 ms. The member's hash gives a group key of its own: three calls become two requests.
  const member = request("list", "m1");
  expect(await guest[0]).toContainEqual({ id: expect.any(String), sponsored: true });
  await Promise.all([...guest, member]);
  const sent = await sentRequests();
  expect(sent).toHaveLength(2);
  // Merging keeps the order of the calls: list first, then hero.
  expect(sent).toContainEqual({ viewed: [list, hero] });
  expect(sent).toContainEqual({ loyaltyMemberIdHash: "m1", viewed: [list] });
});

it("sends each request at once without a window, and none when switched off", async () => {
  // With a window of 0 the batcher hands back the plain send function, so nothing is merged.
  fenraRulesClient.update({ ...settings, requestWindowInMilliseconds: 0 });
  // Returns before the client is used, which is why only the two calls below are counted.
  expect(await request("list", undefined, false)).toEqual([]);
  await Promise.all([request("list"), request("hero")]);
  expect(await sentRequests()).toHaveLength(2);
});

it("gives each part its own films only", async () => {
  const experienceOf = (viewed: object, id: string) => ({
    ...viewed,
    promoteEntity: { entityListToPromote: { entities: [{ id, sponsored: false }] } },
  });
  // The first entry shares the component id "list" but has the banner's type, so it must match
  // neither part. Of the two that fit the list, the earlier one wins.
  const experiences = [
    experienceOf({ ...hero, componentId: "list" }, "other"),
    experienceOf(list, "first"),
    experienceOf(list, "second"),
  ];
  await chain.interfere("POST /v2/experiences/get", { status: 200, body: { experiences } });
  expect(await Promise.all([request("list"), request("hero")])).toEqual([
    [{ id: "first", sponsored: false }],
    [],
  ]);
});

it("fails all parts that were requested together, and logs the failure", async () => {
  await chain.interfere("POST /v2/experiences/get", { status: 500 });
  const [first, second] = await Promise.allSettled([request("list"), request("hero")]);
  expect(first).toMatchObject({ reason: { statusCode: 500 } });
  // Both parts wait for one promise and so are rejected with the same error.
  expect(second).toEqual(first);
  expect(logged.mock.lastCall?.[0]).toContain("HTTP 500");
});

it("can be set up for a chain without the service, not with a negative window", () => {
  // An empty address is turned into undefined before it reaches the HTTP client.
  expect(() => fenraRulesClient.update({ ...settings, url: "" })).not.toThrow();
  // The window is checked while the client is being created, before any request.
  expect(() => fenraRulesClient.update({ ...settings, requestWindowInMilliseconds: -1 })).toThrow(
    "Argument 'requestWindowInMillis' cannot be negative.",
  );
});
