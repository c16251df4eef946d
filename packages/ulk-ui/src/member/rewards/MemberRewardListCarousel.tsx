/*
 * Lays the reward rows out as the items of a carousel. A row with `held` becomes a reward tile and
 * a row without it becomes the action button, so the order of the rows alone decides where the
 * button sits.
 */
import { Carousel } from "../../basics/carousel/Carousel.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { MemberRewardListActionButton } from "./MemberRewardListActionButton.tsx";
import { useMemberRewardList } from "./MemberRewardListContext.ts";
import { MemberRewardListReward } from "./MemberRewardListReward.tsx";
import type { RewardRow } from "./rewardRows.ts";

const css = cssBlock("wx-member-reward-list-carousel");

export const MemberRewardListCarousel = ({ rows }: { rows: readonly RewardRow[] }) => {
  // Only the carousel's settings come from the context; the rows are passed in.
  const { config } = useMemberRewardList();
  return (
    <div className={css.block()}>
      <Carousel config={config.carousel}>
        {rows.map(({ id, held }) => (
          <li key={id} className={css.element("list-item")}>
            {held ? <MemberRewardListReward {...held} /> : <MemberRewardListActionButton />}
          </li>
        ))}
      </Carousel>
    </div>
  );
};
MemberRewardListCarousel.displayName = "MemberRewardListCarousel";
