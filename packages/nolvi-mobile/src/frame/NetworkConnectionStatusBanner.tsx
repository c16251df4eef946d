import { useIsOffline } from "nolvi-mobile-core/device";
import { useSharedLanguageText } from "nolvi-mobile-core/settings";
import { DisplayText, Icon } from "ulk-ui/basics";
import { cssBlock, useAnimationLibrary } from "ulk-ui/frame";
import "./NetworkConnectionStatusBanner.css";

const css = cssBlock("nm-network-connection-status-banner");
const reader = { contentName: "NetworkConnectionStatusBanner" };

const slide = {
  initial: { y: 44 },
  animate: { y: 0 },
  exit: { y: 44 },
  transition: { type: "spring", mass: 0.2, stiffness: 220 },
} as const;

/** Shown while the phone is offline. */
export const NetworkConnectionStatusBanner = () => {
  const isOffline = useIsOffline();
  const { general } = useSharedLanguageText(reader).components;
  const library = useAnimationLibrary(isOffline);
  const frame = { className: css.block(), role: "status" } as const;
  const content = (
    <>
      <Icon name="warning-circle" className={css.element("icon")} />
      <DisplayText label={general.offlineMessage} className={css.element("message")} />
    </>
  );
  if (!library) return isOffline && <div {...frame}>{content}</div>;
  const { AnimatePresence, motion } = library;
  return (
    <AnimatePresence initial={false}>
      {isOffline && (
        <motion.div {...frame} {...slide}>
          {content}
        </motion.div>
      )}
    </AnimatePresence>
  );
};
NetworkConnectionStatusBanner.displayName = "NetworkConnectionStatusBanner";
