/*
 * Puts together the member card: logo, name and photo above, barcode, number and start date below.
 * A skeleton stands in until the member is known, and a member without a primary card gets nothing
 * at all. The logo and name receive the member as a prop, while the barcode, number and date read
 * it from the context themselves. The subscription style depends on whether `subscriptions`
 * exists, even if it is empty, whereas the upper section's modifier needs the id of a current one,
 * such as "duo".
 */
import { getPrimaryCard } from "ulk-domain/member/account";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { MemberOrSkeleton } from "../context/MemberOrSkeleton.tsx";
import { MemberBarcode } from "./MemberBarcode.tsx";
import { memberCardDefaults, memberCardSchema } from "./MemberCard.defaults.ts";
import type { MemberCardProps } from "./MemberCard.defaults.ts";
import { MemberCardLogo } from "./MemberCardLogo.tsx";
import { MemberCardMember } from "./MemberCardMember.tsx";
import { MemberCardNumber } from "./MemberCardNumber.tsx";
import { MemberCardSkeleton } from "./MemberCardSkeleton.tsx";
import { MemberMembershipStartDate } from "./MemberMembershipStartDate.tsx";
import "./MemberCard.css";

/**
 * The skeleton uses the same block name, so a change here has to be made there too.
 */
const css = cssBlock("wx-member-card");

/** The card that the member shows at the counter. Not all members have one. */
export const MemberCard = ({ config, displayText, cdnOptions }: MemberCardProps) => (
  <MemberOrSkeleton skeleton={<MemberCardSkeleton showMemberPhoto={config.showMemberPhoto} />}>
    {(member) =>
      getPrimaryCard(member.cards) ? (
        <div className={css.block({ subscription: Boolean(member.subscriptions) })}>
          <div
            className={css.element("upper-section", {
              hasSubscription: Boolean(member.subscriptions),
              // Chains colour the cards of their subscriptions differently.
              subscription: member.subscriptions?.current?.subscriptionId,
            })}
          >
            <MemberCardLogo
              member={member}
              headingLevel={config.membershipHeadingLevel}
              cdnOptions={cdnOptions}
            />
            <MemberCardMember
              member={member}
              nameLabel={displayText.memberNameLabel}
              showPhoto={config.showMemberPhoto}
            />
          </div>
          <div className={css.element("lower-section")}>
            <MemberBarcode type={config.barcodeType} />
            <div className="wx-member-card-membership-details">
              <MemberCardNumber label={displayText.memberCardNumberLabel} />
              <MemberMembershipStartDate
                label={displayText.memberSinceLabel}
                format={displayText.memberSinceDateFormat}
              />
            </div>
          </div>
        </div>
      ) : null
    }
  </MemberOrSkeleton>
);
MemberCard.displayName = "MemberCard";

/**
 * The variant for use from outside, which can be drawn with some props or none. `MemberCard`
 * itself reads `config`, `displayText` and `cdnOptions` unchecked and needs them complete.
 */
export const WexelMemberCardComponent = publicComponent(
  MemberCard,
  memberCardDefaults,
  memberCardSchema,
);
