import { retry } from "ulk-domain/http";
import { whenIdle } from "ulk-ui/frame";

/** A development server has no files yet. */
const fetchPaths = async () => {
  const address = document.querySelector<HTMLMetaElement>("meta[name=late-files]")?.content;
  return address ? ((await (await fetch(address)).json()) as string[]) : [];
};

const hasModulePreload = () => document.createElement("link").relList.supports("modulepreload");

const fetchFile = async (path: string) => {
  if (!hasModulePreload()) {
    // Safari before 17 finds it in its cache.
    await (await fetch(path)).blob();
    return;
  }
  const link = document.createElement("link");
  link.rel = "modulepreload";
  link.crossOrigin = "";
  link.href = path;
  await new Promise((resolve, reject) => {
    link.addEventListener("load", resolve);
    link.addEventListener("error", reject);
    document.head.append(link);
  });
};

// In milliseconds
const retryTimeout = 10 * 60_000;
const requestTimeout = 10_000;

/**
 * Waits until a file can be fetched, and fails if the server no longer has it. Older browsers request code only
 * once, so a bad network would lose one file after the other: this is a plain request.
 */
const whenAvailable = async (path: string) => {
  const response = await retry((signal) => fetch(path, { signal }), retryTimeout, requestTimeout);
  if (!response.ok) throw new Error(`${path} is gone.`);
};

/**
 * Fetches the code of later pages, so that no tap waits for the network, but doesn't run it: that would
 * hold up an old phone for a second.
 */
export const fetchLateCode = async () => {
  try {
    for (const path of await fetchPaths()) {
      await whenIdle(100);
      await fetchFile(path).catch(() => whenAvailable(path));
    }
  } catch {
    // As for code that a page has tried to import.
    window.dispatchEvent(new Event("vite:preloadError"));
  }
};
