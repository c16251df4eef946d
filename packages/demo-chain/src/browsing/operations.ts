import { eventOperations } from "./eventOperations.ts";
import { experienceOperations } from "./experiences.ts";
import { filmOperations } from "./filmOperations.ts";
import { showtimeOperations } from "./showtimeOperations.ts";
import { siteOperations } from "./siteOperations.ts";

/** Everything that guests can browse. */
export const browsingOperations = {
  ...siteOperations,
  ...filmOperations,
  ...showtimeOperations,
  ...eventOperations,
  ...experienceOperations,
};
