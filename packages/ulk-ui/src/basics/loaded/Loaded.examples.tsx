/*
 * Samples of `Loaded` in its states, brought about by how the load ends and by what data there is
 * already.
 */
import { Message } from "../message/Message.tsx";
import { Loaded } from "./Loaded.tsx";

/**
 * Never settles, which keeps the sample in its loading state.
 */
const never = () => new Promise<never>(() => {});
const fail = async () => {
  throw new Error("Offline");
};
const noFilms = <Message iconName="film-info-message" title="No films today" />;

/**
 * Without `data` the outcome of `load` decides what is drawn; an empty array gives `noFilms`.
 */
const films = (load: () => Promise<unknown>, data?: string[]) => (
  <Loaded load={load} data={data} empty={noFilms}>
    {(titles) => titles.join(", ")}
  </Loaded>
);

export const loadedExamples = {
  Loading: films(never),
  Failed: films(fail),
  Empty: films(never, []),
  "Loaded, although reloading failed": films(fail, ["Last Ferry to Sandholm", "The Long Matinee"]),
};
