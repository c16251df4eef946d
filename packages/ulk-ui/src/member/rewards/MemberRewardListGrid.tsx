/*
 * Lays the reward rows out through the shared row list. Whether a row has `held` decides between a
 * reward tile and the action button, so the button keeps its place in the row order.
 */
import { RowList } from "../../basics/row-list/RowList.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { MemberRewardListActionButton } from "./MemberRewardListActionButton.tsx";
import { MemberRewardListReward } from "./MemberRewardListReward.tsx";
import type { RewardRow } from "./rewardRows.ts";

const css = cssBlock("wx-member-reward-list-grid");

export const MemberRewardListGrid = ({ rows }: { rows: readonly RewardRow[] }) => (
  <RowList items={rows} className={css.block()} itemClassName={css.element("list-item")}>
    {({ held }) => (held ? <MemberRewardListReward {...held} /> : <MemberRewardListActionButton />)}
  </RowList>
);
MemberRewardListGrid.displayName = "MemberRewardListGrid";
