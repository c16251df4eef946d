export { WexelUlkContextComponent } from "./WexelUlkContextComponent.ts";
