import { MobileConfigContext } from "nolvi-mobile-core/settings";
import { use, useEffect, useMemo, useState } from "react";
import { IconSpriteSheet, loadDefaultIcons } from "ulk-ui/basics/icon-sprite";
import type { IconRecord } from "ulk-ui/basics/icon-sprite";
import { useAppConfigContext } from "./AppConfigContext.ts";

/** The built-in icons, and over them those that the chain has drawn itself. */
export const AppIcons = () => {
  const { icons } = useAppConfigContext();
  const customIcons = use(MobileConfigContext)?.assets.customIcons;
  const [builtInIcons, setBuiltInIcons] = useState<readonly IconRecord[]>();
  useEffect(() => void loadDefaultIcons().then(setBuiltInIcons), []);
  const allIcons = useMemo(
    () => builtInIcons && [...builtInIcons, ...icons, ...(customIcons ?? [])],
    [builtInIcons, icons, customIcons],
  );
  return allIcons && <IconSpriteSheet icons={allIcons} />;
};
