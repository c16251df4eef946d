import { Detail, DetailSkeleton } from "./Detail.tsx";

export const detailExamples = {
  "A fact": <Detail label="Booking number" content="WKX7Q2P" />,
  "Not known yet": <DetailSkeleton />,
};
