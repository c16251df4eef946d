export { WexelOrderTermsAndConditionsComponent } from "./OrderTermsAndConditions.tsx";
export { showTermsNotAcceptedNotification } from "./termsNotification.ts";
