import { logger } from "ulk-domain/logger";
import { getSymbolId } from "./IconRecord.ts";
import type { IconRecord } from "./IconRecord.ts";

const svgNamespace = "http://www.w3.org/2000/svg";
const droppedAttributes = ["xmlns", "xmlns:xlink", "version", "width", "height", "id"];

const scopeUrls = (text: string, scope: string) =>
  text.replaceAll(/url\(\s*(["']?)#/g, `$&${scope}_`);

/** Parses styles in a separate document. Rules in media queries or for namespaces are left out. */
const parseRules = (css: string) => {
  const { head } = document.implementation.createHTMLDocument();
  const style = head.appendChild(document.createElement("style"));
  style.textContent = css;
  return Array.from(style.sheet?.cssRules ?? [])
    .filter((rule) => rule instanceof CSSStyleRule)
    .filter(({ selectorText }) => !selectorText.includes("|"));
};

/**
 * Moves the icon's styles to its elements, as in the page they would apply to the whole app. The later
 * of two rules wins, as drawing programs expect it.
 */
const inlineStyles = (icon: DocumentFragment) => {
  const styles = Array.from(icon.querySelectorAll("style"));
  const rules = styles.flatMap(({ textContent }) => parseRules(textContent));
  for (const { selectorText, style } of rules.reverse())
    for (const element of icon.querySelectorAll(selectorText))
      element.setAttribute("style", style.cssText + (element.getAttribute("style") ?? ""));
  for (const style of styles) style.remove();
};

/** Embedded pictures are kept; external files are not loaded. */
const scopeReference = (reference: string, scope: string) => {
  if (reference.startsWith("#")) return `#${scope}_${reference.slice(1)}`;
  return reference.startsWith("data:image/") ? reference : undefined;
};

/**
 * An animation may begin or end with another one, as in "arrow.end". The prefix has a dash, which browsers
 * take for a minus unless a plus comes first.
 */
const scopeTimes = (times: string, scope: string) =>
  times.replaceAll(
    /(^|;)\s*([^\s;.+-]+)\.([a-z]+)\s*(?:([+-])\s*)?/gi,
    (_, start: string, id: string, event: string, sign: string | undefined) =>
      `${start}${scope}_${id}.${event}+${sign ? sign.replace("+", "") : "0s"}`,
  );

/** Icons of a sprite often share ids, of gradients or masks, so each icon adds its own prefix. */
const scopeElement = (element: Element, scope: string) => {
  for (const attribute of Array.from(element.attributes)) {
    const { localName, value } = attribute;
    if (localName === "id") attribute.value = `${scope}_${value}`;
    else if (localName === "begin" || localName === "end")
      attribute.value = scopeTimes(value, scope);
    else if (localName === "href") {
      const reference = scopeReference(value, scope);
      if (reference) attribute.value = reference;
      else element.removeAttributeNode(attribute);
    } else if (value.includes("url(")) attribute.value = scopeUrls(value, scope);
  }
};

/** The icon as a symbol of the sprite. It still has to be sanitised. */
export const buildSymbol = (icon: IconRecord) => {
  const template = document.createElement("template");
  template.innerHTML = icon.content;
  const svg = Array.from(template.content.children).find(({ localName }) => localName === "svg");
  if (!svg) {
    logger.warn(`Invalid content for icon '${icon.name}' - IconSpriteSheetIcon not rendered.`);
    return undefined;
  }
  const id = getSymbolId(icon);
  inlineStyles(template.content);
  for (const element of svg.querySelectorAll("*")) scopeElement(element, id);

  // In the template's document, where no script runs and no picture is loaded.
  const symbol = template.content.ownerDocument.createElementNS(svgNamespace, "symbol");
  symbol.id = id;
  for (const { name, value } of svg.attributes)
    if (!droppedAttributes.includes(name)) symbol.setAttribute(name, scopeUrls(value, id));
  const [width, height] = [svg.getAttribute("width"), svg.getAttribute("height")];
  if (!svg.hasAttribute("viewBox") && width && height)
    symbol.setAttribute("viewBox", `0 0 ${Number.parseFloat(width)} ${Number.parseFloat(height)}`);
  symbol.append(...svg.childNodes);
  return symbol;
};
