/*
 * Shows the member's name with a label and, if wanted, their photo.
 */
import type { Member } from "ulk-domain/sales-api/contract";
import { Detail } from "../../basics/detail/Detail.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { MemberPhotoUI } from "../../basics/member-photo/MemberPhotoUI.tsx";

interface MemberCardMemberProps {
  member: Member;
  nameLabel: string;
  showPhoto: boolean;
}

const css = cssBlock("wx-member-card-member");

export const MemberCardMember = ({ member, nameLabel, showPhoto }: MemberCardMemberProps) => {
  const { name } = member.personalDetails;
  // Marks both the block and the name, so the styles can give the name the room that the photo
  // leaves.
  const noPhoto = !showPhoto;
  // `useI18n` is called within the markup, but outside the photo's condition, so it runs on each
  // render as hooks must. Moving it into a conditional part would break that.
  return (
    <div className={css.block({ noPhoto })}>
      {showPhoto && (
        <div className={css.element("photo")}>
          <MemberPhotoUI photo={member.photo} name={name} />
        </div>
      )}
      <Detail
        className={css.element("name-wrapper", { noPhoto })}
        label={nameLabel}
        content={useI18n().personName(name)}
      />
    </div>
  );
};
MemberCardMember.displayName = "MemberCardMember";
