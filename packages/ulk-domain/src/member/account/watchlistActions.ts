/*
 * Adds films to the member's watchlist and removes them. Both actions check the sign-in and the id
 * before anything changes, then give `changeWatchlist` the new entry, or undefined for a removal,
 * and a function that sends the change.
 */
import { logger } from "../../logger/logger.ts";
import { now } from "../../records/now.ts";
import { ignoreNotFound } from "../../sales-api/failures.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { assertIds } from "../../validation/assertIds.ts";
import { isMemberSignedIn } from "../session/isMemberSignedIn.ts";
import { confirmMemberChange } from "./changeMember.ts";
import { changeWatchlist } from "./changeWatchlist.ts";

const assertCanChange = (task: string, filmId: string) => {
  const signedOutText = `${task} when member isn't signed in.`;
  if (!isMemberSignedIn()) {
    logger.error(signedOutText);
    throw new Error(signedOutText);
  }
  assertIds(task, { filmId });
};

/** Sends a change, and if its response is lost looks whether the server's list has it. */
const send = (filmId: string, isAdded: boolean) => {
  const { add, getAll, remove } = ulkapiClient.instance.v1.loyalty.members.watchlistFilms;
  return confirmMemberChange<unknown, true>({
    // The member may have removed it on another phone.
    send: () => (isAdded ? add({ filmId }) : remove(filmId).catch(ignoreNotFound)),
    findProof: async () => {
      const { films } = await getAll();
      // Compares whether the film is listed with whether it should be. After a removal, a film
      // that is gone gives `false === false`, which is proof; one still listed gives undefined.
      return films.some((film) => film.filmId === filmId) === isAdded || undefined;
    },
  });
};

export const addFilmToWatchlist = async (filmId: string) => {
  assertCanChange("Cannot add film to watchlist", filmId);
  // The request sends just the id, so the rest of the entry is made here, with the device's time.
  const film = { filmId, displayPriority: 0, addedAt: new Date(now()).toISOString() };
  await changeWatchlist(filmId, film, () => send(filmId, true));
};

export const removeFilmFromWatchlist = async (filmId: string) => {
  assertCanChange("Cannot remove film from watchlist", filmId);
  await changeWatchlist(filmId, undefined, () => send(filmId, false));
};
