import { createHttpClient } from "../http/createHttpClient.ts";
import type { HttpRequestOptions } from "../http/buildRequest.ts";
import { followDateHeader } from "../http/followDateHeader.ts";
import { shareInFlight } from "../http/shareInFlight.ts";
import { Logger } from "../logger/logger.ts";
import type { MemberAuthToken } from "./contract/member-account.ts";
import { completeRecord } from "./completeRecord.ts";
import { createCorrelationId } from "./correlationId.ts";
import type { Defaults } from "./defaults/Defaults.ts";
import { dropInvalidRecords, dropInvalidRelatedData } from "./dropInvalidRecords.ts";
import { isSessionRefusal } from "./failures.ts";
import type { Path } from "./path.ts";

/** How requests follow who is signed in. */
export interface MemberSession {
  /** Returns a function that checks whether the session still goes on. */
  remember: () => () => boolean;
  /**
   * Returns a function that checks whether nobody else has taken the member's place, as another tab of the
   * browser can let them.
   */
  rememberOwner: () => () => boolean;
  /**
   * To be called when the server doesn't accept a member's token. Returns whether the next request
   * is sent without it: with a new one, or as a guest.
   */
  renew: (refusedToken: string) => Promise<boolean>;
  /** To be called when the server doesn't accept the session at all. Cookies have no token. */
  end: (refusal: unknown, refusedToken: string | null) => Promise<unknown>;
}

export interface UlkapiClientSettings {
  url: string;
  /** Sent with every request, as the tenant is, unless empty. */
  regionCode?: string;
  tenantId?: string;
  /** Returns the app's bearer token: another one if the server has refused the given one. */
  authTokenProvider: (refusedToken?: string) => Promise<string>;
  /**
   * Returns the signed-in member's token, if members sign in with tokens. An old one is renewed
   * first, unless the request needs no member.
   */
  loyaltyAuthTokenProvider?: (isMemberNeeded: boolean) => Promise<MemberAuthToken | undefined>;
  memberSession?: MemberSession;
  /** Identifies the app in the server's logs if the bearer token doesn't. */
  clientId: string;
  /** Of each request, including the first; 3 by default. */
  maxAttempts?: number;
  /** Of each attempt; 30 seconds by default. */
  requestTimeoutInMilliseconds?: number;
}

/** The compiler demands the defaults of each response with lists or records in it. */
type ResponseOptions<Result> =
  object extends Defaults<NonNullable<Result>>
    ? [options?: HttpRequestOptions]
    : [options: HttpRequestOptions & { defaults: Defaults<NonNullable<Result>> }];

const ulkapiClientLogger = new Logger({ messagePrefix: "Wexel Ulk API Client" });

const memberTokenHeader = "loyaltySessionToken";

type SentRequest = [address: string, options: HttpRequestOptions & { headers: Headers }];

interface Tokens {
  bearerToken: string;
  memberToken: string | null;
}

/** What has been renewed since the server refused the request, each once. */
interface Try {
  hasNewAppToken?: boolean;
  hasNewSession?: boolean;
}

/** Sends the requests of all operations, with the headers that the chain's server needs. */
export const createTransport = (settings: UlkapiClientSettings) => {
  const { url, regionCode, tenantId, authTokenProvider, clientId, memberSession } = settings;
  const http = createHttpClient({
    baseUrl: url,
    credentials: "include",
    // Seats and orders may have changed since the browser cached a response.
    cache: "no-store",
    headers: {
      Accept: "application/json",
      ...(regionCode && { "Ostrel-Region-Code": regionCode }),
      ...(tenantId && { "Wexel-Tenant": tenantId }),
    },
    expects: "optional record",
    maxAttempts: settings.maxAttempts || 3,
    requestTimeoutInMilliseconds: settings.requestTimeoutInMilliseconds || 30_000,
    onResponse: followDateHeader,
  });

  const prepare = async (path: Path, options?: HttpRequestOptions, isMemberNeeded = true) => {
    const ownPath = path();
    const headers = new Headers(options?.headers);
    const bearerToken = await authTokenProvider();
    headers.set("Authorization", `Bearer ${bearerToken}`);
    // This request renews the member's token: the provider would wait for it forever.
    if (ownPath !== "members/authentication-token") {
      const memberToken = await settings.loyaltyAuthTokenProvider?.(isMemberNeeded);
      if (memberToken) headers.set(memberTokenHeader, memberToken.access_token);
    }
    headers.set("correlationId", createCorrelationId(bearerToken, clientId));
    const request: SentRequest = [`ulkapi/v1/${ownPath}`, { ...options, headers }];
    return { request, tokens: { bearerToken, memberToken: headers.get(memberTokenHeader) } };
  };

  // Counts what can change responses: sign-ins, and all writes, including a sign-in with a cookie.
  // A request sent after a change doesn't share the response of an earlier one.
  let changes = 0;
  let lastMemberToken: string | null = null;
  const getShared = shareInFlight(http.get, ulkapiClientLogger, () => changes);
  const countChange = () => {
    changes++;
  };

  /**
   * How to send a refused request again, if at all: first with another token of the app, as the refusal may be about
   * that one, then for whoever is signed in after the member's session was renewed, or has ended.
   */
  const getNextTry = async (
    failure: unknown,
    { bearerToken, memberToken }: Tokens,
    { isOfMember, hasNewAppToken, hasNewSession }: Try & { isOfMember: boolean },
  ): Promise<Try | undefined> => {
    if (!(await isSessionRefusal(failure))) return undefined;
    if (!hasNewAppToken) {
      await authTokenProvider(bearerToken);
      return { hasNewAppToken: true };
    }
    if (memberToken && !hasNewSession)
      return (await memberSession?.renew(memberToken))
        ? { hasNewAppToken, hasNewSession: true }
        : undefined;
    if (isOfMember) await memberSession?.end(failure, memberToken);
    return undefined;
  };

  /**
   * Sends a request of whoever is signed in. What belongs to a member stays in their session: neither
   * the request nor its response reaches another one. What else was read for them, such as prices, is
   * requested again for whoever is signed in then.
   */
  const exchange = async <Result>(
    path: Path,
    options: HttpRequestOptions | undefined,
    send: (...request: SentRequest) => Promise<Result>,
    mode: { isPublic?: boolean; isRead?: boolean } & Try = {},
  ): Promise<Result> => {
    const isOfMember = path().startsWith("members/current");
    const isSameSession = memberSession?.remember() ?? (() => true);
    const isSameOwner = memberSession?.rememberOwner() ?? (() => true);
    const assertSameSession = () => {
      const isOutdated = isOfMember ? !isSameSession() : !mode.isRead && !isSameOwner();
      if (isOutdated) throw new Error("The member has signed out.");
    };
    const { request, tokens } = await prepare(path, options, !mode.isPublic);
    assertSameSession();
    if (isOfMember && settings.loyaltyAuthTokenProvider && !tokens.memberToken)
      throw new Error("The member's token has expired, and can't be renewed yet.");
    const response = await send(...request).catch(async (failure: unknown) => {
      assertSameSession();
      // Without another app token nobody knows whose token was refused.
      const nextTry = await getNextTry(failure, tokens, { ...mode, isOfMember }).catch(
        () => undefined,
      );
      if (!nextTry) throw failure;
      assertSameSession();
      return exchange(path, options, send, { ...mode, ...nextTry });
    });
    assertSameSession();
    const isOutdated = mode.isRead && !mode.isPublic && !isSameSession();
    return isOutdated ? exchange(path, options, send, mode) : response;
  };

  const complete = <Result>(response: Result, [options]: ResponseOptions<Result>) =>
    completeRecord(response, options && "defaults" in options ? options.defaults : undefined);

  const write = async <Result>(
    path: Path,
    options: ResponseOptions<Result>,
    send: (...request: SentRequest) => Promise<Result>,
  ) =>
    exchange(path, options[0], (...request) =>
      send(...request)
        .then((response) => complete(response, options))
        .finally(countChange),
    );

  const read =
    (isPublic: boolean) =>
    async <Result>(path: Path, ...options: ResponseOptions<Result>) =>
      exchange(
        path,
        { expects: "record", ...options[0] },
        async (address, own) => {
          const memberToken = own.headers.get(memberTokenHeader);
          if (memberToken !== lastMemberToken) countChange();
          lastMemberToken = memberToken;
          return complete(await getShared<Result>(address, own), options);
        },
        { isRead: true, isPublic },
      );

  const getForMember = read(false);
  const getForAnybody = read(true);

  return {
    get: async <Result>(path: Path, ...options: ResponseOptions<Result>) =>
      dropInvalidRelatedData(await getForMember<Result>(path, ...options)),
    /** For data that is the same for every guest. */
    getPublic: async <Result>(path: Path, ...options: ResponseOptions<Result>) =>
      dropInvalidRecords(await getForAnybody<Result>(path, ...options)),
    /** For what a guest has bought or is buying: a film without a title must not cost them the ticket. */
    getOrder: getForMember,
    head: async (path: Path, options?: HttpRequestOptions) =>
      http.head(...(await prepare(path, options)).request),
    post: <Result>(path: Path, body?: unknown, ...options: ResponseOptions<Result>) =>
      write(path, options, (address, own) => http.post<Result>(address, body, own)),
    put: <Result>(path: Path, body?: unknown, ...options: ResponseOptions<Result>) =>
      write(path, options, (address, own) => http.put<Result>(address, body, own)),
    delete: (path: Path, options?: HttpRequestOptions, body?: unknown) =>
      write(path, [options], (address, own) => http.delete<void>(address, own, body)),
  };
};

export type Transport = ReturnType<typeof createTransport>;
