/*
 * Draws one held reward as a button with its picture, name, tag and cost, and opens a modal with
 * the details when it is clicked. The open state goes from undefined to true on a click, to false
 * when the modal asks to close, and back to undefined once it has closed. The modal stays mounted
 * during the false stage, since `onAfterClose` has to come from it. Texts, thresholds and picture
 * options come from the list's context.
 */
import { useState } from "react";
import { cdnClient } from "ulk-domain/media";
import { getRewardTags } from "ulk-domain/member/account";
import type { MemberReward } from "ulk-domain/sales-api/contract";
import { Image } from "../../basics/image/Image.tsx";
import { Tag } from "../../basics/tag/Tag.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { useMemberRewardList } from "./MemberRewardListContext.ts";
import { MemberRewardListRewardCost } from "./MemberRewardListRewardCost.tsx";
import { MemberRewardListRewardModal } from "./MemberRewardListRewardModal.tsx";
import type { HeldReward } from "./rewardRows.ts";
import "../../basics/ticket-stub/ticketShape.css";
import "./MemberRewardListReward.css";

const css = cssBlock("wx-member-reward-list-reward");

/** On a tile, the days left are more urgent than the quantity. */
const RewardTag = ({ memberReward }: { memberReward: MemberReward }) => {
  // Reading the context here keeps the tile from having to pass config and texts down.
  const { config, displayText } = useMemberRewardList();
  const { i18n } = useUlkContext();
  const { daysLeft, quantityLeft } = getRewardTags(memberReward, config);
  const className = css.element("tag");
  // Compared with undefined and not tested for truth, so a reward with 0 days left still gets the
  // countdown. This branch returns first: with 2 days and 5 pieces left, only the days are shown.
  if (daysLeft !== undefined) {
    const label = i18n.template(displayText.expiryCountdownFormat, { days: daysLeft });
    return <Tag className={className} color="Error" label={label} />;
  }
  // Undefined and 0 both end here, so no tag ever announces a quantity of 0.
  if (!quantityLeft) return null;
  const label = i18n.template(displayText.availableRewardQuantityFormat, {
    quantity: quantityLeft,
  });
  return <Tag className={className} color="Primary" label={label} />;
};
RewardTag.displayName = "RewardTag";

/** A tile that opens the reward's details. */
export const MemberRewardListReward = ({ memberReward, reward }: HeldReward) => {
  const { cdnOptions } = useMemberRewardList();
  const { i18n, accessibilityText } = useUlkContext();
  // Undefined while it is closed: a list of rewards would otherwise have a modal for each.
  const [isOpen, setIsOpen] = useState<boolean>();
  // Used twice below: as the visible name and inside the picture's alternative text.
  const rewardName = i18n.translatable(reward.name);
  return (
    <div className={css.block()}>
      <button type="button" className={css.element("button")} onClick={() => setIsOpen(true)}>
        {/* The texts name the button. */}
        <span className={css.element("reward-image-wrapper")} aria-hidden="true">
          <Image
            placeholderType="memberRewardThumbnail"
            src={cdnClient.instance.loyaltyReward(reward.id).thumbnail(cdnOptions.rewardThumbnail)}
            alt={i18n.template(accessibilityText.memberRewardImageAltTextFormat, { rewardName })}
          />
        </span>
        <span className={css.element("content")}>
          <span className={css.element("name")}>{rewardName}</span>
          <RewardTag memberReward={memberReward} />
          <MemberRewardListRewardCost reward={reward} />
        </span>
      </button>
      {isOpen !== undefined && (
        <MemberRewardListRewardModal
          memberReward={memberReward}
          reward={reward}
          show={isOpen}
          onClose={() => setIsOpen(false)}
          onAfterClose={() => setIsOpen(undefined)}
        />
      )}
    </div>
  );
};
MemberRewardListReward.displayName = "MemberRewardListReward";
