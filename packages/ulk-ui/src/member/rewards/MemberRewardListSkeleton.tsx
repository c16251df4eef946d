/*
 * Draws a placeholder for the reward list while its data is loading. It reuses the class names and
 * style sheets of the real list, tile and cost, so the placeholder takes up their layout, and adds
 * a skeleton modifier to them. The config comes in as a prop and picks the same carousel or grid
 * that the list would use.
 */
import { Carousel } from "../../basics/carousel/Carousel.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { MemberRewardListMode } from "./MemberRewardList.defaults.ts";
import type { MemberRewardListProps } from "./MemberRewardList.defaults.ts";
import "../../basics/ticket-stub/ticketShape.css";
import "./MemberRewardList.css";
import "./MemberRewardListReward.css";

/**
 * These block names repeat those of the real components. Renaming one there without changing it
 * here would leave the placeholder without its styles.
 */
const css = cssBlock("wx-member-reward-list");
const gridCss = cssBlock("wx-member-reward-list-grid");
const carouselCss = cssBlock("wx-member-reward-list-carousel");
const rewardCss = cssBlock("wx-member-reward-list-reward");
const costCss = cssBlock("wx-member-reward-list-reward-cost");
/**
 * Shared by all the blocks and elements below that need the modifier.
 */
const skeleton = { skeleton: true };

/**
 * Follows the nesting of the real tile, but with plain divs, so there is no button to focus or
 * click.
 */
const MemberRewardListRewardSkeleton = () => (
  <div className={rewardCss.block(skeleton)}>
    <div className={rewardCss.element("button", skeleton)}>
      <div className={rewardCss.element("reward-image-wrapper", skeleton, "wx-skeleton")} />
      <div className={rewardCss.element("content")}>
        <div className={rewardCss.element("name", skeleton, "wx-skeleton")} />
        <div className={costCss.block(skeleton, "wx-skeleton")} />
      </div>
    </div>
  </div>
);
MemberRewardListRewardSkeleton.displayName = "MemberRewardListRewardSkeleton";

export const MemberRewardListSkeleton = ({ config }: Pick<MemberRewardListProps, "config">) => {
  const isCarousel = config.mode === MemberRewardListMode.Carousel;
  // The two layouts style their list items under different blocks, so the item's class has to
  // follow the mode.
  const itemClassName = (isCarousel ? carouselCss : gridCss).element("list-item");
  // Four tiles whatever the member holds, since the number isn't known yet. The index can serve as
  // key because the tiles never change order.
  const rewards = Array.from({ length: 4 }, (_, index) => (
    <li key={index} className={itemClassName}>
      <MemberRewardListRewardSkeleton />
    </li>
  ));
  return (
    <div className={css.block(skeleton)} aria-busy="true">
      {isCarousel ? (
        <div className={carouselCss.block(skeleton)}>
          <Carousel config={config.carousel} disabled>
            {rewards}
          </Carousel>
        </div>
      ) : (
        <ul className={gridCss.block(skeleton)}>{rewards}</ul>
      )}
    </div>
  );
};
MemberRewardListSkeleton.displayName = "MemberRewardListSkeleton";
