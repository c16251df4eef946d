/*
 * Tests member form fields in a browser, with a demo chain as the server. Two tests draw fields
 * inside `DetailsForm`, operate them as a user would and compare the form's data, which `getData`
 * reads as JSON from the element with the status role. They poll for it, since the data may follow
 * a click with a delay. The third test needs no drawing.
 */
import { startDemoChain } from "demo-chain/server";
import { loadLoyaltyMasterData } from "ulk-domain/member/session";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { MemberFormCustomPreferencesSection } from "./MemberFormCustomPreferencesSection.tsx";
import { MemberFormField } from "./MemberFormField.tsx";
import { getMemberFormFieldDefaults } from "./memberFormTexts.ts";
import { DetailsForm } from "./testing/DetailsForm.tsx";

/**
 * Awaited at the top level, so the server's address is known when `domain` is built.
 */
const chain = await startDemoChain();
const domain = {
  api: {
    url: chain.url,
    // The body is a JSON string, so `json()` gives the token without its quotes.
    authTokenProvider: async () => {
      const address = "/zav-token/api/v1/auth-token/sales-channels/mobile/current";
      return (await fetch(chain.url + address)).json() as Promise<string>;
    },
  },
  cdn: { wexel: { url: chain.url } },
};

const getData = () => JSON.parse(page.getByRole("status").element().textContent) as unknown;
/**
 * "Form" appears only in the error for an unknown name.
 */
const fieldOf = (name: string) => getMemberFormFieldDefaults({ name }, "Form");

// The newsletter starts as `true` with `checkedValue` false, so its box is unchecked at first, and
// one click stores `false`.
test("each field has the control for its type", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  await draw(
    <DetailsForm given={{ newsletter: true }} showData>
      <MemberFormField {...fieldOf("GivenName")} />
      <MemberFormField {...fieldOf("Newsletter")} checkedValue={false} />
      <MemberFormField {...fieldOf("Gender")} />
    </DetailsForm>,
  );
  await page.getByLabelText("Given name").fill("Mira");
  // A checked box means false here.
  await expect.element(page.getByRole("checkbox")).not.toBeChecked();
  // `force` skips the check whether another element covers the input.
  await page.getByRole("checkbox").click({ force: true });
  await page.getByRole("radio", { name: "Other" }).click({ force: true });
  await expect
    .poll(getData)
    .toMatchObject({ newsletter: false, givenName: "Mira", gender: "Other" });
});

test("custom preferences keep to their selection limits", async () => {
  vi.spyOn(console, "info").mockReturnValue();
  // In plain quotes `${maxSelection}` stays literal; it is filled in later, which gives "Maximum
  // 3" below.
  const texts = { maxSelectionsLabel: "Maximum ${maxSelection}", maxSelectionsMessage: "Too many" };
  const { redraw } = await draw(<p>Loading</p>, { domain });
  // Loaded between the two draws, so the section finds its preferences when it first appears.
  await loadLoyaltyMasterData();
  await redraw(
    <DetailsForm showData>
      <MemberFormCustomPreferencesSection name="CustomPreferences" displayText={texts} />
    </DetailsForm>,
  );
  await expect.element(page.getByText("Maximum 3")).toBeVisible();
  for (const name of ["At the back", "The dubbed one"])
    await page.getByRole("radio", { name }).click({ force: true });
  // The choice in the second radio group must not clear the one in the first.
  await expect.element(page.getByRole("radio", { name: "At the back" })).toBeChecked();
  for (const name of ["Nachos", "Silence", "Popcorn, salted", "Popcorn, sweet"])
    await page.getByRole("checkbox", { name }).click({ force: true });
  // The fourth box exceeds the limit of 3 but stays in the data: the limit brings an error message
  // and removes nothing. The order of the ids counts in this comparison.
  const customPreferences = { 1: [13], 2: [23, 25, 21, 22], 4: [42] };
  await expect.poll(getData).toMatchObject({ customPreferences });
  await expect.element(page.getByText("Too many")).toBeVisible();
});

test("an unknown field name throws an error that contains it", () => {
  expect(() => fieldOf("Username")).toThrow(
    "Cannot render Form. Unsupported field name: 'Username'.",
  );
});
