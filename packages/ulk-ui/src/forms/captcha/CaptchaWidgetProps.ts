import type { ReactNode, Ref } from "react";
import type { CaptchaResponse } from "./createCaptchaResponse.ts";

export interface CaptchaHandle {
  /** Waits up to a second for the service's response. */
  getCaptchaResponse(): Promise<string | undefined>;
  /** Requests a new response. With `force` also if the widget has failed, and always visibly. */
  reset(force?: boolean): void;
  scrollIntoView(): void;
}

/** The internal action for texts next to a captcha. */
export const CaptchaInternalAction = { ResetCaptcha: "ResetCaptcha" } as const;

/** What a captcha protects. */
export const CaptchaAction = {
  MemberSignIn: "MemberSignIn",
  MemberSignUp: "MemberSignUp",
  ResetMemberPassword: "ResetMemberPassword",
  UpdateMemberPassword: "UpdateMemberPassword",
  UpdateMemberUsername: "UpdateMemberUsername",
  UpdateMemberEmail: "UpdateMemberEmail",
  UpdateMemberDetails: "UpdateMemberDetails",
  CheckGiftCard: "CheckGiftCard",
  CheckMemberEmail: "CheckMemberEmail",
  SetSeats: "SetSeats",
  SetTickets: "SetTickets",
  Other: "Other",
} as const;
export type CaptchaAction = keyof typeof CaptchaAction;

export type CaptchaWidgetHandle = Omit<CaptchaHandle, "getCaptchaResponse">;

export interface CaptchaWidgetProps<Config> {
  config: Config;
  action: CaptchaAction;
  /** Stores the service's response. */
  response: CaptchaResponse;
  className?: string;
  helpTextId?: string;
  /** Called with each new response, and with undefined when it has been reset or has expired. */
  onValueChanged?: (response?: string) => void;
  /** Whether the guest sees the widget. */
  onVisibleChanged: (isVisible: boolean) => void;
  /** Shown while the service's script loads. */
  loadingIndicator?: ReactNode;
  ref?: Ref<CaptchaWidgetHandle>;
}
