/*
 * Shows the contact form empty, with a list of errors, and loading with a captcha skeleton. The
 * ids in the list follow those of the fields: "listed" and "email" give "listed-email_help-text".
 */
import { CaptchaSkeleton } from "../captcha/CaptchaSkeleton.tsx";
import { ContactForm } from "./ContactForm.tsx";

export const formExamples = {
  Empty: <ContactForm id="contact" />,
  "With a list of errors": (
    <ContactForm
      id="listed"
      helpTexts={[
        { id: "listed-email_help-text", text: "Please enter your e-mail address." },
        { id: "listed-nickname_help-text", text: "At least 3 letters." },
      ]}
    />
  ),
  Loading: (
    <ContactForm id="loading" isLoading>
      <CaptchaSkeleton config={{ type: "CloudflareTurnstile", siteKey: "key" }} />
    </ContactForm>
  ),
};
