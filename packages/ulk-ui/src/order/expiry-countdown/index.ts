export { WexelOrderExpiryCountdownComponent } from "./OrderExpiryCountdown.tsx";
