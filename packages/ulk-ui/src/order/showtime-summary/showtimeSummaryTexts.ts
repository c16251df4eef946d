/**
 * English labels for the summary, with a template that writes the start like Dec 22, 19:30.
 */
export const showtimeSummaryTexts = {
  siteNameLabel: "Cinema",
  screenNameLabel: "Screen",
  startsAtLabel: "Showtime",
  runtimeLabel: "Runtime",
  selectedSeatsLabel: "Seats",
  startsAtFormat: "${startsAt|d|MMM DD, HH:mm}",
  attributeLegendLabel: "Showtime attributes",
  attributeLegendViewButtonLabel: "What do these mean?",
};
