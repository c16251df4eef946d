import { useEffect, useEffectEvent, useState } from "react";
import type { ReactNode } from "react";
import { FullPageLoading } from "../frame/FullPageLoading.tsx";
import { shortestStart } from "./useMobileConfigLoader.ts";
import "./StartSign.css";

interface StartSignProps {
  /** Whether there is an app to be seen. */
  isReady: boolean;
  /** No while the phone itself still shows one. */
  isVisible: boolean;
  /** Called when the app takes the sign's place. */
  onOver: () => void;
  children?: ReactNode;
}

/** The first start began with the page itself, a further one begins with its sign. */
let isFirstStart = true;

/** Tells that the app starts. Meanwhile it gets ready behind, and isn't drawn again to be shown. */
export const StartSign = ({ isReady, isVisible, onOver, children }: StartSignProps) => {
  const [hasBeenSeen, setHasBeenSeen] = useState(false);
  useEffect(() => {
    const elapsedTime = isFirstStart ? performance.now() : 0;
    const timer = setTimeout(() => setHasBeenSeen(true), shortestStart - elapsedTime);
    return () => {
      clearTimeout(timer);
      isFirstStart = false;
    };
  }, []);
  const isOver = isReady && hasBeenSeen;
  const tell = useEffectEvent(onOver);
  useEffect(() => {
    if (isOver) tell();
  }, [isOver]);
  return (
    <>
      <div className="nm-start-sign__app" inert={!isOver}>
        {children}
      </div>
      {!isOver && isVisible && <FullPageLoading float />}
    </>
  );
};
StartSign.displayName = "StartSign";
