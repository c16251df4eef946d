/*
 * Checks what each tenant's folder yields, and how a command chooses among them. The first group
 * runs once per folder found, so a new tenant is covered without a change here: its build files go
 * through the app's own loader, and its content comes from a running demo chain. The last test
 * needs no server and replaces parts of the process instead.
 */
import { startDemoChain } from "demo-chain/server";
import type { CmsData } from "nolvi-mobile-core/content";
import { loadBuildFiles } from "nolvi-mobile-core/settings";
import { afterEach, describe, expect, it, vi } from "vitest";
import { checkRequiredContent } from "../../nolvi-mobile-core/src/settings/checkRequiredContent.ts";
import { builtInTexts } from "./builtInTexts.ts";
import { createAppInfo, createTenantMobileConfig } from "./buildFiles.ts";
import { chooseTenant, readTenant, tenantIds } from "./tenants.ts";

// Gives the process its real argv, exit and console.error back, even after a failed expectation.
afterEach(() => vi.restoreAllMocks());

describe.each(tenantIds)("%s", (id) => {
  it("has build files that the app takes as they are", async () => {
    const tenant = readTenant(id);
    const [appInfo, tenantMobileConfig] = [createAppInfo(tenant), createTenantMobileConfig(tenant)];
    const loaded = await loadBuildFiles({
      getAppInfo: async () => appInfo,
      getTenantMobileConfig: async () => tenantMobileConfig,
    });
    // The loader must hand back both files with nothing dropped or altered.
    expect(loaded).toEqual({ appInfo, tenantMobileConfig });
  });

  it("gets whole content from the demo chain, in each of its languages", async () => {
    const chain = await startDemoChain({ tenant: id, builtInTexts });
    const ask = async (name: string) =>
      (await fetch(`${chain.url}/cms/api/v1/sales-channels/mobile/${name}`)).json();
    // Put together as the app's content check expects it; only configuration and texts are asked
    // of the chain.
    const content: CmsData = {
      configuration: await ask("configuration"),
      languageText: await ask("language-text"),
      assets: { cinemaLogoDarkDataUrl: "", cinemaLogoLightDataUrl: "" },
    };
    chain.stop();
    for (const languageTag of content.configuration.languages!.allLanguageTags!)
      expect(checkRequiredContent(content, languageTag)).toEqual({ success: true });
    // What nobody has translated yet; its French belongs in the demo chain's `content/texts/french`.
    expect(JSON.stringify(content.languageText).match(/"fr: [^"]*/g)).toBeNull();
  });
});

it("names the tenants there are when a command asks for another", () => {
  const [id = ""] = tenantIds;
  const error = vi.spyOn(console, "error").mockReturnValue();
  // Without this the second call would end the test run. Since exit now returns, chooseTenant
  // gives undefined there, which nothing uses.
  const exit = vi.spyOn(process, "exit").mockReturnValue(undefined as never);
  const argv = vi.spyOn(process, "argv", "get");
  argv.mockReturnValue(["node", "vite", "--", id]);
  // From "--" on, argv is ["--", id], and the second entry wins over the usual "other", which is
  // no fallback here.
  expect(chooseTenant("other").id).toBe(id);

  argv.mockReturnValue(["node", "vite", "--", "nobody"]);
  // The usual tenant exists, yet a wrong name after "--" must not fall back to it.
  chooseTenant(id);
  expect(exit).toHaveBeenCalledWith(1);
  expect(error.mock.lastCall?.join()).toContain(tenantIds.join(" and "));
});
