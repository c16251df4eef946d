import { beforeAll } from "vitest";
import { userEvent } from "vitest/browser";

// The files of a run share one browser. What the others have stored must not be read by the stores of this one,
// which are imported after this.
sessionStorage.clear();
localStorage.clear();

/** The pointer stays where the tests of another file left it, and would be over something here. */
beforeAll(async () => {
  const corner = { x: innerWidth - 1, y: innerHeight - 1 };
  await userEvent.hover(document.documentElement, { force: true, position: corner });
});
