// The light build has the same types, but the package only declares them for the full one.
declare module "hls.js/light" {
  export { default } from "hls.js";
}
