/*
 * Starts one demo chain and checks over HTTP what it serves: that the documents hold the needed
 * entries, that the addresses in them answer, and how texts, tags, tokens and build files come
 * out. All tests share this chain. Edits and clock moves stay in it, so a test that is added after
 * them sees the sign-in setting removed and a clock two days ahead.
 */
import { afterAll, describe, expect, it } from "vitest";
import { startDemoChain } from "../server/index.ts";

/**
 * The seat map texts exist only here, not in the chain's English content, so they show what the
 * merge before translation does. The format is in plain quotes: its placeholders are literal text
 * and must come through translation unchanged.
 */
const builtInTexts = {
  seatMap: {
    seatMap: {
      pages: { seats: { heading: "Seats", hint: "New here", seatFormat: "${row}${seat}" } },
    },
  },
};
/**
 * Awaited at the top level, so the server has its address before a test is registered.
 */
const chain = await startDemoChain({ builtInTexts });
afterAll(chain.stop);

/**
 * Parses the body as JSON whatever the status, so a path that answers with a web page would reject
 * here. The path needs its leading slash, as it is appended to the bare address.
 */
const get = async (path: string) => {
  const response = await fetch(chain.url + path);
  return {
    status: response.status,
    tag: response.headers.get("etag"),
    body: await response.json(),
  };
};
const getContent = (document: string) => get(`/cms/api/v1/sales-channels/mobile/${document}`);

/**
 * Follows dotted keys and ends in undefined when a parent is absent, instead of throwing. The
 * checks below negate the result, so an entry that is 0, false or an empty string would also count
 * as missing.
 */
const at = (content: unknown, path: string) =>
  path.split(".").reduce((entry, key) => (entry as Record<string, unknown>)?.[key], content);

describe("the content has what the app needs to start", () => {
  it.each(["en", "fr"])("texts in %s", async (language) => {
    const { body } = await getContent("language-text");
    const missing = [
      "browsing.events.components.eventDetailsModal",
      "browsing.events.pages.events",
      "browsing.events.pages.eventDetails",
      "foodAndBeverage.foodAndBeverage.pages.foodAndBeverage",
      "foodAndBeverage.foodAndBeverage.omnichannel.orderTipForm",
      "shared.shared.components.general.signInBannerDescription",
      "shared.shared.components.appBar.memberSignedInButtonAriaLabel",
      "shared.shared.components.appBar.memberNotSignedInButtonAriaLabel",
      "loyalty.memberDetails.pages.updateMemberDetails",
      "loyalty.general.pages.signInOrSignUp",
      "loyalty.signIn",
      "loyalty.memberRewards.pages.memberRewards",
      "loyalty.memberWatchlist.pages.memberWatchlist",
      "loyalty.memberBookingsAndTransactions.pages.memberBookingsAndTransactions",
      "tickets.tickets.components.ticketRedemptionCodeForm",
      "tickets.tickets.components.ticketRedemptionCodeFormModal",
    ].filter((path) => !at(body.languageText[language], path));
    expect(missing).toEqual([]);
  });

  it("settings", async () => {
    const { body } = await getContent("configuration");
    const missing = [
      "loyalty.memberDetails.updateMemberDetailsForm.sections",
      "loyalty.memberDetails.updateMemberDetailsForm.fields",
      "loyalty.signUp.signUpForm.sections",
      "loyalty.signUp.signUpForm.fields",
      "loyalty.signUp.clubId",
      "transaction.customerDetails",
      ...["en", "fr"].flatMap((language) =>
        ["nolviBaseUrl", "wexelCdnUrl", "wexelOstrel.url"].map(
          (key) => `languageVariantConfiguration.${language}.shared.initial.services.${key}`,
        ),
      ),
    ].filter((path) => !at(body.configuration, path));
    expect(missing).toEqual([]);
  });
});

it("the pictures, pages, films and cinemas in the content exist", async () => {
  const { body } = await getContent("configuration");
  const texts = await getContent("language-text");
  // Searches the serialised documents, so addresses inside HTML are found too. There a quote is
  // written as \", which is why a match ends at a backslash as well as at a quote.
  const addresses = JSON.stringify([body, texts.body]).match(
    /http:[^"\\]*\/(pictures|pages)\/[^"\\]+/g,
  );
  const { standardPages } = body.configuration.languageVariantConfiguration.en;
  const slides: { filmId?: string }[] = standardPages.home.heroBanner.carouselItems;
  const records = [
    ...slides.flatMap(({ filmId }) => (filmId ? [`films/${filmId}`] : [])),
    ...standardPages.siteDetails.map(({ id }: { id: string }) => `sites/${id}`),
  ].map((path) => `${chain.url}/ulkapi/v1/${path}`);
  const statuses = await Promise.all(
    [...new Set([...(addresses ?? []), ...records])].map(async (address) => {
      const { status } = await fetch(address);
      return `${status} ${address}`;
    }),
  );
  // Without this, a pattern that no longer matches would leave few addresses to try, and the next
  // check could still pass.
  expect(statuses.length).toBeGreaterThan(10);
  expect(statuses.filter((status) => !status.startsWith("200"))).toEqual([]);
});

it("a language that the app has no texts for gets all of them, marked where nobody translated them", async () => {
  const { body } = await getContent("language-text");
  expect(body.languageText.fr.seatMap.seatMap.pages.seats).toEqual({
    heading: "Places",
    hint: "fr: New here",
    seatFormat: "${row}${seat}",
  });
  expect(body.languageText.en).not.toHaveProperty("seatMap");
});

it("only a changed document gets another tag", async () => {
  const path = "configuration.loyalty.signIn.isRequired";
  const before = await getContent("configuration");
  const texts = await getContent("language-text");
  expect((await getContent("configuration")).tag).toBe(before.tag);

  await chain.changeContent("configuration", path, true);
  const changed = await getContent("configuration");
  expect(at(changed.body, path)).toBe(true);
  // Dropping does not bring the first value back: the setting goes from false to true to absent.
  // These are three different bodies, hence three tags below.
  await chain.dropContent("configuration", path);
  const dropped = await getContent("configuration");
  expect(at(dropped.body, path)).toBeUndefined();

  expect(new Set([before.tag, changed.tag, dropped.tag]).size).toBe(3);
  expect((await getContent("language-text")).tag).toBe(texts.tag);
  // The last key is misspelt: removing an entry that does not exist is an error, not a silent
  // success.
  await expect(chain.dropContent("configuration", "configuration.loyalti")).rejects.toThrow();
});

it("a token is valid for an hour of the chain's clock", async () => {
  // Two days part the chain's clock from the machine's, so a token stamped with the machine's time
  // would fail the last check.
  await chain.moveClock({ days: 2 });
  const { now } = await chain.clock();
  const { body } = await get("/zav-token/api/v1/auth-token/sales-channels/mobile/current");
  const claims = JSON.parse(Buffer.from(body.split(".")[1], "base64url").toString());
  expect(claims.sub).toBe("mobile");
  expect(claims.exp - claims.iat).toBe(3600);
  // The claim is in seconds and Date.parse gives milliseconds. Five seconds allow for the time
  // between the two requests.
  expect(Math.abs(claims.iat * 1000 - Date.parse(now))).toBeLessThan(5000);
});

it("the build files have the servers at the address of the request", async () => {
  const { domain } = (await get("/tenant-mobile-config.json")).body;
  expect(domain.cmsApiTenantUrl).toBe(`${chain.url}/cms`);
  expect(`http://${domain.authTokenApiDomain}`).toBe(chain.url);
});
