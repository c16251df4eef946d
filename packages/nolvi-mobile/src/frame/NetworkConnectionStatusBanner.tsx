/*
 * Tells the guest that the phone is offline, in a banner that slides in and out once the animation
 * library is there. Until then the same content appears and disappears without motion, so the
 * message doesn't depend on that code.
 */
import { useIsOffline } from "nolvi-mobile-core/device";
import { useSharedLanguageText } from "nolvi-mobile-core/settings";
import { DisplayText, Icon } from "ulk-ui/basics";
import { cssBlock, useAnimationLibrary } from "ulk-ui/frame";
import "./NetworkConnectionStatusBanner.css";

const css = cssBlock("nm-network-connection-status-banner");

/**
 * Starts 44 pixels below its place, springs up to 0 and leaves the same way.
 */
const slide = {
  initial: { y: 44 },
  animate: { y: 0 },
  exit: { y: 44 },
  transition: { type: "spring", mass: 0.2, stiffness: 220 },
} as const;

/** Shown while the phone is offline, in a region that is there before: else it may not be read out. */
export const NetworkConnectionStatusBanner = () => {
  const isOffline = useIsOffline();
  const { general } = useSharedLanguageText().components;
  const library = useAnimationLibrary(isOffline);
  const content = (
    <>
      <Icon name="warning-circle" className={css.element("icon")} />
      <DisplayText label={general.offlineMessage} className={css.element("message")} />
    </>
  );
  // Keeps the same region as the animated version below, so the status region exists in both
  // cases.
  if (!library)
    return (
      <div className={css.element("region")} role="status">
        {isOffline && <div className={css.block()}>{content}</div>}
      </div>
    );
  // With initial off, a banner that is already showing when the library arrives stays in place
  // instead of sliding in a second time.
  const { AnimatePresence, motion } = library;
  return (
    <div className={css.element("region")} role="status">
      <AnimatePresence initial={false}>
        {isOffline && (
          <motion.div className={css.block()} {...slide}>
            {content}
          </motion.div>
        )}
      </AnimatePresence>
    </div>
  );
};
NetworkConnectionStatusBanner.displayName = "NetworkConnectionStatusBanner";
