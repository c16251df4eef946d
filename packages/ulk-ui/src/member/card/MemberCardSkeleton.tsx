/*
 * Draws the placeholder for the whole member card, built like the real one so that the layout
 * holds when the member arrives. It reuses the skeletons of the barcode, number and date, and
 * takes the block names of the card, its logo and its member part. `aria-busy` tells assistive
 * technology that the content is still loading.
 */
import { DetailSkeleton } from "../../basics/detail/Detail.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { MemberPhotoSkeleton } from "../photo/MemberPhoto.tsx";
import { MemberBarcodeSkeleton } from "./MemberBarcode.tsx";
import { MemberCardNumberSkeleton } from "./MemberCardNumber.tsx";
import { MemberMembershipStartDateSkeleton } from "./MemberMembershipStartDate.tsx";
import "./MemberCard.css";

const css = cssBlock("wx-member-card");
/**
 * The same block as in `MemberCardMember`, including `noPhoto`, so that a card without a photo
 * doesn't keep space for one while loading.
 */
const memberCss = cssBlock("wx-member-card-member");

export const MemberCardSkeleton = ({ showMemberPhoto }: { showMemberPhoto: boolean }) => (
  <div className={css.block({ skeleton: true })} aria-busy="true">
    <div className={css.element("upper-section")}>
      <div className="wx-member-card-logo">
        <div className="wx-member-card-logo__image wx-skeleton" />
      </div>
      <div className={memberCss.block({ noPhoto: !showMemberPhoto })}>
        {showMemberPhoto && (
          <div className={memberCss.element("photo")}>
            <MemberPhotoSkeleton />
          </div>
        )}
        <DetailSkeleton className={memberCss.element("name-wrapper")} />
      </div>
    </div>
    <div className={css.element("lower-section")}>
      <MemberBarcodeSkeleton />
      <div className="wx-member-card-membership-details">
        <MemberCardNumberSkeleton />
        <MemberMembershipStartDateSkeleton />
      </div>
    </div>
  </div>
);
MemberCardSkeleton.displayName = "MemberCardSkeleton";
