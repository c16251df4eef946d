/*
 * Loads a film with its availability and hands both to the children through FilmProvider. The
 * children are drawn while loading too, so parts that need the film can show skeletons and the
 * rest is already visible; a failure puts a message with a retry button in their place. The data
 * lives in the domain stores, which this observer reads on each render, so resetting the stores
 * makes it load again.
 */
import { observer } from "mobx-react-lite";
import { getFilm, getFilmAvailability, loadFilmWithAvailability } from "ulk-domain/browsing";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { getFailedMessage } from "../../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useRefreshMember } from "../../../frame/hooks/useRefreshMember.ts";
import { childrenSchema } from "../../../frame/propChecks.ts";
import { textsSchema } from "../../../frame/settings/textsSchema.ts";
import { useFilmStructuredData } from "../structured-data/useFilmStructuredData.ts";
import { FilmProvider } from "./FilmProvider.tsx";

/**
 * Structured data stays off unless the config turns it on.
 */
const defaults = {
  config: { structuredData: { enable: false } },
  displayText: {
    failedToLoadDataTitle: "Sorry, something went wrong.",
    failedToLoadDataMessage: "Refresh your browser or try loading the film again.",
    failedToLoadDataRetryButtonLabel: "Try again",
  },
  assets: {
    failedToLoadDataIconName: "generic-error-message",
    failedToLoadDataRetryButtonIconName: "arrow-clockwise",
  },
};

const { boolean, nonEmptyString, object } = validators;

const schema = object({
  filmId: nonEmptyString,
  config: object({
    structuredData: object({
      /** Describes the film to search engines. */
      enable: boolean(),
    }),
  }),
  displayText: textsSchema(defaults.displayText),
  assets: textsSchema(defaults.assets),
  children: childrenSchema,
});

const css = cssBlock("wx-film-context");

/** Loads a film for the children, which show meanwhile what is known of it. */
export const FilmContext = observer((props: CheckedBy<typeof schema>) => {
  const { filmId, config, children } = props;
  // A member's rewards may open the film early.
  useRefreshMember();
  // Both reads happen during render, so that the observer tracks them and renders again when
  // either changes.
  const film = getFilm(filmId);
  const filmAvailability = getFilmAvailability(filmId);
  useFilmStructuredData(config.structuredData, film);

  // A film already in the store without its availability still counts as loading, though the
  // children receive it at once.
  const isLoaded = film !== undefined && filmAvailability !== undefined;
  // The same element serves the loading and the loaded state; only the loading modifier and the
  // context's values differ.
  const content = (
    <FilmProvider filmId={filmId} film={film} filmAvailability={filmAvailability}>
      <div className={css.block({ loading: !isLoaded })}>{children}</div>
    </FilmProvider>
  );
  // A false isLoaded is turned into undefined, which stands for missing data here as it does in
  // the event showtime picker.
  return (
    <Loaded
      load={loadFilmWithAvailability}
      args={[filmId]}
      data={isLoaded || undefined}
      loading={content}
      failed={getFailedMessage(props, "wx-film-context-message")}
    >
      {() => content}
    </Loaded>
  );
});
FilmContext.displayName = "FilmContext";

export const WexelFilmContextComponent = publicComponent(FilmContext, defaults, schema);
