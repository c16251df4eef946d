import { QRCodeSVG } from "qrcode.react";
import type { SymbologyProps } from "./Barcode.tsx";

/** Scanners need a dark code on white with a margin, also in dark mode. */
export const QrCode = ({ value, className }: SymbologyProps) => (
  <QRCodeSVG value={value} className={className} title={value} marginSize={4} level="M" />
);
QrCode.displayName = "QrCode";
