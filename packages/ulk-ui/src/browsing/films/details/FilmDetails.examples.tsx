/*
 * Collects the scenes in which the film details are drawn, keyed by a short title. One group of
 * details is drawn on its own, inside a description list and while no film is there. The film
 * reaches the details through the film context, so a scene without that provider shows the loading
 * state. Custom actions come from the settings in the root context instead and need a wrapper of
 * their own.
 */
import { DescriptionList } from "../../../basics/description-list/DescriptionList.tsx";
import { UlkRootContext, useUlkContext } from "../../../frame/useUlkContext.ts";
import { FilmComponentContext } from "../context/FilmContextValue.ts";
import { exampleFilms, getExampleAvailability, storeExampleFilms } from "../exampleFilms.ts";
import { WexelFilmClassificationDescriptionComponent } from "./FilmClassificationDescription.tsx";
import { FilmCustomActionList } from "./FilmCustomActionList.tsx";
import { WexelFilmGenresComponent } from "./FilmGenres.tsx";
import { WexelFilmActorsComponent, WexelFilmDirectorsComponent } from "./FilmPeople.tsx";
import { WexelFilmReleaseDateComponent } from "./FilmReleaseDate.tsx";
import { WexelFilmRuntimeComponent } from "./FilmRuntime.tsx";
import { FilmStatus } from "./FilmStatus.tsx";
import { WexelFilmSynopsisComponent } from "./FilmSynopsis.tsx";

// The films carry only the ids of their genres and people, so the stores need the matching entries
// before a detail looks them up.
storeExampleFilms();
const { ferry } = exampleFilms;

const text = (words: string) => ({ text: words, translations: [] });

/**
 * Looked up by film id. The second action has neither message nor icon and so shows the shorter
 * form.
 */
const customActions = {
  [ferry.id]: [
    {
      title: text("Book the whole cinema"),
      message: text("For schools, clubs and birthdays"),
      iconName: "speech-circle",
      href: "#private-screening",
    },
    { title: text("Read what the critics say"), href: "#reviews" },
  ],
};

/**
 * Copies the context and each level down to the film settings, so the surrounding context keeps
 * its own values and everything else passes through.
 */
const CustomActions = () => {
  const context = useUlkContext();
  const config = { ...context.config, film: { ...context.config.film, customActions } };
  return (
    <UlkRootContext value={{ ...context, config }}>
      <FilmCustomActionList />
    </UlkRootContext>
  );
};

/**
 * The synopsis hides its label in both layouts, because showLabel comes after the spread. Without
 * a config, the spread adds nothing.
 */
const Details = (props: { config?: { showLabel: boolean; inDescriptionList: boolean } }) => (
  <>
    <WexelFilmSynopsisComponent config={{ ...props.config, showLabel: false }} />
    <WexelFilmGenresComponent {...props} />
    <WexelFilmClassificationDescriptionComponent {...props} />
    <WexelFilmRuntimeComponent {...props} />
    <WexelFilmReleaseDateComponent {...props} />
    <WexelFilmDirectorsComponent {...props} />
    <WexelFilmActorsComponent {...props} />
  </>
);

const value = {
  film: ferry,
  filmAvailability: getExampleAvailability(ferry.id, ["NowShowing"]),
};

export const filmDetailsExamples = {
  "On the film's page": (
    <FilmComponentContext value={value}>
      <FilmStatus />
      <Details />
    </FilmComponentContext>
  ),
  "In a description list": (
    <FilmComponentContext value={value}>
      <DescriptionList>
        <Details config={{ showLabel: true, inDescriptionList: true }} />
      </DescriptionList>
    </FilmComponentContext>
  ),
  "What else the chain offers": (
    <FilmComponentContext value={value}>
      <CustomActions />
    </FilmComponentContext>
  ),
  Loading: (
    <>
      <FilmStatus />
      <Details />
    </>
  ),
};
