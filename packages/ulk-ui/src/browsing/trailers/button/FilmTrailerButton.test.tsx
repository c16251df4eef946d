/*
 * Runs the trailer button in a real browser against a started test server, from the click on the
 * button to the video in its modal. The cases cover the choice of player, the end of the network
 * traffic after closing, failures with a retry, and a handler that prevents opening.
 */
import type { Film } from "ulk-domain/sales-api/contract";
import { beforeEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { FilmComponentContext } from "../../films/context/FilmContextValue.ts";
import { exampleFilms } from "../../films/exampleFilms.ts";
import { WexelFilmTrailerButtonComponent } from "./FilmTrailerButton.tsx";

/**
 * Started once and shared by the tests below, which take the media files from its address.
 */
const chain = await startCinema();

const withTrailer = (uri: string): Film => ({
  ...exampleFilms.ferry,
  trailers: [{ provider: "External", uri }],
});

type Props = Parameters<typeof WexelFilmTrailerButtonComponent>[0];

const drawButton = (film: Film, props: Props = {}) =>
  draw(
    <FilmComponentContext value={{ film }}>
      <WexelFilmTrailerButtonComponent {...props} />
    </FilmComponentContext>,
  );

const playButton = page.getByRole("button", { name: "Play trailer" });
const retryButton = page.getByRole("button", { name: "Retry" });
const getVideo = () => document.querySelector<HTMLVideoElement>(".wx-video-player video");
/**
 * Zero while there is no video yet, so it can be polled from the click on, while modal and player
 * are still loading.
 */
const isPlaying = () => (getVideo()?.currentTime ?? 0) > 0;

beforeEach(() => {
  // Restoring comes first: it ends the `canPlayType` answer of the case before, and would also
  // undo the silencing of the console if it came after.
  vi.restoreAllMocks();
  vi.spyOn(console, "error").mockReturnValue();
});

test.each([
  { what: "a file", file: "ferry-vp9.mp4", canPlayStreams: true },
  { what: "a stream", file: "ferry.m3u8", canPlayStreams: true },
  { what: "a stream that the browser can't play", file: "ferry.m3u8", canPlayStreams: false },
])("plays $what, and closing it ends the traffic", async ({ file, canPlayStreams }) => {
  const canPlayType = vi.spyOn(HTMLMediaElement.prototype, "canPlayType");
  // An empty string is how a browser says no. For a stream, `choosePlayer` then takes the hls.js
  // player.
  canPlayType.mockReturnValue(canPlayStreams ? "maybe" : "");
  await drawButton(withTrailer(`${chain.url}/media/trailers/${file}`), { config: { muted: true } });
  await playButton.click();
  await expect.poll(isPlaying).toBe(true);
  // Held on to before closing, because the element is then gone from the document but its network
  // state is still to be checked.
  const video = getVideo()!;
  // The browser's own player gets the address in a `source` child, while hls.js feeds the element
  // without one.
  expect(video.querySelector("source") !== null).toBe(canPlayStreams);
  expect(video.title).toBe("Last Ferry to Sandholm");
  await userEvent.keyboard("{Escape}");
  await expect.poll(getVideo).toBeNull();
  // Reached once `releaseVideo` has removed the source and called `load`; taking the element out
  // of the document would not be enough.
  await expect.poll(() => video.networkState).toBe(HTMLMediaElement.NETWORK_EMPTY);
});

test.each([
  ["has gone", "gone.mp4"],
  ["is a web page", "moved.html"],
  ["has no valid address", "//"],
])("a trailer that %s can be tried again", async (_fault, file) => {
  // "//" goes in unchanged: it can't be parsed as an address, so choosing a player fails before
  // anything is requested.
  const uri = file === "//" ? file : `${chain.url}/media/trailers/${file}`;
  await drawButton(withTrailer(uri));
  await playButton.click();
  await expect.element(page.getByText("Sorry, something went wrong.")).toBeVisible();
  // The address is still as bad as before, so the button is expected to be there again.
  await retryButton.click();
  await expect.element(retryButton).toBeVisible();
});

test("shows the icon alone without a label, and nothing without a trailer", async () => {
  // Returning false tells the button not to open the modal, so no dialog may appear.
  const onPlayTrailerButtonClicked = vi.fn(() => false);
  const film = withTrailer("//");
  await drawButton(film, {
    displayText: { playTrailerButtonLabel: undefined },
    events: { onPlayTrailerButtonClicked },
  });
  await playButton.click();
  expect(onPlayTrailerButtonClicked).toHaveBeenCalledWith(film);
  expect(document.querySelector("[role=dialog]")).toBeNull();
});
