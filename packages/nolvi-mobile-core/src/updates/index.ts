export { checkAppVersion } from "./checkAppVersion.ts";
