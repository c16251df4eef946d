import { cssBlock } from "ulk-ui/frame";

interface CinemaLogoProps {
  /** An address, or the drawing itself as builds may hold it. */
  url?: string;
  svg?: string;
  alt: string;
}

const toAddress = (svg: string) => `data:image/svg+xml;utf8,${encodeURIComponent(svg)}`;

const css = cssBlock("nm-cinema-logo");

export const CinemaLogo = ({ url, svg, alt }: CinemaLogoProps) => {
  const drawing = svg ?? (url?.startsWith("<") ? url : undefined);
  return <img className={css.block()} src={drawing ? toAddress(drawing) : url} alt={alt} />;
};
CinemaLogo.displayName = "CinemaLogo";
