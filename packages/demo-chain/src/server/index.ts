import { createServer } from "node:http";
import type { IncomingMessage, ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import {
  createTenantMobileConfig,
  domainInPage,
  writeDomain,
} from "../../../nolvi-mobile/build-tools/buildFiles.ts";
import { readTenant } from "../../../nolvi-mobile/build-tools/tenants.ts";
import { createChain, firstTenant, sizes } from "../chain/chain.ts";
import type { Chain, ChainOptions } from "../chain/chain.ts";
import { connect } from "../controls/connect.ts";
import { answerRequest } from "./answerRequest.ts";

export { aylin, buyTickets, findShowtime, greta, jonas, mira } from "../controls/guest.ts";

/** Answers requests as a chain, one for each name that guests send in the header "demo-chain". */
const openChains = ({ tenant, size, builtInTexts }: Partial<ChainOptions>) => {
  const chains = new Map<string, Chain>();
  return (request: IncomingMessage, response: ServerResponse) => {
    const name = String(request.headers["demo-chain"] ?? "");
    const [path, query] = request.url?.split("?") ?? [];
    const requestedSize = new URLSearchParams(query).get("size");
    const chain =
      (path !== "/demo/start-afresh" && chains.get(name)) ||
      createChain({
        tenant,
        size: sizes.find((one) => one === requestedSize) ?? size,
        builtInTexts,
        origin: `http://${request.headers.host}`,
      });
    chains.set(name, chain);
    void answerRequest(chain, request, response);
  };
};

const ownPaths =
  /^\/(ulkapi|cms|zav-token|media|release|v2|captcha|web-shop|payment-provider|demo)\/|^\/(app-info|tenant-mobile-config)\.json/;

type Middleware = (request: IncomingMessage, response: ServerResponse, next: () => void) => void;

/** The chain's servers as one middleware beside an app's own files. */
export const demoChainMiddleware = (options: Partial<ChainOptions> = {}): Middleware => {
  const handleRequest = openChains(options);
  return (request, response, next) =>
    ownPaths.test(request.url ?? "") ? handleRequest(request, response) : next();
};

/** Has an app's page send its first requests here, and not to the servers that it was built for. */
export const pageMiddleware =
  (tenant = firstTenant): Middleware =>
  (request, response, next) => {
    const config = createTenantMobileConfig(readTenant(tenant), `http://${request.headers.host}`);
    const end = response.end.bind(response);
    response.end = (body?: unknown) =>
      end(typeof body === "string" ? body.replace(domainInPage, () => writeDomain(config)) : body);
    next();
  };

/** Starts a chain of its own on a free port. */
export const startDemoChain = async (options: Partial<ChainOptions> = {}) => {
  const server = createServer(openChains(options));
  await new Promise<void>((resolve) => server.listen(0, "localhost", resolve));
  // A test that doesn't stop its chain still ends.
  server.unref();
  const { port } = server.address() as AddressInfo;
  return { ...connect(`http://localhost:${port}`), stop: () => void server.close() };
};
