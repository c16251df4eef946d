import { Suspense } from "react";
import { Barcode } from "./Barcode.tsx";

export const barcodeExamples = {
  "A ticket": (
    <Suspense>
      <Barcode type="QrCode" value="WKX7Q2P" showLabel />
    </Suspense>
  ),
  "A member's card": (
    <Suspense>
      <Barcode type="Code128" value="9825 1044 2210" showLabel />
    </Suspense>
  ),
  "A ticket that was used": (
    <Suspense>
      <Barcode type="QrCode" value="WKX7Q2P" disabled />
    </Suspense>
  ),
};
