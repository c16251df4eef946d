import JsBarcode from "jsbarcode";
import { useEffect, useRef } from "react";
import type { SymbologyProps } from "./Barcode.tsx";

/** Readers want dark bars on white with a quiet zone, also in a dark page. */
const OneDimensionalBarcode = ({ value, className }: SymbologyProps) => {
  const svg = useRef<SVGSVGElement>(null);
  useEffect(() => {
    JsBarcode(svg.current, value, { format: "CODE128", displayValue: false, margin: 10 });
  }, [value]);
  return <svg ref={svg} className={className} role="img" aria-label={value} />;
};
export default OneDimensionalBarcode;
