export { BusinessDateChoice } from "./BusinessDateChoice.ts";
