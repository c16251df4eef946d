import { cssBlock } from "ulk-ui/frame";

interface CinemaLogoProps {
  /** The drawing itself, instead of an address. */
  svg?: string;
  url?: string;
  alt: string;
}

const css = cssBlock("nm-cinema-logo");

export const CinemaLogo = ({ svg, url, alt }: CinemaLogoProps) => (
  <img
    className={css.block()}
    src={svg ? `data:image/svg+xml;utf8,${encodeURIComponent(svg)}` : url}
    alt={alt}
  />
);
CinemaLogo.displayName = "CinemaLogo";
