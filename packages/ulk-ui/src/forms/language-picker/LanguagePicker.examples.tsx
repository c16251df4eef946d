/*
 * Shows a language entry with its tag, once without and once with an icon in front of the mark.
 */
import { Language } from "./Language.tsx";

const looks = { showLanguageTag: true, showSelectedState: true, selectedIconName: "check" };

export const languageExamples = {
  Selected: <Language {...looks} value="en" text="English" />,
  "With a flag": <Language {...looks} value="fr" text="Français" iconName="united-kingdom-flag" />,
};
