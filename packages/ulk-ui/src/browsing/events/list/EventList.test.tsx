/*
 * Draws the event list against a started test cinema, first with its events and then with an empty
 * reply.
 */
import { resetDomainStores } from "ulk-domain/stores";
import { expect, test, vi } from "vitest";
import { cleanup } from "vitest-browser-react";
import { page } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { WexelEventListComponent } from "./EventList.tsx";

const chain = await startCinema();

test("a tap opens an event, and a message says when there are none", async () => {
  const onEventClicked = vi.fn();
  await draw(<WexelEventListComponent events={{ onEventClicked }} />);
  await page.getByText("Stummfilm mit Klavier").click();
  // There must be exactly one call, with the tapped event as its argument.
  expect(onEventClicked.mock.calls).toMatchObject([[{ id: "silent" }]]);

  await cleanup();
  // Drops the events loaded for the first half, so that the next draw asks again and meets the
  // empty reply.
  resetDomainStores();
  await chain.interfere("GET events", { status: 200, body: { events: [], relatedData: {} } });
  await draw(<WexelEventListComponent />);
  await expect.element(page.getByText("Sorry, there are no events!")).toBeVisible();
});
