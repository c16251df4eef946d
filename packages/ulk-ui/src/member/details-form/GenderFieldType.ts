/** How the question for a member's gender offers its answers. */
export const GenderFieldType = { RadioGroup: "RadioGroup", Dropdown: "Dropdown" } as const;
export type GenderFieldType = keyof typeof GenderFieldType;
