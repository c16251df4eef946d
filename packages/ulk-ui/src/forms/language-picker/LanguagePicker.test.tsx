/*
 * Tests the picker in a drawn page: a permitted change, a refused one, and a list too short to
 * offer a choice. Configuration and language tag live in modules that all tests share, so they are
 * set around each test and not inside the component.
 */
import { configurationSettings } from "ulk-domain/configuration";
import { getLanguageTag, setLanguageTag } from "ulk-domain/language";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { draw } from "../../root/testing/draw.tsx";
import { WexelLanguagePickerComponent } from "./LanguagePicker.tsx";

const url = "https://kino.example";
const servers = { api: { url, authTokenProvider: async () => "" }, cdn: { wexel: { url } } };
const languages = [
  { languageTag: "en", label: "English", isDefault: true },
  { languageTag: "fr", label: "Français", isDefault: false },
];

beforeEach(() => configurationSettings.setConfig({ ...servers, languages }));
// Without this, "fr" from the permitted case would still be current in the refused case, which
// expects "en".
afterEach(() => setLanguageTag("en"));

it.each([
  { allowed: true, languageTag: "fr" },
  { allowed: false, languageTag: "en" },
])(
  "the language is $languageTag if the change is allowed: $allowed",
  async ({ allowed, languageTag }) => {
    const onLanguageChanged = vi.fn();
    const page = await draw(
      <WexelLanguagePickerComponent
        displayText={{ languageButtonLabel: "Language" }}
        events={{ onBeforeLanguageChanged: () => allowed, onLanguageChanged }}
      />,
    );
    await page.getByRole("button", { name: "Language" }).click();
    await page.getByRole("option", { name: "Français" }).click();
    expect(getLanguageTag()).toBe(languageTag);
    // Comparing the whole list of calls checks the argument and the count together: one call with
    // "fr", or none after a refusal.
    expect(onLanguageChanged.mock.calls).toEqual(allowed ? [["fr"]] : []);
  },
);

it("is hidden if there is only one language", async () => {
  configurationSettings.setConfig({ ...servers, languages: languages.slice(0, 1) });
  const page = await draw(<WexelLanguagePickerComponent />);
  await expect.element(page.getByRole("button")).not.toBeInTheDocument();
});
