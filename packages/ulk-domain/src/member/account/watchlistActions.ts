import { logger } from "../../logger/logger.ts";
import { now } from "../../records/now.ts";
import { ignoreNotFound } from "../../sales-api/failures.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { assertIds } from "../../validation/assertIds.ts";
import { isMemberSignedIn } from "../session/isMemberSignedIn.ts";
import { changeWatchlist } from "./changeWatchlist.ts";

const assertCanChange = (task: string, filmId: string) => {
  const signedOutText = `${task} when member isn't signed in.`;
  if (!isMemberSignedIn()) {
    logger.error(signedOutText);
    throw new Error(signedOutText);
  }
  assertIds(task, { filmId });
};

export const addFilmToWatchlist = async (filmId: string) => {
  assertCanChange("Cannot add film to watchlist", filmId);
  const film = { filmId, displayPriority: 0, addedAt: new Date(now()).toISOString() };
  await changeWatchlist(filmId, film, () =>
    ulkapiClient.instance.v1.loyalty.members.watchlistFilms.add({ filmId }),
  );
};

export const removeFilmFromWatchlist = async (filmId: string) => {
  assertCanChange("Cannot remove film from watchlist", filmId);
  await changeWatchlist(filmId, undefined, () =>
    // On a bad network, an earlier attempt may have removed it and only its response was lost.
    ulkapiClient.instance.v1.loyalty.members.watchlistFilms.remove(filmId).catch(ignoreNotFound),
  );
};
