import { useSharedLanguageText } from "nolvi-mobile-core/settings";
import { useEffect, useState } from "react";
import { VisuallyHidden } from "ulk-ui/basics";
import { findHeading } from "../navigation/focusHeading.ts";
import { outletId } from "./useUnmountLeftPages.ts";

// In milliseconds.
/** What is there sooner needs no words: the heading has got the focus when its page opened. */
const aMoment = 1500;
const timeBetweenLooks = 300;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

const placeholders =
  "[class*='skeleton'], .wx-loading-indicator, .wx-loading-wrapper-loading-indicator, .nm-full-page-loading";

/** Pages beneath have no size, and what lies outside of the screen may stay a placeholder until it is scrolled in. */
const isPageLoading = () =>
  [...(document.getElementById(outletId)?.querySelectorAll(placeholders) ?? [])].some((element) => {
    const { top, left, height } = element.getBoundingClientRect();
    return height > 0 && top < window.innerHeight && left < window.innerWidth;
  });

const followPage = async (
  say: (text: string) => void,
  loadingMessage: string,
  hasLeft: () => boolean,
) => {
  await wait(aMoment);
  if (hasLeft() || !isPageLoading()) return;
  const focused = document.activeElement;
  say(loadingMessage);
  while (!hasLeft() && isPageLoading()) await wait(timeBetweenLooks);
  say(focused === document.activeElement ? (findHeading()?.textContent ?? "") : "");
  // Whoever reads on would come across it.
  await wait(aMoment);
  say("");
};

/**
 * Tells screen readers that a page which has opened is still loading, and by its heading when it is there. A guest
 * whose focus has moved on meanwhile isn't interrupted. Each page needs a new one.
 */
export const LoadingStatus = () => {
  const { loadingMessage } = useSharedLanguageText().components.general;
  const [text, setText] = useState("");
  useEffect(() => {
    let isLeft = false;
    void followPage(setText, loadingMessage, () => isLeft);
    return () => {
      isLeft = true;
    };
  }, [loadingMessage]);
  return (
    <div className="nm-loading-status" role="status">
      <VisuallyHidden as="span">{text}</VisuallyHidden>
    </div>
  );
};
LoadingStatus.displayName = "LoadingStatus";
