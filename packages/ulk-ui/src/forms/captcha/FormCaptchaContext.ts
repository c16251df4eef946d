import { createContext } from "react";
import type { FormCaptcha } from "./useFormCaptcha.ts";

/** The captcha of the surrounding form; null outside of forms. */
export const FormCaptchaContext = createContext<{ captcha: FormCaptcha } | null>(null);
