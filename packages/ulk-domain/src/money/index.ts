export {
  isZeroMonetaryValue,
  multiplyMonetaryValue,
  subtractMonetaryValue,
  sumMonetaryValues,
  zeroMonetaryValue,
} from "./money.ts";
