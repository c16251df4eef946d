import { useEffect } from "react";
import { logger } from "ulk-domain/logger";

/** Takes the place of something whose record is missing, and logs that once. */
export const MissingRecord = ({ reason }: { reason: string }) => {
  useEffect(() => logger.error(reason), [reason]);
  return null;
};
