import type { TranslatableText } from "./shared.ts";

/** What is special about a showtime: the original version, a sofa hall, a dome. */
export interface ShowtimeAttribute {
  id: string;
  name: TranslatableText;
  shortName: TranslatableText;
  description: TranslatableText;
  displayPriority: number;
  isPromoted: boolean;
}
