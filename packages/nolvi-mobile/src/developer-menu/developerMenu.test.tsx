/*
 * Runs the secret menu in a real browser, from the taps on the title to what remains in storage
 * after a wipe. openAt renders the app's routes at a path, press clicks a button by its name, and
 * getStoredOverride reads the result straight from localStorage. Reloading is mocked, so the page
 * stays mounted and a test can go on after a restart. The mock is shared by the tests and is
 * cleared before each of them.
 */
import { IonApp, IonRouterOutlet, setupIonicReact } from "@ionic/react";
import "@ionic/react/css/core.css";
import { IonReactRouter } from "@ionic/react-router";
import {
  getLoyaltyAuthToken,
  getUserPreferredLanguageTag,
  PersistentStorageKeys,
  setLoyaltyAuthToken,
  setUserPreferredLanguageTag,
} from "nolvi-mobile-core/device";
import { mobileCoreLogger, readLogBuffer } from "nolvi-mobile-core/logs";
import { defaultTenantMobileConfig, storeMobileConfigOverride } from "nolvi-mobile-core/settings";
import { Route } from "react-router-dom";
import { setLanguageTag } from "ulk-domain/language";
import { WexelUlkContextComponent } from "ulk-ui/root";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { AppConfigContext, initialAppConfig } from "../context/AppConfigContext.ts";
import { AppBar } from "../frame/AppBar.tsx";
import { RouterProvider } from "../navigation/RouterContext.tsx";
import { GeneralRoutePath } from "../navigation/routePaths.ts";
import { SecretPage } from "./SecretPage.tsx";

/**
 * Vitest moves vi.mock above the imports, so the function that its factory uses has to be created
 * in vi.hoisted.
 */
const { reload } = vi.hoisted(() => ({ reload: vi.fn() }));
// Both hooks return the same function. Its calls therefore show that a restart has come to its
// end, but not whether the wipe before it failed.
vi.mock("../frame/useReloadApp.ts", () => ({
  useReloadApp: () => reload,
  useReloadAppWithError: () => reload,
}));

for (const method of ["info", "warn", "error"] as const)
  vi.spyOn(console, method).mockReturnValue();
setupIonicReact({ mode: "ios", animated: false });

const { domain } = defaultTenantMobileConfig;
/**
 * Needs an address of its own, as getEnvironments keeps just one environment for each address.
 */
const live = { ...domain, environmentName: "Live", cmsApiTenantUrl: "https://live.example/cms" };
const appConfig = {
  ...initialAppConfig,
  appInfo: {
    ...initialAppConfig.appInfo,
    secretMenuCode: "orla1234",
    isSecretMenuAccessRestricted: true,
  },
  tenantMobileConfig: {
    ...defaultTenantMobileConfig,
    domain: { ...domain, additionalEnvironments: [live] },
  },
  routes: [{ path: "/home", exact: true, component: () => null, isHomePage: true }],
};

/** As when the chain's content can't be had: there is no more around the page then. */
const openAt = async (path: string) => {
  // Has to come before rendering, as the router takes its first route from the current location.
  window.history.replaceState(null, "", path);
  await render(
    <AppConfigContext value={appConfig}>
      <IonApp>
        <IonReactRouter>
          <WexelUlkContextComponent excludeDomainConfig>
            <RouterProvider>
              <IonRouterOutlet>
                <Route path="/home" element={<AppBar heading="Orla" />} />
                <Route path={GeneralRoutePath.Secret} element={<SecretPage />} />
              </IonRouterOutlet>
            </RouterProvider>
          </WexelUlkContextComponent>
        </IonReactRouter>
      </IonApp>
    </AppConfigContext>,
  );
};

const press = (name: string) => page.getByRole("button", { name }).click();
/**
 * Without a stored override, getItem returns null and the result is an empty object.
 */
const getStoredOverride = () =>
  JSON.parse(localStorage.getItem(PersistentStorageKeys.mobileConfigOverride) ?? "{}") as unknown;

beforeEach(() => {
  localStorage.clear();
  // Otherwise the three reloads of the wiping test would already satisfy the last test, which only
  // expects that there was one.
  reload.mockClear();
});

test("the eleventh tap on a title asks for the code, and only the right one opens the menu", async () => {
  await openAt("/home");
  const tap = async (times: number) => {
    for (let count = 0; count < times; count += 1) await page.getByText("Orla").click();
  };
  // A locator searches only when it is used, so it can be created before the field exists.
  const code = page.getByPlaceholder("Enter code");
  // Ten taps are the most that may pass without a reaction. The next one makes eleven and brings
  // up the field.
  await tap(10);
  await expect.element(code).not.toBeInTheDocument();
  await tap(1);
  // Only the beginning of the configured code "orla1234", which must not be enough. The field
  // stays open for another attempt.
  await code.fill("orla");
  await press("Submit");
  await code.fill("orla1234");
  await press("Submit");
  await expect.element(page.getByText("Secret menu")).toBeVisible();
});

test("the log shows how often an entry was repeated, and what was missing", async () => {
  // Three equal errors become one entry with a count of 3, hence the heading "x3". The message of
  // the error in the list is shown as a paragraph of its own.
  for (let count = 0; count < 3; count += 1)
    mobileCoreLogger.error("Missing CMS data, check logs for details", [new Error("No films")]);
  await openAt(GeneralRoutePath.Secret);
  await press("Show logs");
  await expect.element(page.getByRole("heading", { name: "x3" })).toBeVisible();
  await expect.element(page.getByText("No films")).toBeVisible();
});

test("fallbacks need a confirmation", async () => {
  await openAt(GeneralRoutePath.Secret);
  const fallbacks = page.getByRole("switch", { name: "Enable CMS data fallbacks" });
  // The first round is cancelled and must leave the switch off. The second is confirmed and turns
  // it on.
  await fallbacks.click();
  await press("Cancel");
  await expect.element(fallbacks).not.toBeChecked();
  await fallbacks.click();
  await press("Confirm");
  await expect.element(fallbacks).toBeChecked();
});

// From here on the page stores no data, as it would be reloaded.
test("wiping leaves the overrides and, where it is only the web storage, the member", async () => {
  // Stored before the page opens, as useOverrideSettings reads the override once, when it mounts.
  storeMobileConfigOverride({ hideAdvancedBooking: true });
  await setLoyaltyAuthToken({ refresh_token: "r", access_token: "a" });
  document.cookie = "visitor=7";
  await caches.open("WexelNolviMobile:late-preferences");
  await openAt(GeneralRoutePath.Secret);

  // Puts an entry into the log after opening, so that the empty buffer below is the work of the
  // wipe.
  mobileCoreLogger.info("Just now");
  await press("Wipe web storage data but keep overrides");
  // The click doesn't wait for the wipe. The reload is its last step, so the checks that follow
  // see the finished state.
  await expect.poll(() => reload).toHaveBeenCalledTimes(1);
  expect(readLogBuffer()).toEqual([]);
  expect(await getLoyaltyAuthToken()).toBeDefined();
  expect(document.cookie).not.toContain("visitor");

  await press("Wipe all data but keep overrides");
  await expect.poll(() => reload).toHaveBeenCalledTimes(2);
  expect(await getLoyaltyAuthToken()).toBeUndefined();
  expect(await caches.keys()).toEqual([]);
  // The domain's values are there as well, because the settings read on opening are written back
  // whole after the wipe.
  expect(getStoredOverride()).toMatchObject({ ...domain, hideAdvancedBooking: true });

  await press("Clear everything");
  await expect.poll(() => reload).toHaveBeenCalledTimes(3);
  // Running requests restore no data.
  setLanguageTag("de");
  // The page is still mounted here, and both language setters are called after the wipe to show
  // that nothing reaches the storage any more.
  await setUserPreferredLanguageTag("de");
  expect(await getUserPreferredLanguageTag()).toBe("");
  expect([...Object.keys(localStorage), ...Object.keys(sessionStorage)].join()).not.toContain(
    "domain-store",
  );
  expect(getStoredOverride()).toEqual({});
});

test("another environment is stored with its theme mode only", async () => {
  await openAt(GeneralRoutePath.Secret);
  // Ionic's button lies below its label.
  await page.getByRole("button", { name: "Tenant" }).click({ force: true });
  await page.getByRole("radio", { name: "Live" }).click();
  await press("OK");
  await press("Save settings");
  await expect.poll(() => reload).toHaveBeenCalled();
  // Choosing an environment resets the other two switches to undefined, which JSON leaves out. The
  // theme switch is the opposite of the environment's isLightModeSelected, here false.
  expect(getStoredOverride()).toEqual({ ...live, enableAlternativeTheme: false });
});
