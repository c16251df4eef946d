/*
 * Loads the signed-in member's rewards and shows them as a grid or a carousel. `MemberRewardList`
 * handles sign-in, loading and failure and provides the context; once there is data,
 * `LoadedRewards` sorts and filters it and turns it into rows. A reward without a record is
 * reported, and an empty result gives a message in place of the list.
 */
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import {
  getMemberRewards,
  getReward,
  loadMemberRewards,
  sortMemberRewards,
} from "ulk-domain/member/account";
import { isMemberSignedIn } from "ulk-domain/member/session";
import type { MemberReward } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { getFailedMessage } from "../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { MissingRecord } from "../MissingRecord.tsx";
import {
  memberRewardListDefaults,
  MemberRewardListMode,
  memberRewardListSchema,
  RewardActionButtonMode,
} from "./MemberRewardList.defaults.ts";
import type { MemberRewardListProps } from "./MemberRewardList.defaults.ts";
import { MemberRewardListCarousel } from "./MemberRewardListCarousel.tsx";
import { MemberRewardListContext } from "./MemberRewardListContext.ts";
import { MemberRewardListGrid } from "./MemberRewardListGrid.tsx";
import { memberRewardListMessageCss, MemberRewardListMessage } from "./MemberRewardListMessage.tsx";
import { MemberRewardListSkeleton } from "./MemberRewardListSkeleton.tsx";
import { getRewardRows } from "./rewardRows.ts";
import "./MemberRewardList.css";

interface LoadedRewardsProps extends MemberRewardListProps {
  memberRewards: readonly MemberReward[];
}

const css = cssBlock("wx-member-reward-list");

const LoadedRewards = observer(({ memberRewards, ...props }: LoadedRewardsProps) => {
  const { config, displayText, events } = props;
  const i18n = useI18n();
  // Sorting comes before the filter, so a page's `rewardFilterFn` can rely on the order, for
  // example to keep the first three.
  const sortedRewards = sortMemberRewards(memberRewards, config, i18n);
  // `??` falls back only if there is no filter or it returns nothing. An empty array counts as a
  // result and leads to the message below.
  const rewards = config.rewardFilterFn?.(sortedRewards) ?? sortedRewards;
  // Taken from all that was loaded, not from the filtered rewards, so a missing record is reported
  // even if a filter hides it. One reward can be held more than once, which is why the key below
  // includes the instance number.
  const missing = memberRewards.filter(({ rewardId }) => !getReward(rewardId));
  // In `Basic` mode the button is drawn below the list here. For `ListItem` nothing is added here,
  // as `getRewardRows` gets the config and the button is one of the rows. Neither appears when
  // there are no rewards.
  const { show, mode } = config.actionButton;
  const List =
    config.mode === MemberRewardListMode.Carousel ? MemberRewardListCarousel : MemberRewardListGrid;
  return (
    <>
      {missing.map(({ rewardId, instanceNumber }) => (
        <MissingRecord
          key={`${rewardId} ${instanceNumber}`}
          reason={`No reward found with rewardId '${rewardId}'.`}
        />
      ))}
      {rewards.length === 0 ? (
        <MemberRewardListMessage {...props} />
      ) : (
        <div className={css.block()}>
          <List rows={getRewardRows(rewards, config)} />
          {show && mode === RewardActionButtonMode.Basic && (
            <Button
              className={css.element("action-button", {}, "wx-button--full-width")}
              color="Primary"
              size="Large"
              label={displayText.actionButtonLabel}
              onClick={() => events.onActionButtonClicked?.()}
            />
          )}
        </div>
      )}
    </>
  );
});
LoadedRewards.displayName = "LoadedRewards";

/** What the member can still use of their rewards, the most urgent first. */
export const MemberRewardList = observer((props: MemberRewardListProps) => {
  const { config, displayText, assets, cdnOptions, events } = props;
  // Keeps the context value the same object until one of its five parts changes; otherwise each
  // render would draw all readers of the context again. As a hook it must stay above the early
  // return for members who aren't signed in.
  const value = useMemo(
    () => ({ config, displayText, assets, cdnOptions, events }),
    [config, displayText, assets, cdnOptions, events],
  );
  // Serves both before sign-in and during loading, so the page doesn't change in between.
  const skeleton = <MemberRewardListSkeleton config={config} />;
  // Also while the member signs out and the page closes.
  if (!isMemberSignedIn()) return skeleton;
  // `getMemberRewards` is read during the render of an observer, so the list is drawn again when
  // the store's data changes. The context encloses `Loaded`, so it covers the loading and failed
  // states too.
  return (
    <MemberRewardListContext value={value}>
      <Loaded
        load={loadMemberRewards}
        data={getMemberRewards()}
        loading={skeleton}
        failed={getFailedMessage(
          props,
          memberRewardListMessageCss.block({ type: "FailedToLoadData" }),
        )}
      >
        {(memberRewards) => <LoadedRewards {...value} memberRewards={memberRewards} />}
      </Loaded>
    </MemberRewardListContext>
  );
});
MemberRewardList.displayName = "MemberRewardList";

export const WexelMemberRewardListComponent = publicComponent(
  MemberRewardList,
  memberRewardListDefaults,
  memberRewardListSchema,
);
