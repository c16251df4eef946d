/*
 * Tests the footer's main button through a payment that fails when the test says so. App supplies
 * the backdrop's state that the shell would otherwise hold, so that the button can show and hide
 * the backdrop while its action runs. The steps build on each other: a click during a transition,
 * one that starts the payment, a repeat by keyboard, and a retry.
 */
import "@ionic/react/css/core.css";
import {
  buildTenantFallbackConfig,
  defaultTenantMobileConfig,
  MobileConfigContext,
} from "nolvi-mobile-core/settings";
import { useState } from "react";
import { WexelUlkContextComponent } from "ulk-ui/root";
import { expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { hiddenBackdrop } from "../context/BackdropContext.ts";
import type { BackdropConfig } from "../context/BackdropContext.ts";
import { mobileSubcomponents } from "../controls/mobileSubcomponents.ts";
import {
  beginTransition,
  continueTransition,
  getIsTransitionAnimationCompleted,
} from "../navigation/useIsTransitionAnimationCompleted.ts";
import { setUpToolkit } from "../shell/setUpToolkit.ts";
import { ShellContexts } from "../shell/ShellContexts.tsx";
import { Footer } from "./Footer.tsx";

setUpToolkit();
const appConfig = buildTenantFallbackConfig(defaultTenantMobileConfig);

const App = ({ pay }: { pay: () => unknown }) => {
  const [backdropConfig, setBackdropConfig] = useState<BackdropConfig>(hiddenBackdrop);
  return (
    <WexelUlkContextComponent excludeDomainConfig subcomponents={mobileSubcomponents}>
      <MobileConfigContext value={appConfig}>
        <ShellContexts
          {...{ backdropConfig, setBackdropConfig }}
          isMoreMenuOpen={false}
          setIsMoreMenuOpen={() => {}}
          isTabBarVisible={false}
        >
          <Footer navigationBarProps={{ proceedButtonLabel: "Pay", onProceedButtonClicked: pay }} />
        </ShellContexts>
      </MobileConfigContext>
    </WexelUlkContextComponent>
  );
};

test("the main button runs once, also by keyboard, and can be retried after a failure", async () => {
  const log = vi.spyOn(console, "error").mockReturnValue();
  // Replaced on each call of pay by a function that rejects that call's promise. Until then the
  // payment is pending.
  let end = () => {};
  const pay = vi.fn(
    () =>
      new Promise((_, reject) => {
        end = () => reject(new Error("No answer"));
      }),
  );
  const page = await render(<App pay={pay} />);
  const button = page.getByRole("button", { name: "Pay" });
  const backdrop = page.getByRole("button", { name: "Close" });

  await expect.element(button).toBeVisible();
  beginTransition();
  // The DOM's own click fires at once, without the waiting of the locator's click.
  (button.element() as HTMLElement).click();
  expect(pay).not.toHaveBeenCalled();
  continueTransition(true);
  // The end of the transition isn't visible at once, so the real click has to wait for it.
  await expect.poll(getIsTransitionAnimationCompleted).toBe(true);

  await button.click();
  await expect.element(backdrop).toBeInTheDocument();
  // The click left the focus on the button, so Enter reaches it although the backdrop covers the
  // page. It must not start a second payment.
  await userEvent.keyboard("{Enter}");
  expect(pay).toHaveBeenCalledOnce();

  end();
  // The backdrop's removal shows that the failure has been handled and that the button accepts
  // another press.
  await expect.element(backdrop).not.toBeInTheDocument();
  expect(log.mock.calls.flat().join()).toContain("Failed to proceed");
  await userEvent.keyboard("{Enter}");
  expect(pay).toHaveBeenCalledTimes(2);
});
