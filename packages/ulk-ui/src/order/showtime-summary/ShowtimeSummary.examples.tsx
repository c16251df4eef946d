/*
 * Builds sample summaries from the defaults, each with a few settings changed. The example records
 * and the order are stored while the module loads, before the elements are created.
 */
import { deepMerge } from "ulk-domain/records";
import type { DeepPartial } from "ulk-domain/records";
import {
  createExampleShowtime,
  storeExampleRecords,
} from "../../browsing/showtimes/exampleShowtimes.ts";
import { storeExampleOrder } from "../exampleOrder.ts";
import { showtimeSummaryDefaults } from "./ShowtimeSummary.defaults.ts";
import type { ShowtimeSummaryProps } from "./ShowtimeSummary.defaults.ts";
import { ShowtimeSummaryUI } from "./ShowtimeSummaryUI.tsx";

storeExampleRecords();
storeExampleOrder();

const startsAt = "2026-12-22T18:30:00Z";
const short = createExampleShowtime({ startsAt, attributeIds: ["ov", "premiere"] });
const long = createExampleShowtime({ startsAt, filmId: "tower", siteId: "kurhaus" });

/**
 * The given config is spread last and replaces whole entries: a filmTitle passed here would drop
 * the h3 object, and showOrderTotal: true wins over the false. The date format is in ordinary
 * quotes, so its placeholder stays literal text.
 */
const summary = (showtime = short, config: DeepPartial<ShowtimeSummaryProps["config"]> = {}) => (
  <ShowtimeSummaryUI
    {...deepMerge<ShowtimeSummaryProps>(showtimeSummaryDefaults, {
      config: { showOrderTotal: false, filmTitle: { headingLevel: "h3" }, ...config },
      displayText: { startsAtFormat: "${startsAt|d|ddd D MMM, h:mm A}" },
    })}
    showtime={showtime}
  />
);

export const showtimeSummaryExamples = {
  "With seats": summary(),
  "Long names": summary(long),
  "With the total": summary(short, { showOrderTotal: true, attributeLegend: { show: false } }),
  "Without a poster": summary(short, { filmThumbnail: { show: false } }),
  "With a backdrop": summary(short, { showFilmBackdrop: true }),
};
