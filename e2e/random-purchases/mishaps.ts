import type { Route } from "@playwright/test";
import { createRandom } from "../random.ts";
import type { Phone } from "./createPhone.ts";

/** How often something happens to a request that changes an order, and to one that reads it. */
const changeShare = 0.25;
const readShare = 0.05;
/** How often something happens to a gift card, which few guests have. */
const giftCardShare = 0.5;

/** What can happen to a request. */
const mishaps: Record<string, (route: Route, phone: Phone) => Promise<unknown>> = {
  "gets lost": (route) => route.abort(),
  "loses its answer": async (route) => {
    await route.fetch();
    await route.abort();
  },
  "arrives after the app has repeated it": async (route, { held, late }) => {
    const request = route.request();
    held.add(request);
    const headers = await request.allHeaders();
    const body = request.postData() ?? undefined;
    late.push(() => fetch(request.url(), { method: request.method(), headers, body }));
  },
  "is answered after a reload": async (route, { page }) => {
    await route.fetch();
    // The page that has sent it may have gone already.
    if (!route.request().failure()) await page.reload({ waitUntil: "commit" });
  },
  "finds no network": (route, phone) => {
    phone.isOffline = true;
    return route.abort();
  },
};

const getShare = (operation: string) => {
  if (operation.startsWith("GET")) return readShare;
  return operation.endsWith("/gift-cards") ? giftCardShare : changeShare;
};

/** Lets things happen to the requests for orders. */
export const disturbRequests = async (phone: Phone, seed: number, log: (line: string) => void) => {
  const context = phone.page.context();
  /** By the operation: requests may overtake each other. */
  const chances = new Map<string, ReturnType<typeof createRandom>>();
  let hasMishap = false;
  await context.route(/\/ulkapi\/v1\/orders\//, async (route) => {
    if (phone.isOffline) return route.abort();
    const path = new URL(route.request().url()).pathname.replace(/[\w-]{36}/, "…");
    const operation = `${route.request().method()} ${path}`;
    const chance = chances.get(operation) ?? createRandom(seed, operation);
    chances.set(operation, chance);
    if (chance.random() > getShare(operation)) return route.fallback();

    hasMishap = true;
    const [what, happen] = chance.choose(Object.entries(mishaps));
    log(`  ${operation} ${what}`);
    return happen(route, phone);
  });
  return {
    /** Brings the network back, and returns whether something has happened since the last time. */
    recover: () => {
      const had = hasMishap;
      hasMishap = false;
      phone.isOffline = false;
      return had;
    },
    stop: () => context.unrouteAll({ behavior: "ignoreErrors" }),
  };
};
