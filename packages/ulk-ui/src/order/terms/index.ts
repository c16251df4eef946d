export { WexelOrderTermsAndConditionsComponent } from "./OrderTermsAndConditions.tsx";
