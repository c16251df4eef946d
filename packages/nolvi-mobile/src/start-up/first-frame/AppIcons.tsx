import { MobileConfigContext } from "nolvi-mobile-core/settings";
import { use, useEffect, useMemo, useState } from "react";
import { IconSpriteSheet, loadDefaultIcons } from "ulk-ui/basics/icon-sprite";
import type { IconRecord } from "ulk-ui/basics/icon-sprite";
import { whenFirstPageIsShown } from "ulk-ui/frame";
import { useAppConfigContext } from "../../context/AppConfigContext.ts";

/**
 * The built-in icons, and the chain's own, which replace them. Those with names of their own load later: the first
 * page has none, and sanitising them takes a library.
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
  const { first, later } = useMemo(() => {
    const names = new Set(builtInIcons?.map(({ name }) => name));
    const ownIcons = [...icons, ...(customIcons ?? [])];
    return {
      first: [...(builtInIcons ?? []), ...ownIcons.filter(({ name }) => names.has(name))],
      later: ownIcons.filter(({ name }) => !names.has(name)),
    };
  }, [builtInIcons, icons, customIcons]);
  if (!builtInIcons) return null;
  return (
    <>
      <IconSpriteSheet icons={first} />
      {/* By themselves: with others among them the browser would draw all icons again. */}
      {isFirstPageThere && later.length > 0 && <IconSpriteSheet icons={later} />}
    </>
  );
};
