/*
 * Fills the shared message component with the texts and icon for an empty reward list.
 */
import { Message } from "../../basics/message/Message.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { MemberRewardListProps } from "./MemberRewardList.defaults.ts";

export const memberRewardListMessageCss = cssBlock("wx-member-reward-list-message");

/**
 * The texts and assets come in as props, not through `useMemberRewardList`, so the message can
 * also be drawn where no list context is provided.
 */
type MemberRewardListMessageProps = Pick<MemberRewardListProps, "displayText" | "assets">;

/** Shown to a member who has no rewards. */
export const MemberRewardListMessage = (props: MemberRewardListMessageProps) => (
  <Message
    className={memberRewardListMessageCss.block({ type: "NoRewards" })}
    iconName={props.assets.noRewardsIconName}
    title={props.displayText.noRewardsErrorTitle}
    description={props.displayText.noRewardsErrorMessage}
  />
);
MemberRewardListMessage.displayName = "MemberRewardListMessage";
