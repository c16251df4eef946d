/*
 * Passes small themes through withThemeDefaults and buildThemeVariables, as the second relies on
 * the complete modes and buttons of the first. The expected colours therefore depend on the
 * default colour schemes as well as on the shading.
 */
import { describe, expect, it } from "vitest";
import { ThemeButtonType, ThemeModeType } from "../defaults/vocabulary.ts";
import { buildThemeVariables } from "./buildThemeVariables.ts";
import { withThemeDefaults } from "./withThemeDefaults.ts";

const { Light, Dark } = ThemeModeType;

/**
 * The mode doesn't say whether it is the default, which counts as yes, so buildThemeVariables
 * finds it without a third argument. The primary button is left to the defaults.
 */
const buildVariables = (type: ThemeModeType, isSecondaryFilled = false) => {
  const { modes, buttons } = withThemeDefaults({
    modes: [{ type }],
    buttons: [{ type: ThemeButtonType.Secondary, isFilled: isSecondaryFilled, borderWidth: 1 }],
  });
  return buildThemeVariables(modes, buttons);
};

describe("buildThemeVariables", () => {
  // Step 0 of #0091ff lies 80% towards white in light mode, where 145 becomes 233, and 80% towards
  // black in dark mode, where it becomes 29.
  it.each([
    [Light, "color-primary-0", "#cce9ff"],
    [Light, "color-primary-500", "#0091ff"],
    [Light, "color-primary-600", "#0074cc"],
    [Light, "color-primary-transparent", "#0091ff50"],
    [Light, "color-promoted-tag-wings-accent", "#cc6219"],
    [Light, "color-button-secondary-background", "#ffffff"],
    [Light, "color-button-secondary-background-hover", "#cce9ff"],
    [Light, "color-button-primary-background", "#0091ff"],
    [Light, "color-accessibility-focus-ring", "#0091ff"],
    [Dark, "color-primary-0", "#001d33"],
    [Dark, "color-grey-100", "#1e2129"],
    [Dark, "color-grey-750", "#5a5d66"],
    [Dark, "color-background-card", "#1e2129"],
  ])("gives the %s mode %s %s", (type, name, color) => {
    expect(buildVariables(type)?.[name]).toBe(color);
  });

  it("gives none to a theme without a default mode", () => {
    expect(buildThemeVariables([], [])).toBeUndefined();
  });
});
