/*
 * Follows the JSON-LD script in the document head through one long test, in which the same root is
 * redrawn with a film, another film, lists and disabled hooks. Two small components do nothing but
 * call the hooks, so whatever getRecords finds comes from them. Each step starts from the state
 * the previous one left behind, so their order matters.
 */
import { cdnClient } from "ulk-domain/media";
import type { Film } from "ulk-domain/sales-api/contract";
import { expect, test } from "vitest";
import { draw } from "../../../root/testing/draw.tsx";
import { exampleFilms, storeExampleFilms } from "../exampleFilms.ts";
import { useFilmListStructuredData, useFilmStructuredData } from "./useFilmStructuredData.ts";

// Has to come before the first drawing, since the expected image address begins with this host.
cdnClient.update({ wexel: { url: "https://cinema.example" } });
storeExampleFilms();
const { ferry, signal } = exampleFilms;

/**
 * Parses every record in the head, so a script left over from an earlier drawing would show up as
 * an extra entry.
 */
const getRecords = () =>
  [...document.head.querySelectorAll('[type="application/ld+json"]')].map(
    ({ textContent }) => JSON.parse(textContent) as unknown,
  );

const OneFilm = ({ film, enable = true }: { film: Film; enable?: boolean }) => {
  useFilmStructuredData({ enable }, film);
  return null;
};
const FilmList = ({ films }: { films: Film[] }) => {
  useFilmListStructuredData({ enable: true }, films, ({ id }) => `/films/${id}`);
  return null;
};

/**
 * The full name is the given name followed by the family name, as the formatter is expected to
 * join them.
 */
const person = (givenName: string, familyName: string) => ({
  "@type": "Person",
  name: `${givenName} ${familyName}`,
  givenName,
  familyName,
});

// The single director is expected as an object, the three actors as an array. No url is expected,
// because the hook for one film doesn't pass any.
test("search engines find one record of what is shown", async () => {
  const { redraw, unmount } = await draw(<OneFilm film={ferry} />);
  expect(getRecords()).toEqual([
    {
      "@context": "https://schema.org",
      "@type": "Movie",
      name: "Last Ferry to Sandholm",
      image: expect.stringMatching(/^https:\/\/cinema\.example\/.*FilmPoster.*ferry\?width=200$/),
      datePublished: "2026-12-17",
      dateCreated: "2026-12-17",
      actor: [
        person("Ida", "Kjelstrup"),
        person("Tomasz", "Wieczorek"),
        person("Marguerite", "Oyelaran"),
      ],
      director: person("Hanne", "Rosvold"),
      duration: "PT112M",
      abstract: ferry.synopsis.text,
      genre: "Drama",
      contentRating: {
        "@type": "Rating",
        ratingValue: "12",
        ratingExplanation: "Moderate peril, one strong scene at sea",
      },
    },
  ]);

  // This film has no directors, genre or rating: the people remain as an empty array, while the
  // other two keys are missing from the JSON.
  await redraw(<OneFilm film={signal} />);
  const [{ director, genre, contentRating }] = getRecords() as [Record<string, unknown>];
  expect([director, genre, contentRating]).toEqual([[], undefined, undefined]);

  // The drawn component changes here, so the film's record must go as the list's record comes. The
  // list puts signal first, and the positions must keep that order.
  await redraw(<FilmList films={[signal, ferry]} />);
  expect(getRecords()).toMatchObject([
    {
      "@type": "ItemList",
      itemListElement: [
        { "@type": "ListItem", position: 1, item: { name: "Deep Signal", url: "/films/signal" } },
        { position: 2, item: { url: "/films/ferry" } },
      ],
      numberOfItems: 2,
    },
  ]);

  // An empty list must remove the record rather than describe zero films.
  await redraw(<FilmList films={[]} />);
  expect(getRecords()).toEqual([]);
  await redraw(<OneFilm film={ferry} enable={false} />);
  expect(getRecords()).toEqual([]);
  await redraw(<OneFilm film={ferry} />);
  expect(getRecords()).toHaveLength(1);
  // Drawn again just before, the record must not outlive its component.
  await unmount();
  expect(getRecords()).toEqual([]);
});
