/*
 * Shows a member's photo, or the placeholder for members if there is none to show, with an
 * alternative text that includes the name if it is known.
 */
import { hasPassed } from "ulk-domain/records";
import type { Member } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { Image } from "../image/Image.tsx";
import "./MemberPhotoUI.css";

const css = cssBlock("wx-member-photo");

interface MemberPhotoUIProps {
  /**
   * Comes with an expiry time, which is compared with the present at each render.
   */
  photo?: Member["photo"];
  name?: Member["personalDetails"]["name"];
  className?: string;
}

/** Shows a placeholder once the photo's address has expired. */
export const MemberPhotoUI = ({ photo, name, className }: MemberPhotoUIProps) => {
  const { i18n, accessibilityText } = useUlkContext();
  // Stays undefined without a name, which selects the alternative text that has no place for one.
  const memberName = name && i18n.personName(name);
  return (
    <div className={css.block({}, className)}>
      <Image
        className={css.element("img")}
        src={photo && !hasPassed(photo.uriExpiresAt) ? photo.uri : undefined}
        placeholderType="memberPhoto"
        alt={
          memberName
            ? i18n.template(accessibilityText.memberPhotoAltTextFormat, { memberName })
            : accessibilityText.memberPhotoWithoutNameAltTextFormat
        }
      />
    </div>
  );
};
MemberPhotoUI.displayName = "MemberPhotoUI";
