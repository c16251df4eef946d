/*
 * Checks in a real browser how the terms behave in their two modes. Each test sets the mode, draws
 * the public component, and compares what is on the page with what the order state reports. The
 * first follows one box through refusal, ticking and unticking; the second has no box at all.
 */
import { configurationSettings } from "ulk-domain/configuration";
import { getNotifications } from "ulk-domain/notifications";
import {
  checkTermsAndConditionsAccepted,
  getTermsAndConditionsState,
} from "ulk-domain/order/completion";
import { beforeEach, expect, test } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { WexelOrderTermsAndConditionsComponent } from "./OrderTermsAndConditions.tsx";
import { showTermsNotAcceptedNotification } from "./termsNotification.ts";

const url = "https://kino.example";

/**
 * The configuration is set before drawing, because the component reads its mode from there.
 */
const drawTerms = (termsAndConditionsMode: "Explicit" | "Passive") => {
  const api = { url, authTokenProvider: async () => "" };
  const order = { termsAndConditionsMode };
  configurationSettings.setConfig({ api, cdn: { wexel: { url } }, order });
  return draw(<WexelOrderTermsAndConditionsComponent />);
};

beforeEach(configurationSettings.reset);

test("who tries to pay without accepting is told, and led to the box, until it is ticked", async () => {
  await drawTerms("Explicit");
  const box = page.getByRole("checkbox", { name: "Yes, I agree to the Terms" });
  const message = page.getByText("Please agree to the terms and conditions to continue.");
  await expect.element(message).not.toBeInTheDocument();
  // The check does more than answer: it also puts the state to Error, which is what makes the
  // field show its message.
  expect(checkTermsAndConditionsAccepted()).toBe(false);
  // This text differs from the field's own, so the assertion below can only be met by the help
  // text under the box.
  showTermsNotAcceptedNotification("Please agree.");
  await expect.element(message).toBeVisible();
  await expect.element(box).toHaveFocus();

  // With force, the click skips the browser driver's checks that the element can be acted on.
  await box.click({ force: true });
  await expect.element(message).not.toBeInTheDocument();
  expect(getNotifications()).toEqual([]);
  expect(checkTermsAndConditionsAccepted()).toBe(true);

  await box.click({ force: true });
  // Unticking leads back to NotAccepted rather than Error, so the guest isn't warned until the
  // next attempt to pay.
  await expect.element(message).not.toBeInTheDocument();
  expect(getTermsAndConditionsState()).toBe("NotAccepted");
});

test("terms that are only shown count as accepted", async () => {
  await drawTerms("Passive");
  await expect.element(page.getByText("Terms and Conditions of Cinema")).toBeVisible();
  await expect.element(page.getByRole("checkbox")).not.toBeInTheDocument();
  expect(checkTermsAndConditionsAccepted()).toBe(true);
});
