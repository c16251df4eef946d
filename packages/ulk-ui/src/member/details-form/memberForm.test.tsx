import { startDemoChain } from "demo-chain/server";
import { loadLoyaltyMasterData } from "ulk-domain/member/session";
import { expect, test, vi } from "vitest";
import { draw } from "../../root/testing/draw.tsx";
import { MemberFormCustomPreferencesSection } from "./MemberFormCustomPreferencesSection.tsx";
import { MemberFormField } from "./MemberFormField.tsx";
import { getMemberFormFieldDefaults } from "./memberFormTexts.ts";
import { DetailsForm } from "./testing/DetailsForm.tsx";

const chain = await startDemoChain();
const domain = {
  api: {
    url: chain.url,
    authTokenProvider: async () => {
      const address = "/zav-token/api/v1/auth-token/sales-channels/mobile/current";
      return (await fetch(chain.url + address)).json() as Promise<string>;
    },
  },
  cdn: { wexel: { url: chain.url } },
};

const fieldOf = (name: string) => getMemberFormFieldDefaults({ name }, "Form");

test("a member's details are asked as their kind wants it", async () => {
  const page = await draw(
    <DetailsForm given={{ newsletter: true }} showData>
      <MemberFormField {...fieldOf("GivenName")} />
      <MemberFormField {...fieldOf("Newsletter")} checkedValue={false} />
      <MemberFormField {...fieldOf("Gender")} />
    </DetailsForm>,
  );
  await page.getByLabelText("Given name").fill("Mira");
  // Ticked, it stands for a no.
  await expect.element(page.getByRole("checkbox")).not.toBeChecked();
  await page.getByRole("checkbox").click({ force: true });
  await page.getByRole("radio", { name: "Other" }).click({ force: true });
  await expect
    .element(page.getByRole("status"))
    .toHaveTextContent('{"newsletter":false,"givenName":"Mira","gender":"Other"}');
});

test("what the chain likes to know is asked by its limits", async () => {
  vi.spyOn(console, "info").mockReturnValue();
  const texts = { maxSelectionsLabel: "Maximum ${maxSelection}", maxSelectionsMessage: "Too many" };
  const page = await draw(<p>Loading</p>, { domain });
  await loadLoyaltyMasterData();
  await page.redraw(
    <DetailsForm showData>
      <MemberFormCustomPreferencesSection name="CustomPreferences" displayText={texts} />
    </DetailsForm>,
  );
  await expect.element(page.getByText("Maximum 3")).toBeVisible();
  for (const name of ["At the back", "The dubbed one"])
    await page.getByRole("radio", { name }).click({ force: true });
  await expect.element(page.getByRole("radio", { name: "At the back" })).toBeChecked();
  for (const name of ["Nachos", "Silence", "Popcorn, salted", "Popcorn, sweet"])
    await page.getByRole("checkbox", { name }).click({ force: true });
  await expect
    .element(page.getByRole("status"))
    .toHaveTextContent('{"customPreferences":{"1":[13],"2":[23,25,21,22],"4":[42]}}');
  await expect.element(page.getByText("Too many")).toBeVisible();
});

test("a field that there is none of is named", () => {
  expect(() => fieldOf("Username")).toThrow(
    "Cannot render Form. Unsupported field name: 'Username'.",
  );
});
