/*
 * Builds the style sheet for the payment pages from a brand's theme. Colours become CSS variables,
 * one set per colour mode inside a media query, and the fixed rules refer only to those variables,
 * so they serve light and dark alike. The result is plain CSS, which the page frame wraps in
 * Markup so that quotes in font names aren't escaped.
 */
import type { Brand } from "../../content/brand.ts";

/**
 * Taken from the brand's own type, so a change to the theme's modes shows up here when types are
 * checked.
 */
type ColourMode = Brand["tenant"]["theme"]["modes"][number];

/** Those of the app's css variables that these pages use. */
const colours = ({ colorScheme }: ColourMode) => {
  const { primary, buttons, background, border, notification, typography } = colorScheme;
  // The brand needs a button of each type: a missing one would be written into the CSS as the word
  // "undefined", which is no colour.
  const textOn = (type: "Primary" | "Secondary") => buttons.find((one) => one.type === type)?.text;
  // The stock colour is the primary one with 33 appended as its alpha, which is 51 of 255 or 20 %
  // opacity. This works only while the primary colour is a six-digit hex value: #aabbcc becomes
  // #aabbcc33, whereas a name or rgb() would break.
  return `
  --wx-color-primary: ${primary};
  --wx-color-stock: ${primary}33;
  --wx-color-button-primary-text: ${textOn("Primary")};
  --wx-color-button-secondary-text: ${textOn("Secondary")};
  --wx-color-background-screen: ${background.screen};
  --wx-color-border-card: ${border.card};
  --wx-color-border-input: ${border.input};
  --wx-color-notification-error: ${notification.error};
  --wx-color-typography-heading: ${typography.heading};
  --wx-color-typography-paragraph: ${typography.paragraph};
  --wx-color-typography-supporting: ${typography.supporting};`;
};

/**
 * Order matters where selectors weigh the same: h1 sets its size after the shared font shorthand,
 * which would reset it, and the button variants follow .wx-button. The form fills the screen and
 * main takes the spare height, which keeps the footer at the bottom of short pages; on long ones
 * it sticks there. The two gradients of .due each paint one half and leave a transparent notch at
 * the outer edge. Inputs show focus by a thicker line, as .wx-input:focus outweighs
 * :focus-visible.
 */
const rules = `
* {
  box-sizing: border-box;
  margin: 0;
}
body {
  background: var(--wx-color-background-screen);
  color: var(--wx-color-typography-paragraph);
  font: 0.9375rem/1.4 var(--body);
  font-variant-numeric: tabular-nums lining-nums;
  overflow-wrap: break-word;
}
form {
  display: flex;
  flex-direction: column;
  min-height: 100vh;
}
main {
  flex: 1;
  padding: 20px 16px 28px;
}
h1,
h2,
.due strong,
.wx-button {
  color: var(--wx-color-typography-heading);
  font: 700 1.3125rem/1.12 var(--heading);
}
h1 {
  padding-bottom: 16px;
  font-size: 1.875rem;
}
.bought {
  padding: 12px 0;
  border-top: 2px solid var(--wx-color-typography-heading);
}
.bought + .bought {
  border-top: 1px solid var(--wx-color-border-card);
}
.line,
.due {
  display: flex;
  align-items: baseline;
  justify-content: space-between;
}
.due {
  align-items: center;
  min-height: 54px;
  margin: 10px 0 28px;
  padding: 9px 14px 8px;
  border-radius: 5px;
  background:
    radial-gradient(circle at 0 50%, #0000 4px, var(--wx-color-stock) 4.5px) 0 0 / 50% 100% no-repeat,
    radial-gradient(circle at 100% 50%, #0000 4px, var(--wx-color-stock) 4.5px) 100% 0 / 50% 100% no-repeat;
}
.due strong {
  font-size: 1.75rem;
}
.wx-label,
.wx-help-text {
  display: block;
  color: var(--wx-color-typography-supporting);
  font-size: 0.8125rem;
}
.wx-input {
  width: 100%;
  min-height: 44px;
  padding: 0;
  border: 0;
  border-bottom: 1px solid var(--wx-color-border-input);
  border-radius: 0;
  background: none;
  color: var(--wx-color-typography-heading);
  font: 500 1.0625rem var(--body);
}
.wx-input:focus {
  border-bottom-color: var(--wx-color-typography-heading);
  outline: 0;
  box-shadow: 0 2px 0 var(--wx-color-typography-heading);
}
.wx-help-text {
  padding: 20px 0 4px;
}
.wx-button {
  display: flex;
  align-items: center;
  justify-content: center;
  width: 100%;
  min-height: 54px;
  padding: 6px 16px;
  border: 1px solid var(--wx-color-primary);
  border-radius: 5px;
  background: none;
  color: var(--wx-color-button-secondary-text);
  text-decoration: none;
  cursor: pointer;
}
.wx-button--color-primary {
  background: var(--wx-color-primary);
  color: var(--wx-color-button-primary-text);
}
.wx-button--color-tertiary {
  justify-content: flex-start;
  min-height: 44px;
  padding: 0;
  border: 0;
  color: var(--wx-color-typography-heading);
  font: 500 0.9375rem/1.25 var(--body);
}
footer {
  position: sticky;
  bottom: 0;
  padding: 8px 16px max(env(safe-area-inset-bottom), 20px);
  background: var(--wx-color-background-screen);
  box-shadow: 0 -1px 0 var(--wx-color-border-card);
}
footer .wx-button + .wx-button {
  justify-content: center;
  margin-top: 8px;
}
:focus-visible {
  outline: 3px solid #0a58d0;
  outline-offset: 2px;
}
`;

/** The style sheet of the chain's payment pages, in its colours, light or dark as the phone is. */
export const lookOf = ({ tenant: { theme } }: Brand) => {
  // Both values end up inside font shorthands, so each must be a valid list of font families.
  const { body, heading } = theme.typography.fontFamilyGroups;
  // The media feature needs lower case, so a mode of type "Dark" yields prefers-color-scheme:
  // dark.
  const modes = theme.modes.map(
    (mode) =>
      `@media (prefers-color-scheme: ${mode.type.toLowerCase()}) {\n:root {${colours(mode)}\n}\n}`,
  );
  // Declaring both schemes lets the browser's own controls and default colours follow the phone
  // too, not just the variables.
  return `:root {
  color-scheme: light dark;
  --body: ${body};
  --heading: ${heading};
}
${modes.join("\n")}
${rules}`;
};
