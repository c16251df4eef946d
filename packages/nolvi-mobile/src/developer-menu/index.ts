export { SecretPage } from "./SecretPage.tsx";
