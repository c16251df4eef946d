/** Inline lies in a line of text; Modal opens the list in a modal on wide pages, too. */
export const DropdownMode = { Normal: "Normal", Inline: "Inline", Modal: "Modal" } as const;
export type DropdownMode = keyof typeof DropdownMode;
