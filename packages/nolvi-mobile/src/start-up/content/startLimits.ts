/** How long each stage of the start may take, in milliseconds, in the order in which they begin. */
export const startLimits = {
  /** The chain's content, where the phone has a copy of it. */
  contentWithCopy: 5000,
  /** The content at the very first start. */
  contentWithoutCopy: 60_000,
  /** The content where the phone has no copy, but a ticket, which the guest can open after that. */
  contentWithTicket: 15_000,
  /** Before the app is drawn without the content: where that takes longer, drawing meanwhile costs no time. */
  drawingWithContent: 300,
  /** Before Home is drawn without its films. In most networks they are there, and it is drawn only once. */
  drawingWithFilms: 400,
  /** Before the guest gets the tabs although the first page has no data yet. */
  firstData: 2000,
};

/** In milliseconds. Below it the app would flash by its own start, and a failed one look as if untried. */
export const shortestStart = 700;
