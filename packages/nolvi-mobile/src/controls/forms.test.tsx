/*
 * Runs the component library's form tests with the app's parts. The module they draw with is
 * replaced by one that adds the tenant's config and the app's subcomponents. That mock and the
 * toolkit have to be ready first, so the test files are loaded dynamically at the end.
 */
import "@ionic/react/css/core.css";
import {
  buildTenantFallbackConfig,
  defaultTenantMobileConfig,
  MobileConfigContext,
} from "nolvi-mobile-core/settings";
import type { ReactNode } from "react";
import { afterEach, vi } from "vitest";
import type * as drawing from "../../../ulk-ui/src/root/testing/draw.tsx";
import { setUpToolkit } from "../shell/setUpToolkit.ts";
import { mobileSubcomponents } from "./mobileSubcomponents.ts";

type Drawing = typeof drawing;

// The library's tests of forms, with the app's own buttons, inputs and modals.
vi.mock("../../../ulk-ui/src/root/testing/draw.tsx", async (importOriginal) => {
  const { draw } = await importOriginal<Drawing>();
  const config = buildTenantFallbackConfig(defaultTenantMobileConfig);
  const place = (content: ReactNode) => (
    <MobileConfigContext value={config}>{content}</MobileConfigContext>
  );
  // A test's settings can override excludeDomainConfig but not the subcomponents, which come after
  // them.
  const drawInApp: Drawing["draw"] = async (children, settings) => {
    const subcomponents = mobileSubcomponents;
    const page = await draw(place(children), {
      excludeDomainConfig: true,
      ...settings,
      subcomponents,
    });
    const { redraw } = page;
    // A redraw replaces the whole content, so the config has to be put around it again.
    return Object.assign(page, { redraw: (content: ReactNode) => redraw(place(content)) });
  };
  return { draw: drawInApp };
});

setUpToolkit();
// They are written for a page each.
afterEach(() => void vi.restoreAllMocks());

const files = import.meta.glob(
  "../../../ulk-ui/src/forms/{clearable,date,dropdown,form,password}/*.test.tsx",
);
for (const load of Object.values(files)) await load();
