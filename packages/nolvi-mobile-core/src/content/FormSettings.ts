import type { TranslatableText } from "ulk-domain/sales-api/contract";

/** The chain's validation rules for a form field. */
export interface FieldSettings {
  required?: boolean;
  minLength?: number;
  maxLength?: number;
  format?: string;
}

/** The fields that the chain asks for, in its sections, and its rules for them. */
export interface FormSettings {
  /** One without a list has all fields. */
  sections?: readonly { title?: TranslatableText; fields?: readonly string[] }[];
  fields?: Readonly<Record<string, FieldSettings | undefined>>;
}
