import { exampleFiles } from "./exampleFiles.ts";
import { themeNames } from "./themes.ts";

/** The gallery's address parameters with their values, as in ?theme=orla&mode=Dark&part=Button. The first value is the default. */
export const choices = {
  part: ["all", ...exampleFiles.map(({ title }) => title)],
  theme: themeNames,
  mode: ["Light", "Dark"],
  texts: ["short", "long"],
  /** An old phone, a current one and a tablet. */
  width: ["all", "320", "390", "768"],
} as const;
type Choices = typeof choices;

export const getChoice = <Name extends keyof Choices>(name: Name) => {
  const values: readonly Choices[Name][number][] = choices[name];
  const asked = new URLSearchParams(window.location.search).get(name);
  return values.find((value) => value === asked) ?? values[0]!;
};
