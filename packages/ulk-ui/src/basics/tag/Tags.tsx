/*
 * Shows tags as a list in which they fade in and out, if animations are enabled. Each click on a
 * tag's button goes through one handler, which takes care of the focus before it tells the caller.
 */
import { motion as m } from "motion/react-sync";
import { cssBlock } from "../../frame/cssBlock.ts";
import { passFocusOn } from "../../frame/focusNextButton.ts";
import { useAnimationConfig } from "../../frame/useUlkContext.ts";
import { AnimateOut } from "../presence/AnimateOut.tsx";
import { Tag } from "./Tag.tsx";
import type { TagProps } from "./Tag.tsx";

interface TagsProps {
  tags: readonly Omit<TagProps, "onButtonClick">[];
  onTagButtonClicked?: (id?: string) => void;
  className?: string;
}

const css = cssBlock("wx-tag-list");

/**
 * With `layout` the remaining tags glide to their new places when one goes.
 */
const fade = {
  layout: true,
  initial: { opacity: 0 },
  animate: { opacity: 1 },
  exit: { opacity: 0 },
  transition: { type: "spring", stiffness: 500, damping: 50 },
} as const;

export const Tags = ({ tags, onTagButtonClicked, className }: TagsProps) => {
  const { enableAnimations } = useAnimationConfig();
  // Must stay below the hook, which has to run on each render, also for an empty list.
  if (tags.length === 0) return null;
  // The focus moves first, while the pressed button is still in its list item.
  const press = (id?: string) => {
    // The tag is mostly removed.
    passFocusOn(document.activeElement?.closest("li"));
    onTagButtonClicked?.(id);
  };
  return (
    <ul className={css.block({}, className)}>
      <AnimateOut>
        {tags.map((tag, index) => (
          <m.li
            key={tag.id ?? index}
            className={css.element("tag")}
            {...(enableAnimations ? fade : {})}
          >
            <Tag {...tag} onButtonClick={onTagButtonClicked && press} />
          </m.li>
        ))}
      </AnimateOut>
    </ul>
  );
};
Tags.displayName = "Tags";
