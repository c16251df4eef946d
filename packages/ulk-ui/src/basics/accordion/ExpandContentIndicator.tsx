/*
 * Shows an icon that makes half a turn when `isExpanded` changes. The caller owns that state,
 * while the default icon and the choice to animate come from the context.
 */
import { motion as m } from "motion/react-sync";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAnimationConfig, useAssets } from "../../frame/useUlkContext.ts";
import { Icon } from "../icon/Icon.tsx";

interface ExpandContentIndicatorProps {
  isExpanded: boolean;
  /**
   * An empty name counts as none, so the icon from the assets is shown.
   */
  iconName?: string;
  className?: string;
}

const css = cssBlock("wx-expand-content-indicator");

/** An arrow that points down, or up while the content is expanded. */
export const ExpandContentIndicator = (props: ExpandContentIndicatorProps) => {
  const { isExpanded, iconName, className } = props;
  const { expandContentIndicatorIconName } = useAssets();
  const { enableAnimations } = useAnimationConfig();
  // As `initial` is false, the icon is at its angle when first shown, and only later changes turn
  // it. Without animations they take no time.
  return (
    <m.span
      className={css.block({ isExpanded }, className)}
      initial={false}
      animate={{ rotate: isExpanded ? 180 : 0 }}
      transition={enableAnimations ? { type: "spring", damping: 18 } : { duration: 0 }}
    >
      <Icon name={iconName || expandContentIndicatorIconName} className={css.element("icon")} />
    </m.span>
  );
};
ExpandContentIndicator.displayName = "ExpandContentIndicator";
