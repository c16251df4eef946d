/*
 * Draws the public details component in a browser page against a started test chain and checks
 * what a visitor reads and can press. The first test follows one cinema through its star, the
 * maximum of pins and a redraw with another cinema. The second makes the request for a cinema fail
 * and recovers through Retry. Pins and notifications live in domain stores outside the component,
 * so the stores are reset before each test.
 */
import { getSelectedSiteIds, setSelectedSiteIds } from "ulk-domain/browsing";
import { getNotifications } from "ulk-domain/notifications";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { WexelSiteDetailsComponent } from "./SiteDetails.tsx";

const chain = await startCinema();
const drawSite = (siteId: string) =>
  draw(<WexelSiteDetailsComponent siteId={siteId} config={{ enableSiteSelection: true }} />);

beforeEach(resetDomainStores);

test("a cinema shows its address and phone number, and can be pinned up to the maximum", async () => {
  const { redraw } = await drawSite("schauburg");
  await expect.element(page.getByRole("heading", { name: "Schauburg" })).toBeVisible();
  await expect.element(page.getByText("24105 Nordhaven")).toBeVisible();
  await expect.element(page.getByText("Ph: 0431 5550 107")).toBeVisible();
  const star = page.getByRole("button", { name: "Select site" });
  await star.click();
  expect(getSelectedSiteIds()).toEqual(["schauburg"]);

  // These five ids leave out schauburg and fill all places, so the next press on its star asks for
  // a sixth and is refused.
  setSelectedSiteIds(["zeche", "kurhaus", "cais", "majakka", "hafenspeicher"]);
  await star.click();
  expect(getNotifications()[0]?.messages).toEqual(["Maximum number of cinemas pinned"]);
  await expect.element(star).toHaveAttribute("aria-pressed", "false");

  await redraw(<WexelSiteDetailsComponent siteId="freiluftkino" />);
  await expect.element(page.getByText("24109 Nordhaven")).toBeVisible();
  // The elements are read at once, without waiting. That works because the line before has already
  // waited for the new cinema's address.
  expect(page.getByText("Ph:").elements()).toEqual([]);
});

test("a cinema that can't be loaded can be tried again", async () => {
  const log = vi.spyOn(console, "error").mockReturnValue();
  await chain.interfere("GET sites/{siteId}", { status: 500 });
  await drawSite("schauburg");
  await expect.element(page.getByText("try loading cinema again")).toBeVisible();
  expect(log.mock.calls.flat().join()).toContain("Could not load site with ID schauburg");
  // The test counts on the interference being used up by the first request, so that this second
  // one succeeds.
  await page.getByRole("button", { name: "Retry" }).click();
  await expect.element(page.getByRole("heading", { name: "Schauburg" })).toBeVisible();
});
