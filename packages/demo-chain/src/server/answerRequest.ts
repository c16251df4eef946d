/*
 * Turns one HTTP request into one response from the given chain. The address picks a route from
 * the table, the body is parsed, and the route's handler yields a value or throws; both become an
 * `HttpResponse` that a single `send` writes. Switches of the chain can delay, replace or lose an
 * answer on the way. The log entry is added before this work starts, and the body and status are
 * filled in on the same object later.
 */
import type { IncomingMessage, ServerResponse } from "node:http";
import { text } from "node:stream/consumers";
import { setTimeout as wait } from "node:timers/promises";
import { isAppTokenRefused } from "../chain/appTokens.ts";
import type { Chain } from "../chain/chain.ts";
import { HttpResponse, Refusal } from "../chain/operations.ts";
import { requestLogOf } from "../chain/requestLog.ts";
import type { LoggedRequest } from "../chain/requestLog.ts";
import { switchesOf } from "../chain/switches.ts";
import { createRouter } from "./router.ts";
import { table } from "./table.ts";

const findRoute = createRouter(table);

const allowedHeaders =
  "authorization, loyaltySessionToken, Ostrel-Region-Code, Wexel-Tenant, correlationId, CaptchaResponse, content-type, demo-chain";

/** Lets an app from another origin in, with its cookies. */
const crossOriginHeaders = ({ headers: { origin } }: IncomingMessage): Record<string, string> =>
  origin
    ? {
        "Access-Control-Allow-Origin": origin,
        "Access-Control-Allow-Credentials": "true",
        "Access-Control-Allow-Headers": allowedHeaders,
        "Access-Control-Allow-Methods": "GET, HEAD, POST, PUT, DELETE",
        "Access-Control-Expose-Headers": "etag, date",
        Vary: "Origin",
      }
    : {};

const parseBody = async (request: IncomingMessage): Promise<unknown> => {
  const body = await text(request);
  const type = request.headers["content-type"] ?? "";
  // Comes before the check for an empty body, so an empty form gives `{}` and not `undefined`.
  if (type.includes("x-www-form-urlencoded")) return Object.fromEntries(new URLSearchParams(body));
  if (!body) return undefined;
  // Without a content type `type` is empty, so a body that comes without one is refused too.
  if (!type.includes("json"))
    throw new Refusal(415, { message: `A body of type "${type}" is not read.` });
  try {
    return JSON.parse(body);
  } catch {
    throw new Refusal(400, { message: "The body is not JSON." });
  }
};

const toResponse = (result: unknown) => {
  if (result instanceof HttpResponse) return result;
  // Only `undefined` means "no content": `null`, `0` or an empty list is still sent as JSON.
  if (result === undefined) return new HttpResponse("", {}, 204);
  return new HttpResponse(JSON.stringify(result), { "Content-Type": "application/json" });
};

const refusalResponse = (error: unknown) => {
  // A `Refusal` is an expected answer and stays out of the console. Anything else is printed here
  // and reaches the client as a plain 500.
  if (!(error instanceof Refusal)) console.error(error);
  const { status, body } =
    error instanceof Refusal ? error : new Refusal(500, { message: "The demo chain has a fault." });
  return new HttpResponse(JSON.stringify(body), { "Content-Type": "application/json" }, status);
};

/** The decoded parts of the path, with the query. An invalid address has an empty path. */
const parseAddress = (url: string, origin: string) => {
  try {
    const { pathname, searchParams } = new URL(url, origin);
    // Split first and decoded afterwards, so an escaped slash stays inside its part: `/a%2Fb`
    // gives the one part `a/b`. `slice` drops the empty part before the leading slash.
    return { path: pathname.split("/").slice(1).map(decodeURIComponent), query: searchParams };
  } catch {
    return { path: [], query: new URLSearchParams() };
  }
};

/** Answers one request as the given chain. */
export const answerRequest = async (
  chain: Chain,
  request: IncomingMessage,
  response: ServerResponse,
) => {
  const { method = "GET", url = "/", headers } = request;
  const origin = `http://${headers.host}`;
  const send = ({ status, headers: own, body }: HttpResponse) => {
    // Node would send the computer's time.
    response.sendDate = false;
    // A later header replaces an earlier one of the same spelling, so the response's own have the
    // last word.
    response.writeHead(status, {
      ...(switchesOf(chain).sendsDate && { Date: new Date(chain.now()).toUTCString() }),
      "Cache-Control": "no-store",
      ...crossOriginHeaders(request),
      ...own,
    });
    response.end(method === "HEAD" ? undefined : body);
  };
  // Returns before routing and logging, so a browser's preflight never shows up among the logged
  // requests.
  if (method === "OPTIONS") return send(new HttpResponse("", {}, 204));

  const { path, query } = parseAddress(url, origin);
  // HEAD runs the handler of GET, and `send` leaves out the body.
  const route = findRoute(method === "HEAD" ? "GET" : method, ...path);
  const entry: LoggedRequest = { operation: route?.operation, method, path: url, headers };
  const isControl = path[0] === "demo";
  if (!isControl) requestLogOf(chain).add(entry);

  const switches = switchesOf(chain);
  const work = async () => {
    // Read before the route is checked, so the log has the body of an unknown operation as well.
    entry.body = await parseBody(request);
    if (!route) throw new Refusal(404, { message: `The demo chain does not know ${url}.` });
    if (isAppTokenRefused(chain, headers))
      throw new Refusal(401, { message: "This app token does not count." });
    const interference = switches.takeInterference(route.operation);
    if (interference?.delay) await wait(interference.delay);
    if (interference?.webPage)
      return new HttpResponse(
        interference.webPage,
        { "Content-Type": "text/html" },
        interference.status,
      );
    // An `errorCode` alone means 400. With only a `delay` the status stays `undefined`, so the
    // handler still runs after the wait.
    const status = interference?.status ?? (interference?.errorCode ? 400 : undefined);
    if (interference && status)
      throw new Refusal(status, { errorCode: interference.errorCode, ...interference.body });

    const run = async () =>
      route.handler({
        chain,
        path: route.path,
        query,
        body: entry.body,
        headers,
        origin,
        beforeWrite: () => switches.untilReleased(route.operation),
      });
    const isRead = method === "GET" || method === "HEAD";
    // Read before the delay: a late answer says what was true when it was made.
    const answer = toResponse(await (isRead || isControl ? run() : switches.oneAtATime(run)));
    if (interference?.answerDelay) await wait(interference.answerDelay);
    // The handler has already run, so a write has taken effect although the client is told 504.
    if (interference?.loses) throw new Refusal(504, { message: "The response took too long." });
    return answer;
  };
  const answer = await work().catch(refusalResponse);
  // Set before sending, so that whoever has the answer also finds its status in the log.
  entry.status = answer.status;
  send(answer);
};
