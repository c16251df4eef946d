export {
  compareMonetaryValues,
  isZeroMonetaryValue,
  minimumMonetaryValue,
  multiplyMonetaryValue,
  sumMonetaryValues,
} from "./money.ts";
