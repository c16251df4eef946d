import { whenIdle } from "ulk-ui/frame";

const readPaths = () => {
  const list = document.getElementById("late-files")?.textContent?.trim();
  // A development server has no files yet.
  return list?.startsWith("[") ? (JSON.parse(list) as string[]) : [];
};

const hasModulePreload = () => document.createElement("link").relList.supports("modulepreload");

const fetchFile = async (path: string) => {
  const isStylesheet = path.endsWith(".css");
  if (!isStylesheet && !hasModulePreload()) {
    // Safari before 17 finds it in its cache.
    await (await fetch(path)).blob();
    return;
  }
  const link = document.createElement("link");
  link.rel = isStylesheet ? "stylesheet" : "modulepreload";
  link.crossOrigin = "";
  link.href = path;
  await new Promise((resolve, reject) => {
    link.addEventListener("load", resolve);
    link.addEventListener("error", reject);
    document.head.append(link);
  });
};

/**
 * Fetches the code of later pages, so that no tap waits for the network, but doesn't run it: that would
 * hold up an old phone for a second. It ends with the first file that fails: browsers request a file of
 * code only once, so a bad network would lose them all.
 */
export const fetchLateCode = async () => {
  for (const path of readPaths()) {
    await whenIdle();
    try {
      await fetchFile(path);
    } catch {
      // As for code that a page has tried to import.
      window.dispatchEvent(new Event("vite:preloadError"));
      return;
    }
  }
};
