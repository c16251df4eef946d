/*
 * Draws the primary card's number as a QR code, or as the type passed in, with a skeleton until
 * the member is there. Without a primary card it draws nothing. Code 128 gets a modifier of its
 * own, as its bars need another shape than a square code.
 */
import { getPrimaryCard } from "ulk-domain/member/account";
import { Barcode, BarcodeType } from "../../basics/barcode/Barcode.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { MemberOrSkeleton } from "../context/MemberOrSkeleton.tsx";
import "./MemberBarcode.css";

const css = cssBlock("wx-member-barcode");

/**
 * Exported because the skeleton of the whole card uses it too.
 */
export const MemberBarcodeSkeleton = () => (
  <div className={css.block({ skeleton: true })}>
    <div className="wx-skeleton" />
  </div>
);
MemberBarcodeSkeleton.displayName = "MemberBarcodeSkeleton";

/** The number of the member's primary card, for the scanner. */
export const MemberBarcode = ({ type = BarcodeType.QrCode }: { type?: BarcodeType }) => (
  <MemberOrSkeleton skeleton={<MemberBarcodeSkeleton />}>
    {({ cards }) =>
      getPrimaryCard(cards) && (
        <div className={css.block({ oneDimensional: type === BarcodeType.Code128 })}>
          <Barcode value={getPrimaryCard(cards)?.cardNumber} type={type} />
        </div>
      )
    }
  </MemberOrSkeleton>
);
MemberBarcode.displayName = "MemberBarcode";
