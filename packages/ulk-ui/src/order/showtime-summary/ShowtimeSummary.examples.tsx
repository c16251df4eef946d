import type { ComponentProps } from "react";
import { exampleFilms, exampleRatings } from "../../browsing/films/exampleFilms.ts";
import { ShowtimeSummaryUI } from "./ShowtimeSummaryUI.tsx";

const Summary = ({
  show = true,
  ...props
}: { show?: boolean } & Omit<ComponentProps<typeof ShowtimeSummaryUI>, "config">) => (
  <ShowtimeSummaryUI
    {...props}
    config={{
      filmThumbnail: { show, mediaType: "Poster" },
      filmTitle: { headingLevel: "h3" },
    }}
  />
);

const startsAt = { id: "startsAt", heading: "Showtime", detail: "Tue 22 Dec, 7:30 PM" } as const;

const short = {
  film: exampleFilms.ferry,
  censorRating: exampleRatings.from12,
  details: [
    { id: "site", heading: "Cinema", detail: "Hafenspeicher" },
    { id: "screen", heading: "Screen", detail: "Saal 4" },
    startsAt,
    { id: "seats", heading: "Seats", detail: "F6–F8" },
  ],
} as const;

export const showtimeSummaryExamples = {
  "With seats": <Summary {...short} />,
  "Long names": (
    <Summary
      film={exampleFilms.steamer}
      censorRating={exampleRatings.from16}
      details={[
        { id: "site", heading: "Cinema", detail: "Kurhaus-Lichtspiele Bad Elmenhorst" },
        { id: "screen", heading: "Screen", detail: "Großer Saal" },
        startsAt,
        { id: "runtime", heading: "Runtime", detail: "2h 11m" },
      ]}
    />
  ),
  "Without a picture": <Summary {...short} show={false} />,
};
