import type { ReactNode, Ref } from "react";
import type { CaptchaResponse } from "./createCaptchaResponse.ts";

export interface CaptchaHandle {
  /** Waits a moment for an answer of the service that is on its way. */
  getCaptchaResponse(): Promise<string | undefined>;
  /** Asks for a new answer. Forced, also when there is none yet, and then visibly. */
  reset(force?: boolean): void;
  scrollIntoView(): void;
}

/** What a text beside a captcha can name as its internal action. */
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
  /** Where the widget puts what its service answers. */
  response: CaptchaResponse;
  className?: string;
  helpTextId?: string;
  /** Called with each new answer, and with nothing when it is withdrawn or too old. */
  onValueChanged?: (response?: string) => void;
  /** Whether the guest sees the widget. */
  onVisibleChanged: (isVisible: boolean) => void;
  /** Stands there while the service's script loads. */
  loadingIndicator?: ReactNode;
  ref?: Ref<CaptchaWidgetHandle>;
}
