/*
 * Writes one tenant into the web app at two moments. While the page is transformed, its texts,
 * language, title, start colours and the inlined start script are filled in; when the bundle is
 * generated, the app info and configuration are emitted as JSON. Both draw on
 * createTenantMobileConfig, so the servers named in the page are the ones in the file.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { minifySync } from "vite";
import type { Plugin } from "vite";
import {
  createAppInfo,
  createTenantMobileConfig,
  domainInPage,
  writeDomain,
} from "./buildFiles.ts";
import { defaultModeOf, groundOf } from "./tenants.ts";
import type { Tenant } from "./tenants.ts";

/**
 * For text between tags only, as quotes stay as they are. The ampersand goes first, or the one in
 * "&lt;" would be escaped again.
 */
const asMarkup = (text: string) => text.replaceAll("&", "&amp;").replaceAll("<", "&lt;");

const readStartAhead = () => {
  const path = join(import.meta.dirname, "startAhead.js");
  return minifySync(path, readFileSync(path, "utf8")).code;
};

/** For guests whose network has lost the app's code. */
const writeLostCode = (html: string, { displayText }: Tenant) => {
  const { error, label } = displayText?.common ?? {};
  const texts = { h1: error?.title, p: error?.message, button: label?.retry };
  // Each pass replaces the text of the first such tag after the "lost-code" id. Where the tenant
  // has no text, the page keeps its own.
  return Object.entries(texts).reduce(
    (page, [tag, text]) =>
      page.replace(new RegExp(`(?<=id="lost-code"[^]*?<${tag}[^>]*>)[^<]+`), (given) =>
        text ? asMarkup(text) : given,
      ),
    html,
  );
};

/** Makes the app the tenant's own: its name and colours in the page, its files beside the build. */
export const tenantBuild = (tenant: Tenant): Plugin => ({
  name: "tenant",
  transformIndexHtml: {
    order: "pre",
    // The order matters: the script brings the data-domain attribute that writeDomain's result
    // then fills, and its placeholder is itself a comment, so comments go last. Values come from
    // functions because a "$" in a plain replacement string can have a special meaning.
    handler: (html) =>
      writeLostCode(html, tenant)
        .replace(/(?<=<html lang=")[^"]*/, () => tenant.languageTag)
        .replace(/(?<=<title>).*(?=<\/title>)/, () => asMarkup(tenant.appInfo.appName))
        .replace(/(?<=--start-background: )[^;]+/, () => groundOf(tenant))
        .replace(
          /(?<=--start-color: )[^;]+/,
          () => defaultModeOf(tenant).colorScheme.typography.supporting,
        )
        .replace(
          "<!-- startAhead.js -->",
          () => `<script data-domain="">${readStartAhead()}</script>`,
        )
        .replace(domainInPage, () => writeDomain(createTenantMobileConfig(tenant)))
        // Guests would load them, too.
        .replaceAll(/\s*<!--.*?-->/g, ""),
  },
  generateBundle() {
    const files = {
      "app-info.json": createAppInfo(tenant),
      "tenant-mobile-config.json": createTenantMobileConfig(tenant),
    };
    // A fixed fileName gets no hash, and startAhead.js requests both files by exactly these names.
    for (const [fileName, content] of Object.entries(files))
      this.emitFile({ type: "asset", fileName, source: JSON.stringify(content) });
  },
});
