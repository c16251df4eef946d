/*
 * Checks that the app gets usable settings whatever its build files contain. The tests pass
 * made-up file contents through loader functions and compare the result with the built-in files,
 * then look at the console to see whether a fallback was reported. The last test covers the
 * developer's override, which lives in storage, so storage and recorded calls are cleared after
 * each test.
 */
import { localStorageOrMemory } from "ulk-domain/records";
import { afterEach, expect, it, vi } from "vitest";
import { PersistentStorageKeys } from "../../storageKeys.ts";
import { defaultAppInfo } from "./AppInfo.ts";
import { defaultTenantMobileConfig } from "./defaultTenantMobileConfig.ts";
import { loadBuildFiles } from "./loadBuildFiles.ts";
import { getStoredMobileConfigOverride } from "./mobileConfigOverride.ts";

const warn = vi.spyOn(console, "warn").mockReturnValue();
const error = vi.spyOn(console, "error").mockReturnValue();
// Clearing forgets the recorded calls, which `not.toHaveBeenCalled` and `lastCall` depend on.
afterEach(() => {
  localStorageOrMemory.clear();
  vi.clearAllMocks();
});

/**
 * The name differs from the built-in one, `dev`, so a test can tell a file that was taken from one
 * that was replaced.
 */
const appInfo = { ...defaultAppInfo, version: "6.12.1", appName: "Orla" };
const { domain, ...others } = defaultTenantMobileConfig;
const tenant = { ...others, domain: { ...domain, environmentName: "Orla" } };

/**
 * `unknown` lets the tests hand over contents that the types would refuse.
 */
const load = (info: unknown, config: unknown) =>
  loadBuildFiles({
    getAppInfo: async () => info as typeof appInfo,
    getTenantMobileConfig: async () => config as typeof tenant,
  });

it("takes good files as they are", async () => {
  expect(await load(appInfo, tenant)).toEqual({ appInfo, tenantMobileConfig: tenant });
  expect(warn).not.toHaveBeenCalled();
});

it("starts with files that leave things out", async () => {
  // The gaps are filled one level deep, so `domain` is given whole here and the other top-level
  // parts come from the built-in file.
  const loaded = await load({ version: "6.12.1" }, { domain: tenant.domain });
  expect(loaded.appInfo).toEqual({ ...defaultAppInfo, version: "6.12.1" });
  expect(loaded.tenantMobileConfig).toEqual(tenant);
});

it.each([
  ["an empty version", { ...appInfo, version: "" }, tenant, "app info"],
  [
    "an unknown field",
    appInfo,
    { ...tenant, domain: { ...domain, port: 1 } },
    "tenant mobile config",
  ],
  [
    "an address for a host",
    appInfo,
    { ...tenant, domain: { ...domain, authTokenApiDomain: "https://x" } },
    "tenant mobile config",
  ],
])("starts with the built-in file for %s", async (_, info, config, name) => {
  const loaded = await load(info, config);
  // Just one file is spoilt in each row. The other must still be taken, so the name is `dev` only
  // when the app info is the bad one.
  expect(loaded.appInfo.appName).toBe(name === "app info" ? "dev" : "Orla");
  expect(warn.mock.lastCall?.join()).toContain(`Falling back to dev ${name}.`);
  expect(error).toHaveBeenCalled();
});

it("lets developers change single settings, and forgets what can't be read", () => {
  const key = PersistentStorageKeys.mobileConfigOverride;
  localStorageOrMemory.setItem(key, '{"cmsApiTenantUrl":"https://test"}');
  expect(getStoredMobileConfigOverride(domain)).toMatchObject({
    cmsApiTenantUrl: "https://test",
    environmentName: domain.environmentName,
    hideAdvancedBooking: false,
  });
  // This is not JSON, so the read gives no override and the tenant's own domain comes through.
  localStorageOrMemory.setItem(key, "{broken");
  expect(getStoredMobileConfigOverride(domain)).toMatchObject(domain);
});
