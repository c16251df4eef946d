/*
 * Samples of both types; only the spinner takes an icon and message.
 */
import { LoadingIndicator } from "./LoadingIndicator.tsx";

export const loadingIndicatorExamples = {
  Spinner: <LoadingIndicator type="Spinner" iconName="spinner" message="Loading films…" />,
  Horizontal: <LoadingIndicator type="Horizontal" />,
};
