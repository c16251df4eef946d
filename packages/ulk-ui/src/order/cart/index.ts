export { WexelOrderCartComponent } from "./OrderCart.tsx";
