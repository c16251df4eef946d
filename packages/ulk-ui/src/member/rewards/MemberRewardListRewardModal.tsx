/*
 * Shows a reward's details in a modal: picture, name, cost, remaining quantity, expiry,
 * description and help text. The kind of item behind the reward decides whether the action button
 * and the help text appear. The parent owns the open state, and this component only reports back
 * through `onClose` and `onAfterClose`. It reads the list's context, as does the cost inside it,
 * so it has to be rendered within the list.
 */
import {
  getDaysUntilExpiry,
  getLoyaltyItemClassGroup,
  getRewardTags,
} from "ulk-domain/member/account";
import { cdnClient } from "ulk-domain/media";
import { RewardType } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { Image } from "../../basics/image/Image.tsx";
import { Modal } from "../../basics/modal/Modal.tsx";
import { Tag } from "../../basics/tag/Tag.tsx";
import { VisuallyHidden } from "../../basics/visually-hidden/VisuallyHidden.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { useMemberRewardList } from "./MemberRewardListContext.ts";
import { MemberRewardListRewardCost } from "./MemberRewardListRewardCost.tsx";
import type { HeldReward } from "./rewardRows.ts";
import "../../basics/modal/pictureModal.css";
import "./MemberRewardListRewardModal.css";

interface MemberRewardListRewardModalProps extends HeldReward {
  /**
   * False while the modal is closing; the parent keeps it mounted until `onAfterClose`.
   */
  show: boolean;
  /**
   * Asks the parent to set `show` to false.
   */
  onClose: () => void;
  /**
   * Lets the parent unmount the modal. Unmounting already on `onClose` would cut the closing
   * short.
   */
  onAfterClose: () => void;
}

const css = cssBlock("wx-member-reward-list-reward-modal");

/** What is ordered with a film or food; other rewards are handed out at the cinema. */
const orderedKinds: readonly unknown[] = [RewardType.Item, RewardType.Ticket, RewardType.Discount];
/**
 * A ticket reward gets the action button but not the help text. Both lists are typed as unknown so
 * that `includes` accepts a kind that is undefined.
 */
const kindsWithHelpText: readonly unknown[] = [RewardType.Item, RewardType.Discount];

export const MemberRewardListRewardModal = (props: MemberRewardListRewardModalProps) => {
  // What remains in `modal` is `show`, `onClose` and `onAfterClose`, which are spread onto the
  // Modal as they are. A prop added to the interface ends up there too unless it is taken out
  // here.
  const { memberReward, reward, ...modal } = props;
  const { config, displayText, cdnOptions, events } = useMemberRewardList();
  const { i18n, accessibilityText, assets } = useUlkContext();
  // A reward without an item, or whose item has no known class group, has no kind. It then matches
  // neither list and gets neither action button nor help text.
  const kind = reward.itemId && getLoyaltyItemClassGroup(reward.itemId)?.type;
  const rewardName = i18n.translatable(reward.name);
  const description = i18n.translatable(reward.description);
  // Unlike the tile, which shows one tag, the modal can show the quantity and the expiry together.
  // A quantity of 0 counts as none, and the `Boolean` around it below keeps React from printing
  // the 0 itself.
  const { quantityLeft } = getRewardTags(memberReward, config);
  const days = getDaysUntilExpiry(memberReward);
  // The threshold itself is excluded: with a threshold of 30, a reward with 29 days left shows its
  // expiry date and one with 30 does not. A reward without an expiry has undefined days and shows
  // none.
  const hasExpiry = days !== undefined && days < config.rewardDetailsExpiryThresholdInDays;
  return (
    <Modal
      {...modal}
      className={css.block({}, "wx-picture-modal")}
      // The picture takes its place.
      heading={<VisuallyHidden as="span">{rewardName}</VisuallyHidden>}
      closeButtonIconName={assets.modalCloseButtonIconName}
      footer={
        config.modalActionButton.show &&
        orderedKinds.includes(kind) && (
          <div className={css.element("reward-footer")}>
            <Button
              className={css.element("action-button", {}, "wx-button--full-width")}
              color="Primary"
              label={displayText.modalActionButtonLabel}
              onClick={() => {
                // It would cover the page that the app opens now.
                modal.onClose();
                // The host gets the reward itself, so it can tell what to order. Without a handler
                // the button just closes the modal.
                events.onModalActionButtonClicked?.(reward);
              }}
            />
          </div>
        )
      }
    >
      <div className="wx-picture-modal__picture">
        <Image
          className={css.element("reward-image")}
          placeholderType="memberRewardImage"
          src={cdnClient.instance.loyaltyReward(reward.id).image(cdnOptions.rewardImage)}
          alt={i18n.template(accessibilityText.memberRewardImageAltTextFormat, { rewardName })}
        />
      </div>
      <div className={css.element("reward-heading")}>
        <h2 className={css.element("reward-title")}>{rewardName}</h2>
        <MemberRewardListRewardCost reward={reward} />
      </div>
      {(quantityLeft || hasExpiry) && (
        <div className={css.element("reward-reminders")}>
          {Boolean(quantityLeft) && (
            <Tag
              color="Primary"
              label={i18n.template(displayText.availableRewardQuantityFormat, {
                quantity: quantityLeft,
              })}
            />
          )}
          {hasExpiry && (
            <span className={css.element("reward-expiry")}>
              {i18n.template(displayText.expiryDateFormat, { expiryDate: memberReward.expiresAt })}
            </span>
          )}
        </div>
      )}
      {description && <p className={css.element("reward-description")}>{description}</p>}
      {kindsWithHelpText.includes(kind) && displayText.modalHelpText && (
        <DisplayText
          className={css.element("item-reward-helper-text")}
          label={displayText.modalHelpText}
        />
      )}
    </Modal>
  );
};
MemberRewardListRewardModal.displayName = "MemberRewardListRewardModal";
