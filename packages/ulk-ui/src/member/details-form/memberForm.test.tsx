import { startDemoChain } from "demo-chain/server";
import { loadLoyaltyMasterData } from "ulk-domain/member/session";
import { useState } from "react";
import type { ReactNode } from "react";
import { expect, test, vi } from "vitest";
import { useFormValidator } from "../../forms/validation/useFormValidator.ts";
import { draw } from "../../frame/testing/draw.tsx";
import { buildCustomPreferencesValidation } from "./customPreferences.ts";
import { MemberFormContext } from "./MemberFormContext.ts";
import type { MemberFormData } from "./MemberFormContext.ts";
import { MemberFormCustomPreferencesSection } from "./MemberFormCustomPreferencesSection.tsx";
import { MemberFormField } from "./MemberFormField.tsx";
import { defaultMemberDetailsFieldValidation } from "./memberFormFields.ts";
import { getMemberFormFieldDefaults } from "./memberFormTexts.ts";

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

const Form = ({ given = {}, children }: { given?: MemberFormData; children: ReactNode }) => {
  const [formData, setFormData] = useState(given);
  const [validation] = useState(() => ({
    ...defaultMemberDetailsFieldValidation,
    customPreferences: buildCustomPreferencesValidation(),
  }));
  const { validator, validationResult } = useFormValidator(validation);
  return (
    <MemberFormContext
      value={{
        formData,
        setFormData,
        setFieldValue: (key, value) => setFormData((data) => ({ ...data, [key]: value })),
        validationResult,
        validator,
        config: { validation },
        assets: {},
        displayText: {},
        events: {},
        captchaAction: "MemberSignUp",
      }}
    >
      {children}
      <output>{JSON.stringify(formData)}</output>
    </MemberFormContext>
  );
};

const fieldOf = (name: string) => getMemberFormFieldDefaults({ name }, "Form");

test("a member's details are asked as their kind wants it", async () => {
  const page = await draw(
    <Form given={{ newsletter: true }}>
      <MemberFormField {...fieldOf("GivenName")} />
      <MemberFormField {...fieldOf("Newsletter")} checkedValue={false} />
      <MemberFormField {...fieldOf("Gender")} />
    </Form>,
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
    <Form>
      <MemberFormCustomPreferencesSection name="CustomPreferences" displayText={texts} />
    </Form>,
  );
  await expect.element(page.getByText("Maximum 3")).toBeVisible();
  await page.getByRole("radio", { name: "At the back" }).click({ force: true });
  for (const name of ["Nachos", "Silence", "Popcorn, salted", "Popcorn, sweet"])
    await page.getByRole("checkbox", { name }).click({ force: true });
  await expect
    .element(page.getByRole("status"))
    .toHaveTextContent('{"customPreferences":{"1":[13],"2":[23,25,21,22]}}');
  await expect.element(page.getByText("Too many")).toBeVisible();
});

test("a field that there is none of is named", () => {
  expect(() => fieldOf("Username")).toThrow(
    "Cannot render Form. Unsupported field name: 'Username'.",
  );
});
