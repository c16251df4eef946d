/*
 * Checks what the API client sends and returns by running it against a demo chain's server. A case
 * sets up the client with createClient, makes its calls inside watch and compares the requests
 * that the chain recorded; only the clock's case looks at the time instead. All cases share one
 * chain and one ulkapiClient, so they have to run one after another: a parallel case would replace
 * the settings of another and add requests to its count.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, expect, it } from "vitest";
import { sessionStorageOrMemory } from "../records/browserStorage.ts";
import { now } from "../records/now.ts";
import type { UlkapiClientSettings } from "./createTransport.ts";
import { ulkapiClient } from "./ulkapiClient.ts";

const chain = await startDemoChain();
afterAll(() => chain.stop());

type Operations = typeof ulkapiClient.instance.v1;

/**
 * decodeToken reads only the middle part, so the first is fixed and the signature stays empty. The
 * claims are in base64url, whose "-" and "_" decodeToken turns back before decoding.
 */
const tokenOf = (claims: object) =>
  `e30.${Buffer.from(JSON.stringify(claims)).toString("base64url")}.`;
const guestToken = tokenOf({ sub: "guest|12" });

const createClient = (settings: Partial<UlkapiClientSettings> = {}) => {
  const authTokenProvider = async () => guestToken;
  // The given settings come last, so a case can replace any of the defaults.
  ulkapiClient.update({ url: chain.url, clientId: "ULK", authTokenProvider, ...settings });
  return ulkapiClient.instance.v1;
};

/** Returns the requests that reached the chain, and the call's result or error. */
const watch = async (call: () => Promise<unknown>) => {
  // The chain's list also holds the requests of earlier cases; cutting it at the old length leaves
  // those of this call.
  const before = (await chain.requests()).length;
  // An error becomes the result, so that a case can still count the requests of a call that
  // failed.
  const result = await call().catch((error: unknown) => error);
  return { result, requests: (await chain.requests()).slice(before) };
};

const loadSites = ({ browsing }: Operations) => browsing.masterData.sites.getAll();

const signedIn = {
  loyaltyAuthTokenProvider: async () => ({ access_token: "member", refresh_token: "" }),
};
const renewal = { grant_type: "refresh_token", refresh_token: "old" } as const;

it.each<{
  what: string;
  settings: Partial<UlkapiClientSettings>;
  call?: (operations: Operations) => Promise<unknown>;
  headers: Record<string, string>;
}>([
  { what: "no optional headers for a guest", settings: { regionCode: "" }, headers: {} },
  {
    what: "region, tenant and the member's token",
    settings: { regionCode: "north", tenantId: "ulk", ...signedIn },
    headers: {
      "ostrel-region-code": "north",
      "wexel-tenant": "ulk",
      loyaltysessiontoken: "member",
    },
  },
  {
    what: "no member's token while it is renewed",
    settings: signedIn,
    // The transport doesn't ask for the member's token on this path, as the provider may itself be
    // waiting for this very request.
    call: ({ loyalty }) => loyalty.members.authentication.createToken(renewal, ""),
    headers: {},
  },
  {
    what: "the member's token for a cookie, with the captcha",
    settings: signedIn,
    call: ({ loyalty }) => loyalty.members.authentication.createCookie(renewal, "no robot"),
    headers: { loyaltysessiontoken: "member", captcharesponse: "no robot" },
  },
])("sends $what", async ({ settings, call = loadSites, headers }) => {
  const { requests } = await watch(() => call(createClient(settings)));
  // Picks out the optional headers only. As the comparison below is exact, an optional header that
  // a case doesn't list makes it fail, too.
  const optional = /^(ostrel|wexel|loyalty|captcha)/;
  const sent = Object.entries(requests[0]?.headers ?? {});
  expect(Object.fromEntries(sent.filter(([name]) => optional.test(name)))).toEqual(headers);
  expect(requests[0]).toMatchObject({
    headers: {
      accept: "application/json",
      authorization: `Bearer ${guestToken}`,
      "cache-control": "no-cache",
    },
  });
});

// The second case shows that claims under a URL win over plain ones, and that dots and bars are
// dropped: "a.b.c" and "x|y" give "abc-xy-". In the third, a product of null falls back to the
// client id, but an empty device is kept and not replaced by sub, hence the two hyphens in
// "ULK--".
it.each([
  { claims: { sub: "guest|12" }, begins: "ULK-guest12-" },
  {
    claims: {
      "https://devices.example/productCode": "a.b.c",
      "https://devices.example/workstationId": "x|y",
      productCode: "other",
    },
    begins: "abc-xy-",
  },
  {
    claims: {
      sub: "Zoë",
      "https://devices.example/productCode": null,
      "https://devices.example/workstationId": "",
    },
    begins: "ULK--",
  },
])("identifies each request as $begins with session and request", async ({ claims, begins }) => {
  const operations = createClient({ authTokenProvider: async () => tokenOf(claims) });
  const load = async () => {
    const { requests } = await watch(() => loadSites(operations));
    const id = String(requests[0]?.headers.correlationid);
    expect(id).toMatch(new RegExp(`^${begins}[0-9a-zA-Z]{7}-[0-9a-zA-Z]{7}$`));
    // The random ids contain no hyphen, so the rest splits into exactly two parts: session and
    // request.
    return id.slice(begins.length).split("-");
  };
  // The loads run one after the other. Started together, they would share one request, and the
  // second would have no id of its own to compare.
  const [first, second] = [await load(), await load()];
  // Without the stored id the next request starts a new session, as in a new browser session.
  sessionStorageOrMemory.clear();
  const [nextSession] = await load();
  expect(second[0]).toBe(first[0]);
  expect(second[1]).not.toBe(first[1]);
  expect(nextSession).not.toBe(first[0]);
});

// The correlation id is made from the token before anything is sent, so a token that can't be read
// stops the request. An empty sub counts as a missing one.
it.each([
  { token: "opaque", message: "Failed to decode and parse auth token." },
  { token: "e30.e30", message: "Cannot find user ID (sub) property from auth token." },
  { token: tokenOf({ sub: "" }), message: "Cannot find user ID (sub) property from auth token." },
])("sends no request with the token $token", async ({ token, message }) => {
  const operations = createClient({ authTokenProvider: async () => token });
  const { result, requests } = await watch(() => loadSites(operations));
  expect(result).toEqual(new Error(message));
  expect(requests).toEqual([]);
});

// The id is encoded as a single part of the path. Encoding leaves ".." as it is, and in a URL it
// would lead out of the orders, so no request may go out. Both calls end in an error; the recorded
// path tells them apart.
it.each([
  { id: "a/b?c=#%", path: "/ulkapi/v1/orders/a%2Fb%3Fc%3D%23%25" },
  { id: "..", path: undefined },
])("requests the order $id at $path", async ({ id, path }) => {
  const { result, requests } = await watch(() => createClient().orders.getById(id));
  expect(requests.map((request) => request.path)).toEqual(path ? [path] : []);
  expect(result).toBeInstanceOf(Error);
});

const resetCode = "POST members/password-reset-code";
const ada = { email: "ada@example.com" };

// A plain request is tried three times, the default of maxAttempts. One that carries a captcha's
// response or a password goes out once.
it.each<{
  what: string;
  operation?: Parameters<typeof chain.interfere>[0];
  call: (members: Operations["loyalty"]["members"]) => Promise<unknown>;
  sent: number;
}>([
  { what: "a request", call: (members) => members.passwordReset.createCode(ada), sent: 3 },
  {
    what: "a captcha's response",
    call: (members) => members.passwordReset.createCode(ada, "no robot"),
    sent: 1,
  },
  {
    what: "a password",
    operation: "POST members/authentication-token",
    call: ({ authentication }) =>
      authentication.createToken({ grant_type: "password", password: "secret" }),
    sent: 1,
  },
])("sends $what at most $sent times", async ({ operation = resetCode, call, sent }) => {
  // The chain fails just as often as requests are expected. One attempt too many would be answered
  // normally, but still be counted below.
  await chain.interfere(operation, { status: 503, times: sent });
  const { requests } = await watch(() => call(createClient().loyalty.members));
  expect(requests).toHaveLength(sent);
});

it("shares a request in flight, and its failure", async () => {
  const operations = createClient();
  const loadTwice = () => Promise.allSettled([loadSites(operations), loadSites(operations)]);
  await chain.interfere("GET sites", { status: 500 });
  const { requests } = await watch(async () => {
    const [failure, sameFailure] = await loadTwice();
    expect(failure).toMatchObject({ reason: { statusCode: 500 } });
    expect(sameFailure).toEqual(failure);
    const [response, sameResponse] = await loadTwice();
    expect(response).toMatchObject({ value: { sites: expect.any(Array) } });
    expect(sameResponse).toEqual(response);
  });
  // Four calls, two requests: each pair shares one. The second pair succeeds, so a failure is
  // shared only while its request is in flight and isn't kept for later calls.
  expect(requests).toHaveLength(2);
});

// What between returns is the new member token. Undefined keeps the old one, while an empty text
// signs the member out. The cookie leaves the token as it is, so there the write alone must keep
// the second request from sharing, even though its failure is ignored.
it.each([
  { change: "nobody signs in", between: () => undefined, sent: 1 },
  { change: "another member signs in", between: () => "other member", sent: 2 },
  { change: "the member signs out", between: () => "", sent: 2 },
  {
    change: "somebody signs in with a cookie",
    between: async ({ loyalty }: Operations) => {
      await loyalty.members.authentication.createCookie(renewal).catch(() => {});
    },
    sent: 2,
  },
])("sends $sent of two equal requests when $change between them", async ({ between, sent }) => {
  let access_token = "member";
  const operations = createClient({
    loyaltyAuthTokenProvider: async () =>
      access_token ? { access_token, refresh_token: "" } : undefined,
  });
  // The delay keeps the first request in flight while the change happens; otherwise there would be
  // nothing left to share.
  await chain.interfere("GET sites", { delay: 200 });
  const { requests } = await watch(async () => {
    const first = loadSites(operations);
    // Waits until the first request has arrived. Changed earlier, the token might already be the
    // new one when that request reads it.
    await expect.poll(async () => (await chain.requests()).at(-1)?.operation).toBe("GET sites");
    access_token = (await between(operations)) ?? access_token;
    await Promise.all([first, loadSites(operations)]);
  });
  // The sign-in with a cookie is recorded as well, so only the loads of sites are counted.
  expect(requests.filter(({ operation }) => operation === "GET sites")).toHaveLength(sent);
});

it("follows the server's clock", async () => {
  const operations = createClient();
  // The client learns the server's time from a response, so sites are loaded before the clocks are
  // compared.
  const minutesAhead = async () => {
    await loadSites(operations);
    return (now() - Date.now()) / 60_000;
  };
  await chain.moveClock({ minutes: 10 });
  // One decimal place tolerates a difference below 0.05 minutes, which is 3 seconds.
  expect(await minutesAhead()).toBeCloseTo(10, 1);
  // Moves are added up: 10 minutes forward and 10 back bring the chain to the real time, and the
  // client has to follow backwards, too.
  await chain.moveClock({ minutes: -10 });
  expect(await minutesAhead()).toBeCloseTo(0, 1);
});
