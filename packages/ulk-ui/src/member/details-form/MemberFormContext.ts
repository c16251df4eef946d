import { use } from "react";
import type { CaptchaAction } from "../../forms/captcha/CaptchaWidgetProps.ts";
import type { createFormValidator } from "../../forms/validation/createFormValidator.ts";
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type {
  FieldValidationConfigs,
  FormValidationResult,
} from "../../frame/settings/fieldValidation.ts";

/** The form's values by the keys of its fields. */
export type MemberFormData = Readonly<Record<string, unknown>> & {
  /** The selected option ids by preference id. */
  customPreferences?: Readonly<Record<string, readonly number[]>>;
};

export interface MemberFormContextValue {
  formData: MemberFormData;
  setFormData: (formData: MemberFormData) => void;
  setFieldValue: (key: string, value: unknown) => void;
  validationResult: FormValidationResult;
  assets: object;
  displayText: object;
  config: { validation: FieldValidationConfigs };
  events: object;
  validator: ReturnType<typeof createFormValidator>;
  captchaAction: CaptchaAction;
}

/** Shared by the form for a member's details with its fields. */
export const MemberFormContext = createComponentContext<MemberFormContextValue>();

export const useMemberForm = () => use(MemberFormContext);
