import JsBarcode from "jsbarcode";
import { useEffect, useRef } from "react";
import type { SymbologyProps } from "./Barcode.tsx";

/** Of the narrowest bar, in the units of the drawing. */
const barWidth = 2;

/** Ten bars wide on each side: without it, a scanner takes what is dark beside the code for a bar. */
const quietZone = 10 * barWidth;

const options = {
  format: "CODE128",
  displayValue: false,
  width: barWidth,
  marginLeft: quietZone,
  marginRight: quietZone,
};

/** Scanners need dark bars on white, also in dark mode. */
export const OneDimensionalBarcode = ({ value, className }: SymbologyProps) => {
  const svg = useRef<SVGSVGElement>(null);
  useEffect(() => {
    JsBarcode(svg.current, value, options);
  }, [value]);
  return (
    <svg
      ref={svg}
      className={className}
      role="img"
      aria-label={value}
      // Bars may be stretched.
      preserveAspectRatio="none"
    />
  );
};
OneDimensionalBarcode.displayName = "OneDimensionalBarcode";
