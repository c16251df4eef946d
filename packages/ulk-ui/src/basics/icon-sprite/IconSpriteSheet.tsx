import { useEffect, useState } from "react";
import { logger } from "ulk-domain/logger";
import type { IconRecord } from "./IconRecord.ts";
import { getSymbols } from "./getSymbols.ts";
import { loadDefaultIcons } from "./loadDefaultIcons.ts";
import { reportSymbolChange } from "./symbolChanges.ts";

const hidden = { position: "absolute", width: 0, height: 0 } as const;

const IconSpriteSheetRoot = ({ icons }: { icons: readonly IconRecord[] }) => {
  const isEmpty = icons.length === 0;
  useEffect(() => {
    if (isEmpty) logger.info("No icons provided - IconSpriteSheet not rendered.");
  }, [isEmpty]);
  const [symbols, setSymbols] = useState({ __html: "" });
  useEffect(() => {
    let isCurrent = true;
    getSymbols(icons).then(
      (markup) => isCurrent && setSymbols({ __html: markup }),
      (error: unknown) => logger.error("Cannot draw the icons.", error),
    );
    return () => {
      isCurrent = false;
    };
  }, [icons]);
  useEffect(reportSymbolChange, [symbols]);
  return isEmpty ? null : (
    <svg aria-hidden="true" style={hidden}>
      <defs dangerouslySetInnerHTML={symbols} />
    </svg>
  );
};
IconSpriteSheetRoot.displayName = "IconSpriteSheetRoot";

const DefaultIconSpriteSheet = () => {
  const [icons, setIcons] = useState<readonly IconRecord[]>();
  useEffect(() => {
    loadDefaultIcons().then(setIcons, (error: unknown) =>
      logger.error("Cannot load the built-in icons.", error),
    );
  }, []);
  return icons && <IconSpriteSheetRoot icons={icons} />;
};

interface IconSpriteSheetProps {
  /** All icons of the app; by default the built-in ones. */
  icons?: readonly IconRecord[];
}

/** Rendered once near the root of an app: each `Icon` shows one of its symbols. */
export const IconSpriteSheet = ({ icons }: IconSpriteSheetProps) =>
  icons ? <IconSpriteSheetRoot icons={icons} /> : <DefaultIconSpriteSheet />;
IconSpriteSheet.displayName = "IconSpriteSheet";
