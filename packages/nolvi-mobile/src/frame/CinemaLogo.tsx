/*
 * Shows a cinema's logo from an address or from SVG markup, and a placeholder when neither is
 * given or loading fails.
 */
import { placeholderLogo } from "nolvi-mobile-core/content";
import { useState } from "react";
import { cssBlock } from "ulk-ui/frame";

interface CinemaLogoProps {
  /** An address, or the drawing itself as builds may hold it. */
  url?: string;
  svg?: string;
  alt: string;
}

/**
 * Encoding is needed because a raw "#", as in a colour, would end the data address.
 */
const toAddress = (svg: string) => `data:image/svg+xml;utf8,${encodeURIComponent(svg)}`;

const css = cssBlock("nm-cinema-logo");

export const CinemaLogo = ({ url, svg, alt }: CinemaLogoProps) => {
  // Remembers the address rather than a flag, so a new logo gets its own attempt. It starts
  // undefined, which equals a missing address and so gives the placeholder.
  const [failedAddress, setFailedAddress] = useState<string>();
  const drawing = svg ?? (url?.startsWith("<") ? url : undefined);
  const address = drawing ? toAddress(drawing) : url;
  return (
    <img
      className={css.block()}
      src={address === failedAddress ? placeholderLogo : address}
      alt={alt}
      onError={() => setFailedAddress(address)}
    />
  );
};
CinemaLogo.displayName = "CinemaLogo";
