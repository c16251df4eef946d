/** Types of text inputs, with the value of the HTML attribute. */
export const InputType = {
  Text: "text",
  Email: "email",
  Phone: "tel",
  Password: "password",
  Number: "number",
  Decimal: "decimal",
  Search: "search",
} as const;
export type InputType = (typeof InputType)[keyof typeof InputType];

/** The keyboard that a phone shows. */
export const InputMode = {
  Text: "text",
  Phone: "tel",
  Email: "email",
  Numeric: "numeric",
  Decimal: "decimal",
  Search: "search",
} as const;
export type InputMode = (typeof InputMode)[keyof typeof InputMode];

const inputModes: Record<InputType, InputMode> = {
  text: InputMode.Text,
  email: InputMode.Email,
  tel: InputMode.Phone,
  password: InputMode.Text,
  number: InputMode.Numeric,
  decimal: InputMode.Decimal,
  search: InputMode.Search,
};

export const inputModeForType = (type?: InputType) => type && inputModes[type];
