import { createContext } from "react";
import type { FormCaptcha } from "./useFormCaptcha.ts";

/** The captcha of the form around; null outside of any. */
export const FormCaptchaContext = createContext<{ captcha: FormCaptcha } | null>(null);
