import { useLayoutEffect, useRef } from "react";
import { sanitizeMarkup } from "./sanitizeMarkup.ts";
import look from "./markup.css?inline";

/**
 * Markup of the chain's content. It has a document tree of its own: a style in it, such as one that hides headers,
 * changes nothing else in the app.
 */
export const Markup = ({ html }: { html: string }) => {
  const host = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const element = host.current!;
    const tree = element.shadowRoot ?? element.attachShadow({ mode: "open" });
    tree.innerHTML = `<style>${look}</style>${sanitizeMarkup(html)}`;
  }, [html]);
  return <div ref={host} style={{ height: "100%" }} />;
};
Markup.displayName = "Markup";
