/*
 * Checks how the app copes when code that is loaded after the start comes late, fails or belongs
 * to another release. The tests hold, abort or answer requests for single files under `/assets/`,
 * then look at what the guest sees. Routes are set before the step that causes the request, since
 * a file that has already loaded isn't asked for again.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./chain.ts";
import {
  acceptTerms,
  bookSeat,
  button,
  expectHome,
  getCartId,
  openStep,
  tapToOpen,
} from "./phone.ts";

const openSettings = async (page: Page) => {
  await page.getByRole("button", { name: "More", exact: true }).click();
  await page.getByRole("button", { name: "Settings", exact: true }).click();
};

/**
 * Runs in the page and returns the late files that the browser hasn't listed as requested
 * resources. The `late-files` tag holds the address of a JSON list of paths, so the full addresses
 * of the entries are cut down to their paths before the comparison.
 */
const listMissingFiles = async () => {
  const { content } = document.querySelector<HTMLMetaElement>("meta[name=late-files]")!;
  const lateFiles = (await (await fetch(content)).json()) as string[];
  const entries = performance.getEntriesByType("resource");
  const loaded = entries.map(({ name }) => new URL(name).pathname);
  return lateFiles.filter((path) => !loaded.includes(path));
};

test("once Home is drawn, a tap doesn't wait for code", async ({ page }) => {
  // Gives the test three times the usual time.
  test.slow();
  // The browser lists only the first 250 by itself.
  await page.addInitScript(() => performance.setResourceTimingBufferSize(1000));
  // A gap in the network, which the guest doesn't notice.
  await page.route("**/assets/SeatsPage-*.js", (route) => route.abort(), { times: 2 });
  // Nor does late code need the start's in a file of its own, whose loss would cost the guest all pages.
  await page.route(/\/(index|startPart)-[\w-]+\.js$/, (route) => route.abort());
  await page.goto("/");
  await expect.poll(() => page.evaluate(listMissingFiles), { timeout: 60_000 }).toEqual([]);
  // From here on each request for a file fails, so what the taps open has to come from code that
  // is already there.
  await page.route("**/assets/**", (route) => route.abort());
  await openSettings(page);
  await page.getByRole("button", { name: "Language" }).click();
  await expect(page.getByRole("option", { name: /Français/ })).toBeVisible();
});

test("a form that opens before the code of its fields is there keeps their place", async ({
  page,
}) => {
  let arrive = () => {};
  // The function given to a promise runs at once, so `arrive` is already the one that resolves it
  // when the route is set up.
  const arrived = new Promise<void>((resolve) => (arrive = resolve));
  await page.route("**/assets/Input-*.js", async (route) => {
    const response = await route.fetch();
    // The library's input has a file of the same name.
    if ((await response.text()).includes("enterKeyHint")) await arrived;
    await route.fulfill({ response });
  });
  await page.goto("/");
  await page.getByRole("button", { name: "Sign in or sign up", exact: true }).click();
  // Measures the distance between the two labels and not their places, so a shift of the whole
  // form doesn't count. It is taken once without the fields and once with them, and must be the
  // same.
  const measure = async () => {
    const [email, password] = await Promise.all(
      ["Email", "Password"].map((label) => page.getByText(label, { exact: true }).boundingBox()),
    );
    return password!.y - email!.y;
  };
  await expect(page.getByText("Password", { exact: true })).toBeVisible();
  // The label is drawn but no field belongs to it yet, which shows that the first measurement is
  // made without the fields.
  await expect(page.getByLabel("Email")).toHaveCount(0);
  const height = await measure();
  arrive();
  await expect(page.getByLabel("Email")).toBeVisible();
  expect(await measure()).toBe(height);
});

test("a file missing after a new release reloads the app once", async ({ page }) => {
  // Still 0 when the first HTML is requested, which is therefore passed on unchanged. Later ones
  // name the main file as `/assets/./index-`, which is another text but leads to the same file.
  let loads = 0;
  page.on("load", () => (loads += 1));
  await page.route("**/assets/AppSettingsPage*.js", (route) => route.fulfill({ status: 404 }));
  await page.route("/", async (route) => {
    const response = await route.fetch();
    const html = await response.text();
    // In the new release the main file has another name.
    const body = loads ? html.replace("/assets/index-", "/assets/./index-") : html;
    await route.fulfill({ response, body });
  });
  await page.goto("/");
  // The test itself opens the page only once, so the second load is the app's own doing.
  await expect.poll(() => loads, { timeout: 15_000 }).toBe(2);
  await openSettings(page);
  // The file is still missing after the reload. The app must now offer Retry and not load a third
  // time.
  await expect(page.getByRole("button", { name: "Retry" })).toBeVisible();
  expect(loads).toBe(2);
});

test("a guest who is paying isn't interrupted by a new release", async ({ page, chain }) => {
  // The missing file is held back until the guest is at the payment, and the new HTML is served
  // only from then on, so both are met in the middle of paying.
  let isReplaced = false;
  let release = () => {};
  const isPaying = new Promise<void>((resolve) => (release = resolve));
  await page.route("**/assets/AppSettingsPage*.js", async (route) => {
    await isPaying;
    await route.fulfill({ status: 404 });
  });
  await page.route("/", async (route) => {
    const response = await route.fetch();
    const html = await response.text();
    const body = isReplaced ? html.replace("/assets/index-", "/assets/./index-") : html;
    await route.fulfill({ response, body });
  });
  await page.goto("/");
  await expectHome(page);
  await openStep(page, chain, "payment");
  await acceptTerms(page);
  isReplaced = true;
  // Waiting starts before `release`, as a quick response would otherwise be missed.
  const question = page.waitForResponse("/");
  release();
  await question;
  // Nothing announces that a reload isn't coming, so it gets two seconds in which to happen.
  await page.waitForTimeout(2000);
  await expect(page).toHaveURL(/\/payment$/);
});

for (const file of ["PullToRefresh", "CarouselEngine"])
  test(`Home does without the code of ${file}`, async ({ page }) => {
    // Waiting starts before `goto`, since the file can fail while the page is still loading.
    const lost = page.waitForEvent("requestfailed");
    await page.route(`**/assets/${file}-*.js`, (route) => route.abort());
    await page.goto("/");
    await lost;
    await page.waitForTimeout(1000);
    await expect(page.getByAltText(/^Theatrical poster/).first()).toBeVisible();
    await expect(page.getByRole("button", { name: "Retry" })).toHaveCount(0);
  });

test("a page whose file failed to load opens after Retry, and costs no guest their booking", async ({
  page,
  chain,
}) => {
  test.slow();
  await page.route("**/assets/AppSettingsPage*.js", (route) => route.abort());
  await page.goto("/");
  await expectHome(page);
  // Kept for the last line, where the same id shows that the booking outlived the failure and the
  // retry.
  const orderId = await bookSeat(page, chain);
  await openSettings(page);
  const retry = page.getByRole("button", { name: "Retry" });
  await expect(retry).toBeVisible();
  // The rest of the app is still there.
  await tapToOpen(button(page, "Home"), page.getByAltText(/^Theatrical poster/).first());
  // The page is opened again while its file is still blocked, so that Retry is what loads it.
  await openSettings(page);
  await page.unroute("**/assets/AppSettingsPage*.js");
  await retry.click();
  await expect(page.getByRole("button", { name: "Language" })).toBeVisible();
  expect(await getCartId(page)).toBe(orderId);
});

test("a start that fails can be tried again even if the code of its page is lost", async ({
  page,
  chain,
}) => {
  const operation = "GET /cms/api/v1/sales-channels/{channel}/configuration";
  await chain.interfere(operation, { status: 400 });
  // The start fails on the configuration and this file is lost as well, so the Retry button has to
  // be drawn without it.
  await page.route("**/assets/FailedStart*.js", (route) => route.abort());
  await page.goto("/");
  await page.getByRole("button", { name: "Retry" }).click();
  await expect(page.getByAltText(/^Theatrical poster/).first()).toBeVisible();
});
