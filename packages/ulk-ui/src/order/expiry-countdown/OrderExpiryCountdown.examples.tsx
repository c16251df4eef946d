/*
 * Draws the countdown bar for the component page with different times and labels.
 */
import { OrderExpiryCountdownUI } from "./OrderExpiryCountdownUI.tsx";

const draw = (seconds: number, label = "Time remaining") => (
  // From edge to edge, as on a page
  <div style={{ margin: "0 calc(-1 * var(--space-edge))" }}>
    <OrderExpiryCountdownUI
      orderExpiry={new Date(Date.now() + seconds * 1000)}
      expiringSoonThresholdInSeconds={120}
      countdownLabelFormat={`${label}: \${minutes}:\${seconds}`}
      countdownIconName="clock-solid"
    />
  </div>
);

/**
 * The end times are set when this module is loaded, so the bars start near 7:43 and 1:49 and count
 * on from there.
 */
export const orderExpiryCountdownExamples = {
  "While there is time": draw(463),
  "Under two minutes": draw(109),
  Long: draw(109, "Verbleibende Zeit für Ihre Buchung"),
};
