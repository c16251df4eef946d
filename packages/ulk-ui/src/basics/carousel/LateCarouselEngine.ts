import { optionalComponent } from "../../frame/lazyComponent.tsx";
import { whenFirstPageIsShown } from "../../frame/prefetch.ts";

/** The first page is drawn without it: its slides lie in a row, and can soon be scrolled. */
export const LateCarouselEngine = optionalComponent(async () => {
  await whenFirstPageIsShown();
  return (await import("./CarouselEngine.tsx")).CarouselEngine;
});
