import { useEffect, useEffectEvent, useLayoutEffect, useState } from "react";
import type { ReactNode } from "react";
import { cssBlock } from "ulk-ui/frame";
import { hasHomeFilms, whenHomeHasFilms } from "../content/preload.ts";
import { shortestStart, startLimits } from "../content/startLimits.ts";
import "./StartIndicator.css";

interface StartIndicatorProps {
  /** Whether the app's pages can be drawn. */
  isReady: boolean;
  /** Called when the app takes the indicator's place. */
  onOver: () => void;
  children?: ReactNode;
}

const css = cssBlock("nm-start-indicator");

/** The page's own loading indicator, which was there before the code. Whatever takes its place hides it. */
export const setIndicatorHidden = (isHidden: boolean) => {
  const indicator = document.getElementById("start-indicator");
  if (indicator) indicator.hidden = isHidden;
};

/** The first start began with the page itself, each later one begins with its indicator. */
let isFirstStart = true;

const getTimeToBeSeen = () => shortestStart - (isFirstStart ? performance.now() : 0);

const useHasBeenSeen = () => {
  const [hasBeenSeen, setHasBeenSeen] = useState(() => getTimeToBeSeen() <= 0);
  useEffect(() => {
    const timer = setTimeout(() => setHasBeenSeen(true), getTimeToBeSeen());
    return () => {
      clearTimeout(timer);
      isFirstStart = false;
    };
  }, []);
  return hasBeenSeen;
};

const useHasFirstData = (isReady: boolean) => {
  const [hasFirstData, setHasFirstData] = useState(false);
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => setHasFirstData(true), startLimits.firstData);
    void whenHomeHasFilms().then(() => setHasFirstData(true));
    return () => clearTimeout(timer);
  }, [isReady]);
  // In the same update that draws the pages: else the first frame would still show the indicator.
  return hasFirstData || (isReady && hasHomeFilms());
};

/** Keeps the loading indicator on the screen while the app starts. The app is drawn behind it. */
export const StartIndicator = ({ isReady, onOver, children }: StartIndicatorProps) => {
  const hasBeenSeen = useHasBeenSeen();
  const hasFirstData = useHasFirstData(isReady);
  const isOver = isReady && hasBeenSeen && hasFirstData;
  useLayoutEffect(() => setIndicatorHidden(isOver), [isOver]);
  const handleOver = useEffectEvent(onOver);
  useEffect(() => {
    if (isOver) handleOver();
  }, [isOver]);
  return (
    <div className={css.element("app", { starting: !isOver })} inert={!isOver}>
      {children}
    </div>
  );
};
StartIndicator.displayName = "StartIndicator";
