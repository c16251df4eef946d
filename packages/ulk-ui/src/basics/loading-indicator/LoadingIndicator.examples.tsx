import { LoadingIndicator } from "./LoadingIndicator.tsx";

export const loadingIndicatorExamples = {
  "In place of a page": (
    <LoadingIndicator type="Spinner" iconName="spinner" message="Loading films…" />
  ),
  "Across the top": <LoadingIndicator type="Horizontal" />,
};
