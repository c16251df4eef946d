import type { Route } from "@playwright/test";
import type { Phone } from "./createPhone.ts";

/** What can happen to a request. */
export const mishaps: Record<string, (route: Route, phone: Phone) => Promise<unknown>> = {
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
    await page.reload({ waitUntil: "commit" });
  },
};
