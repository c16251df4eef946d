import { QRCodeSVG } from "qrcode.react";
import type { SymbologyProps } from "./Barcode.tsx";

/** Readers want dark modules on white with a quiet zone, also in a dark page. */
const QrCode = ({ value, className }: SymbologyProps) => (
  <QRCodeSVG value={value} className={className} title={value} marginSize={4} level="M" />
);
export default QrCode;
