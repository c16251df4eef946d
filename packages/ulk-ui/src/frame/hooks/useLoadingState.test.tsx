/*
 * Runs the hook in a small page whose loads the test ends by hand, in an order of its choosing.
 */
import { expect, test, vi } from "vitest";
import { render } from "vitest-browser-react";
import { useLoadingState } from "./useLoadingState.ts";

interface Load {
  end: () => void;
  fail: (error: Error) => void;
}

test("only the latest load sets the loading state", async () => {
  // Index 0 is the load at mounting, 1 and 2 are those of the two clicks.
  const loads: Load[] = [];
  const load = () => new Promise<void>((end, fail) => loads.push({ end, fail }));
  const onError = vi.fn();
  const Page = () => {
    const { loadingState, reload } = useLoadingState({ load, onError });
    return <button onClick={() => void reload()}>{loadingState}</button>;
  };
  const page = await render(<Page />);
  const button = page.getByRole("button");
  await expect.element(button).toHaveTextContent("Loading");
  await button.click();
  loads[1]?.fail(new Error("Offline"));
  await expect.element(button).toHaveTextContent("Failure");
  // The first load ends last: it is run 1 while the newest is 2, so its success is dropped.
  loads[0]?.end();
  // Nothing should change, so there is nothing to poll for: without the pause the check would pass
  // before a wrong update is drawn.
  await new Promise((resolve) => setTimeout(resolve, 50));
  await expect.element(button).toHaveTextContent("Failure");
  await button.click();
  await expect.element(button).toHaveTextContent("Loading");
  loads[2]?.end();
  await expect.element(button).toHaveTextContent("Success");
  expect(onError).toHaveBeenCalledExactlyOnceWith(new Error("Offline"));
});
