import { Language } from "./Language.tsx";

const looks = { showLanguageTag: true, showSelectedState: true, selectedIconName: "check" };

export const languageExamples = {
  "The one that is spoken": <Language {...looks} value="en" text="English" />,
  "Another, with its flag": (
    <Language {...looks} value="fr" text="Français" iconName="united-kingdom-flag" />
  ),
};
