/*
 * Wraps the library's reward list, merging the caller's mode, button and filter with settings that
 * are the same throughout the app. The texts come from two sources: the list's own, and the
 * button's label from the member account.
 */
import { useMemberRewardsLanguageText } from "nolvi-mobile-core/settings";
import type { ComponentProps } from "react";
import { memberRewardListDefaults, WexelMemberRewardListComponent } from "ulk-ui/member";
import { useMemberAccountTexts } from "../../frame/useSignMemberOut.ts";
import { pickOwnTexts } from "../memberTexts.ts";

type LibraryProps = ComponentProps<typeof WexelMemberRewardListComponent>;
type LibraryConfig = NonNullable<LibraryProps["config"]>;

interface MobileMemberRewardListProps
  extends
    Pick<LibraryConfig, "actionButton" | "mode" | "rewardFilterFn">,
    Pick<LibraryProps, "events"> {}

/**
 * One object for all renders, so that a caller without events doesn't hand the library a new one
 * each time.
 */
const noEvents = {};

/** The member's rewards, with the chain's texts. They are used while ordering, not from here. */
export const MobileMemberRewardList = (props: MobileMemberRewardListProps) => {
  // What remains in config is spread first below, so the threshold and the hidden modal button
  // can't be overridden by a caller.
  const { events = noEvents, ...config } = props;
  const texts = useMemberRewardsLanguageText().omnichannel?.memberRewardList;
  const { viewAllRewardsButtonLabel: actionButtonLabel } = useMemberAccountTexts();
  return (
    <WexelMemberRewardListComponent
      displayText={
        texts ? pickOwnTexts({ ...texts, actionButtonLabel }, memberRewardListDefaults) : {}
      }
      config={{ ...config, quantityTagThreshold: 50, modalActionButton: { show: false } }}
      events={events}
    />
  );
};
MobileMemberRewardList.displayName = "MemberRewardList";
