import { MobileConfigContext } from "nolvi-mobile-core/settings";
import { use, useEffect, useMemo, useState } from "react";
import { IconSpriteSheet, loadDefaultIcons } from "ulk-ui/basics/icon-sprite";
import type { IconRecord } from "ulk-ui/basics/icon-sprite";
import { whenFirstPageIsShown } from "ulk-ui/frame";
import { useAppConfigContext } from "../context/AppConfigContext.ts";

/**
 * The built-in icons, and the chain's own, which replace them. The chain's icons load later: the
 * first page has none, and sanitising them takes a library.
 */
export const AppIcons = () => {
  const { icons } = useAppConfigContext();
  const customIcons = use(MobileConfigContext)?.assets.customIcons;
  const [builtInIcons, setBuiltInIcons] = useState<readonly IconRecord[]>();
  const [isFirstPageThere, setIsFirstPageThere] = useState(false);
  useEffect(() => {
    void loadDefaultIcons().then(setBuiltInIcons);
    void whenFirstPageIsShown().then(() => setIsFirstPageThere(true));
  }, []);
  const shownIcons = useMemo(() => {
    if (!builtInIcons) return undefined;
    const names = new Set(builtInIcons.map(({ name }) => name));
    const ownIcons = [...icons, ...(customIcons ?? [])];
    return [...builtInIcons, ...ownIcons.filter(({ name }) => isFirstPageThere || names.has(name))];
  }, [builtInIcons, icons, customIcons, isFirstPageThere]);
  return shownIcons && <IconSpriteSheet icons={shownIcons} />;
};
