import JsBarcode from "jsbarcode";
import { useEffect, useRef } from "react";
import type { SymbologyProps } from "./Barcode.tsx";

/** Scanners need dark bars on white with a margin, also in dark mode. */
export const OneDimensionalBarcode = ({ value, className }: SymbologyProps) => {
  const svg = useRef<SVGSVGElement>(null);
  useEffect(() => {
    JsBarcode(svg.current, value, { format: "CODE128", displayValue: false, margin: 10 });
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
