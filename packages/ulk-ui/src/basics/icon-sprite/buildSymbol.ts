import { logger } from "ulk-domain/logger";

export interface IconRecord {
  /** By which components ask for the icon. */
  name: string;
  /** Its svg markup. */
  content: string;
}

const svgNamespace = "http://www.w3.org/2000/svg";
const droppedAttributes = ["xmlns", "xmlns:xlink", "version", "width", "height", "id"];

export const getSymbolId = ({ name }: IconRecord) => `wx-icon_${name}`;

const scopeUrls = (text: string, scope: string) =>
  text.replaceAll(/url\(\s*(["']?)#/g, `$&${scope}_`);

/** Parsed in a page that is never shown. Rules for some devices or namespaces only are left out. */
const parseRules = (css: string) => {
  const { head } = document.implementation.createHTMLDocument();
  const style = head.appendChild(document.createElement("style"));
  style.textContent = css;
  return Array.from(style.sheet?.cssRules ?? [])
    .filter((rule) => rule instanceof CSSStyleRule)
    .filter(({ selectorText }) => !selectorText.includes("|"));
};

/**
 * Gives each element what the icon's styles say of it: in the page they would apply to the whole
 * app. Of two rules for one element the later wins, as drawing programs write them.
 */
const inlineStyles = (icon: DocumentFragment) => {
  const styles = Array.from(icon.querySelectorAll("style"));
  const rules = styles.flatMap(({ textContent }) => parseRules(textContent));
  for (const { selectorText, style } of rules.reverse())
    for (const element of icon.querySelectorAll(selectorText))
      element.setAttribute("style", style.cssText + (element.getAttribute("style") ?? ""));
  for (const style of styles) style.remove();
};

/** An embedded picture stays; an icon loads nothing from elsewhere. */
const scopeReference = (reference: string, scope: string) => {
  if (reference.startsWith("#")) return `#${scope}_${reference.slice(1)}`;
  return reference.startsWith("data:image/") ? reference : undefined;
};

/** Icons of one sprite use the same inner ids, for gradients and masks: each gets its own. */
const scopeElement = (element: Element, scope: string) => {
  for (const attribute of Array.from(element.attributes)) {
    const { localName, value } = attribute;
    if (localName === "id") attribute.value = `${scope}_${value}`;
    else if (localName === "href") {
      const reference = scopeReference(value, scope);
      if (reference) attribute.value = reference;
      else element.removeAttributeNode(attribute);
    } else if (value.includes("url(")) attribute.value = scopeUrls(value, scope);
  }
};

/** The icon as a symbol of the sprite, not yet safe to draw. */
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

  // Of the template's document, in which nothing runs and no picture is loaded.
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
