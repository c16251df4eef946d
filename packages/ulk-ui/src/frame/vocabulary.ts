// Values that the props of many components share.

export const ButtonColor = {
  Primary: "Primary",
  Secondary: "Secondary",
  Tertiary: "Tertiary",
} as const;
export type ButtonColor = keyof typeof ButtonColor;

export const Size = { Small: "Small", Medium: "Medium", Large: "Large" } as const;
export type Size = keyof typeof Size;

export const IconPosition = { Left: "Left", Right: "Right" } as const;
export type IconPosition = keyof typeof IconPosition;

/** Auto fills a phone's screen as far as needed and lies over the page on wide ones. */
export const ModalMode = { Auto: "Auto", FullScreen: "FullScreen", Overlay: "Overlay" } as const;
export type ModalMode = keyof typeof ModalMode;

export const LabelType = { Label: "Label", Legend: "Legend" } as const;
export type LabelType = keyof typeof LabelType;

/** The look of a field and its help text. */
export const HelpTextStyle = { Normal: "Normal", Warning: "Warning", Error: "Error" } as const;
export type HelpTextStyle = keyof typeof HelpTextStyle;

export const RadioInputStyle = { Radio: "Radio", Button: "Button" } as const;
export type RadioInputStyle = keyof typeof RadioInputStyle;

export const RadioInputSize = { Normal: "Normal", Large: "Large" } as const;
export type RadioInputSize = keyof typeof RadioInputSize;

export const LoadingIndicatorType = { Spinner: "Spinner", Horizontal: "Horizontal" } as const;
export type LoadingIndicatorType = keyof typeof LoadingIndicatorType;

/** Which synopsis of a film is shown. The `Only` ones don't fall back to the other one. */
export const FilmSynopsisLength = {
  Shortest: "Shortest",
  Longest: "Longest",
  ShortOnly: "ShortOnly",
  FullOnly: "FullOnly",
} as const;
export type FilmSynopsisLength = keyof typeof FilmSynopsisLength;

export const headingLevels = ["h1", "h2", "h3", "h4", "h5", "h6"] as const;
export type HeadingLevel = (typeof headingLevels)[number];

export const CaptchaType = {
  CloudflareTurnstile: "CloudflareTurnstile",
  GoogleRecaptchaV2: "GoogleRecaptchaV2",
} as const;
export type CaptchaType = keyof typeof CaptchaType;
