import { use } from "react";
import type { CaptchaAction } from "../../forms/captcha/CaptchaWidgetProps.ts";
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type { MemberFormState } from "./useMemberFormState.ts";

interface MemberFormContextValue extends Omit<
  MemberFormState,
  "setFormData" | "setValidationResult"
> {
  captchaAction: CaptchaAction;
}

/** Shared by the form for a member's details with its fields. */
export const MemberFormContext = createComponentContext<MemberFormContextValue>();

export const useMemberForm = () => use(MemberFormContext);
