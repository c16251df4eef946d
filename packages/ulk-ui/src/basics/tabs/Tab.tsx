import * as m from "motion/react-m";
import type { ReactNode } from "react";
import { Tab as TabPrimitive } from "react-aria-components";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAnimationConfig } from "../../frame/useUlkContext.ts";
import { TabDisplayType } from "./TabItem.ts";
import type { TabKey, TabOrientation } from "./TabItem.ts";

interface TabProps {
  itemKey: TabKey;
  title: ReactNode;
  /** Shared by the tabs of one bar, between which the indicator moves. */
  layoutId: string;
  displayType?: TabDisplayType;
  orientation: TabOrientation;
  isSelected: boolean;
}

const css = cssBlock("wx-tab");

/** Dragging the bar must not select a tab. The library supports this prop, but its types lack it. */
const selectWhenReleased = { shouldSelectOnPressUp: true };

export const Tab = (props: TabProps) => {
  const { itemKey, title, layoutId, displayType, orientation, isSelected } = props;
  const { enableAnimations } = useAnimationConfig();
  const modifiers = { selected: isSelected, type: displayType, [orientation]: true };
  const hasIndicator = isSelected && displayType === TabDisplayType.Primary;
  return (
    <TabPrimitive {...selectWhenReleased} id={String(itemKey)} className={css.block(modifiers)}>
      {typeof title === "string" ? (
        <>
          <span className={css.element("button")}>{title}</span>
          {hasIndicator && (
            <m.span
              className={css.element("indicator")}
              layoutId={enableAnimations ? `${layoutId}-indicator` : undefined}
              transition={{ type: "spring", damping: 17 }}
            />
          )}
        </>
      ) : (
        title
      )}
    </TabPrimitive>
  );
};
Tab.displayName = "Tab";
