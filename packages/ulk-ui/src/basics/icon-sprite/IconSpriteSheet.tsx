import { startTransition, useEffect, useState } from "react";
import { logger } from "ulk-domain/logger";
import type { IconRecord } from "./IconRecord.ts";
import { getSymbols } from "./getSymbols.ts";
import { loadDefaultIcons } from "./loadDefaultIcons.ts";
import { reportSymbolChange } from "./symbolChanges.ts";

/** Masks, gradients and animations only work in what the browser lays out, which takes an old phone a while. */
const needsLayout = /url\(|<(animate|use)/;
const sheets = [
  { isLaidOut: false, style: { display: "none" } },
  { isLaidOut: true, style: { position: "absolute", width: 0, height: 0 } },
] as const;

const toMarkup = (symbols: readonly string[]) =>
  sheets.map(({ isLaidOut }) => ({
    __html: symbols.filter((symbol) => needsLayout.test(symbol) === isLaidOut).join(""),
  }));

const IconSpriteSheetRoot = ({ icons }: { icons: readonly IconRecord[] }) => {
  const isEmpty = icons.length === 0;
  useEffect(() => {
    if (isEmpty) logger.info("No icons provided - IconSpriteSheet not rendered.");
  }, [isEmpty]);
  const [symbols, setSymbols] = useState(() => toMarkup([]));
  useEffect(() => {
    let isCurrent = true;
    getSymbols(icons).then(
      // In an update of its own: an old phone needs a while to draw a hundred icons.
      (all) => isCurrent && startTransition(() => setSymbols(toMarkup(all))),
      (error: unknown) => logger.error("Cannot draw the icons.", error),
    );
    return () => {
      isCurrent = false;
    };
  }, [icons]);
  useEffect(reportSymbolChange, [symbols]);
  if (isEmpty) return null;
  return sheets.map(({ style }, index) => (
    <svg key={index} aria-hidden="true" style={style}>
      <defs dangerouslySetInnerHTML={symbols[index]} />
    </svg>
  ));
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
