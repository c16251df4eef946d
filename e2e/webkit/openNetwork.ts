/*
 * Runs an HTTP proxy on a free local port that passes each request on to the server and streams
 * the answer back. Requests read `late`, `lost` and `scripts` from the returned object as they
 * arrive, so a test can change them while the app runs.
 */
import { once } from "node:events";
import { createServer, request } from "node:http";
import type { IncomingMessage, ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { pipeline } from "node:stream/promises";
import { setTimeout } from "node:timers/promises";

/** The network between WebKit and the server: WebKit's driver can neither change requests nor stop them. */
export const openNetwork = async (server: string, headers?: Record<string, string>) => {
  const forward = async (incoming: IncomingMessage, outgoing: ServerResponse) => {
    const { url = "", method } = incoming;
    // Tested anew every 50 ms, so clearing the pattern frees requests already waiting; `lost` is
    // tested only afterwards.
    while (network.late?.test(url)) await setTimeout(50);
    if (network.lost?.test(url)) throw new Error("Lost");
    const isPage = incoming.headers.accept?.startsWith("text/html");
    // The script goes in front as plain text, so the page must come uncompressed, and in full
    // rather than as a 304.
    const asWhole = isPage && { "accept-encoding": "identity", "if-none-match": "" };
    const forwarded = request(server + url, {
      method,
      headers: { ...incoming.headers, ...headers, ...asWhole },
    });
    incoming.pipe(forwarded);
    const [response] = (await once(forwarded, "response")) as [IncomingMessage];
    // The added script makes the body longer than the server's count.
    if (isPage) delete response.headers["content-length"];
    outgoing.writeHead(response.statusCode!, response.headers);
    if (isPage) outgoing.write(`<!doctype html><script>${network.scripts.join("\n")}</script>`);
    await pipeline(response, outgoing);
  };
  const proxy = createServer((incoming, outgoing) => {
    // The browser sees a broken connection, not an error status.
    forward(incoming, outgoing).catch(() => outgoing.destroy());
  }).listen(0);
  await once(proxy, "listening");
  const network = {
    url: `http://localhost:${(proxy.address() as AddressInfo).port}`,
    /** Requests for such paths wait until this changes. */
    late: undefined as RegExp | undefined,
    lost: undefined as RegExp | undefined,
    /** They run in every page before its own. */
    scripts: [] as string[],
    close: () => {
      proxy.close();
      proxy.closeAllConnections();
    },
  };
  return network;
};
