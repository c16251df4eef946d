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

const ask = (componentId: string, memberIdHash?: string, isFenraIntegrationEnabled = true) =>
  getPromotedEntities({
    entityType: componentId === "hero" ? EntityType.FilmHeroBanner : EntityType.FilmList,
    componentId,
    memberIdHash,
    isFenraIntegrationEnabled,
    salesChannelId: "Mobile",
  });

/** What reached the service: who asks, and for which parts of the page. */
const questions = async () =>
  (await chain.requests()).map(({ headers, body }) => {
    expect(headers).toMatchObject({ authorization: "Bearer app-token" });
    expect(headers).not.toHaveProperty("cookie");
    const { customer, journey } = (body as ExperiencesRequest).context;
    return { ...customer, viewed: journey.viewedEntities.current };
  });

const list = { entityType: "FilmList", componentId: "list" };
const hero = { entityType: "FilmHeroBanner", componentId: "hero" };

it("asks once for all parts of one member's page", async () => {
  const guest = [ask("list"), ask("hero")];
  const member = ask("list", "m1");
  expect(await guest[0]).toContainEqual({ id: expect.any(String), sponsored: true });
  await Promise.all([...guest, member]);
  const asked = await questions();
  expect(asked).toHaveLength(2);
  expect(asked).toContainEqual({ viewed: [list, hero] });
  expect(asked).toContainEqual({ loyaltyMemberIdHash: "m1", viewed: [list] });
});

it("asks for each part at once without a window, and not at all when switched off", async () => {
  fenraRulesClient.update({ ...settings, requestWindowInMilliseconds: 0 });
  expect(await ask("list", undefined, false)).toEqual([]);
  await Promise.all([ask("list"), ask("hero")]);
  expect(await questions()).toHaveLength(2);
});

it("gives each part its own films only", async () => {
  const experienceOf = (viewed: object, id: string) => ({
    ...viewed,
    promoteEntity: { entityListToPromote: { entities: [{ id, sponsored: false }] } },
  });
  const experiences = [
    experienceOf({ ...hero, componentId: "list" }, "other"),
    experienceOf(list, "first"),
    experienceOf(list, "second"),
  ];
  await chain.interfere("POST /v2/experiences/get", { status: 200, body: { experiences } });
  expect(await Promise.all([ask("list"), ask("hero")])).toEqual([
    [{ id: "first", sponsored: false }],
    [],
  ]);
});

it("fails all parts that asked together with one failure, and logs it", async () => {
  await chain.interfere("POST /v2/experiences/get", { status: 500 });
  const [first, second] = await Promise.allSettled([ask("list"), ask("hero")]);
  expect(first).toMatchObject({ reason: { statusCode: 500 } });
  expect(second).toEqual(first);
  expect(logged.mock.lastCall?.[0]).toContain("HTTP 500");
});

it("can be set up for a chain without the service, not with a negative window", () => {
  expect(() => fenraRulesClient.update({ ...settings, url: "" })).not.toThrow();
  expect(() => fenraRulesClient.update({ ...settings, requestWindowInMilliseconds: -1 })).toThrow(
    "Argument 'requestWindowInMillis' cannot be negative.",
  );
});
