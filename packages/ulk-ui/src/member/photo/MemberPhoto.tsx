/*
 * Shows the signed-in member's photo, or a skeleton in its place as long as `MemberOrSkeleton` has
 * no member to pass on. The name goes along with the photo to `MemberPhotoUI`.
 */
import { validators } from "ulk-domain/validation";
import { MemberPhotoUI } from "../../basics/member-photo/MemberPhotoUI.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { MemberOrSkeleton } from "../context/MemberOrSkeleton.tsx";

const css = cssBlock("wx-member-photo");

export const MemberPhotoSkeleton = () => <div className={css.block({ skeleton: true })} />;
MemberPhotoSkeleton.displayName = "MemberPhotoSkeleton";

export const MemberPhoto = () => (
  <MemberOrSkeleton skeleton={<MemberPhotoSkeleton />}>
    {({ photo, personalDetails }) => <MemberPhotoUI photo={photo} name={personalDetails.name} />}
  </MemberOrSkeleton>
);
MemberPhoto.displayName = "MemberPhoto";

/**
 * There is nothing to configure, hence the empty defaults and the empty schema.
 */
export const WexelMemberPhotoComponent = publicComponent(MemberPhoto, {}, validators.object({}));
