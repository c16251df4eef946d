/*
 * Shows the legend with the same example attributes twice, once with a visible heading and once
 * with a heading for screen readers only.
 */
import { exampleAttributes } from "../../../basics/attributes/exampleAttributes.ts";
import { AttributeLegend } from "./AttributeLegend.tsx";

const legend = (showLabel: boolean) => (
  <AttributeLegend
    heading="Showtime attributes"
    showLabel={showLabel}
    attributes={exampleAttributes}
    viewLegendButtonLabel="What do these mean?"
    iconCdnOptions={{ height: 40 }}
  />
);

export const attributeLegendExamples = { "With a heading": legend(true), Short: legend(false) };
