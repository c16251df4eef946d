/** The chain's validation rules for a form field. */
export interface FieldSettings {
  required?: boolean;
  minLength?: number;
  maxLength?: number;
  format?: string;
}
