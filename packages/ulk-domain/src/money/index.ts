export {
  compareMonetaryValues,
  isZeroMonetaryValue,
  minimumMonetaryValue,
  multiplyMonetaryValue,
  subtractMonetaryValue,
  sumMonetaryValues,
  zeroMonetaryValue,
} from "./money.ts";
