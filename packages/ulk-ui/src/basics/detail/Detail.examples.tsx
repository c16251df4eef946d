/*
 * Shows a detail with its label, and its placeholder.
 */
import { Detail, DetailSkeleton } from "./Detail.tsx";

export const detailExamples = {
  "With a label": <Detail label="Booking number" content="WKX7Q2P" />,
  Loading: <DetailSkeleton />,
};
