/*
 * Shows a code of each type with its label, and a disabled one without.
 */
import { Barcode } from "./Barcode.tsx";

export const barcodeExamples = {
  "A ticket": <Barcode type="QrCode" value="WKX7Q2P" showLabel />,
  "A member's card": <Barcode type="Code128" value="9825 1044 2210" showLabel />,
  "A ticket that was used": <Barcode type="QrCode" value="WKX7Q2P" disabled />,
};
