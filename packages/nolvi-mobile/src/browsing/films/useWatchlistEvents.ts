import { useSharedLanguageText } from "nolvi-mobile-core/settings";
import { useMemo } from "react";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { showInfoNotification } from "ulk-domain/notifications";

const showSignInToAddToWatchlistNotice = (message: string) =>
  showInfoNotification({ id: "info-sign-in-to-add-film-to-watchlist", messages: [message] });

/** Tells guests why they can't keep a film. For members the button itself reports a failure. */
export const useWatchlistEvents = () => {
  const message = useSharedLanguageText().components.general.signInToAddFilmToYourWatchlistMessage;
  const isGuest = !isMemberSignedIn();
  return useMemo(
    () =>
      message && isGuest
        ? { onAddFilmToWatchlistFailed: () => showSignInToAddToWatchlistNotice(message) }
        : {},
    [message, isGuest],
  );
};
