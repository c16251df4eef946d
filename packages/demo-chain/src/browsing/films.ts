/**
 * What the chain shows and will show, in the order of its lists. `release` counts in days from the
 * day the chain opened.
 */
export const films = [
  {
    id: "ferry",
    title: "Last Ferry to Sandholm",
    release: -5,
    minutes: 112,
    rating: "12",
    genres: ["drama", "mystery"],
    directors: ["Ilse Tamm"],
    actors: ["Jonas Wieck", "Mara Oldenhoff"],
    brief: "A night crossing, nine passengers, and a car deck that is one car too full.",
  },
  {
    id: "tower",
    title: "Siebenundzwanzig Stockwerke",
    release: -19,
    minutes: 98,
    rating: "6",
    genres: ["comedy"],
    directors: ["Ruben Asel"],
    actors: ["Mara Oldenhoff"],
    brief: "The lift has stopped. Nobody on the twenty-seventh floor seems to mind.",
  },
  {
    id: "signal",
    title: "Deep Signal",
    release: 5,
    minutes: 131,
    rating: "12",
    genres: ["science-fiction"],
    directors: ["Ilse Tamm"],
    actors: ["Jonas Wieck"],
    brief: "A weather station on the ice receives its own forecast, one day early.",
  },
];
