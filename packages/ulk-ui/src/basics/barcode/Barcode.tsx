import type { ComponentType } from "react";
import { validators } from "ulk-domain/validation";
import { cssBlock } from "../../frame/cssBlock.ts";
import { optionalComponent } from "../../frame/lazyComponent.tsx";
import { OptionalPart } from "../../frame/OptionalPart.tsx";
import "./Barcode.css";

export const BarcodeType = { Code128: "Code128", QrCode: "QrCode" } as const;
export type BarcodeType = keyof typeof BarcodeType;

export const barcodeTypeSchema = validators.oneOf(BarcodeType);

/** Props of the component for one type of code. */
export interface SymbologyProps {
  value: string;
  className: string;
}

const css = cssBlock("wx-barcode");

const SymbologyPlace = ({ className }: SymbologyProps) => <div className={className} />;

// Loaded with the first code of their type.
const symbologies = {
  Code128: {
    Symbology: optionalComponent(
      async () => (await import("./OneDimensionalBarcode.tsx")).OneDimensionalBarcode,
      SymbologyPlace,
    ),
    element: "code128",
  },
  QrCode: {
    Symbology: optionalComponent(async () => (await import("./QrCode.tsx")).QrCode, SymbologyPlace),
    element: "qr-code",
  },
};

interface BarcodeProps {
  /** If undefined or empty, nothing is shown. */
  value?: string;
  type: BarcodeType;
  /** Shows the value below, to be typed in when scanning fails. */
  showLabel?: boolean;
  disabled?: boolean;
  className?: string;
  /** Draws the code without loading anything, where guests can't wait. */
  symbology?: ComponentType<SymbologyProps>;
}

export const Barcode = (props: BarcodeProps) => {
  const { value, type, showLabel, disabled, className } = props;
  if (!value) return null;
  const { Symbology: LazySymbology, element } = symbologies[type];
  const Symbology = props.symbology ?? LazySymbology;
  return (
    <div className={css.block({ disabled }, className)} aria-disabled={disabled}>
      {/* Without it, as for a value that it has no signs for, the text below can still be typed in. */}
      <OptionalPart>
        <Symbology value={value} className={css.element(element)} />
      </OptionalPart>
      {showLabel && <div className={css.element("label")}>{value}</div>}
    </div>
  );
};
Barcode.displayName = "Barcode";
