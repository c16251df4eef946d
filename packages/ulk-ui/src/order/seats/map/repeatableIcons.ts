import { SvgPathBuilder } from "./SvgPathBuilder.ts";
import { toRelativePath } from "./toRelativePath.ts";

/** An icon that is drawn at many places by a few paths, as hundreds of elements are slow. */
interface RepeatableIcon {
  /** The width and height of its drawing. */
  size: number;
  /** The markup of the icon at these places, in units of the icon. */
  repeat: (places: readonly { x: number; y: number }[]) => string;
}

/** Anything that refers to the icon's own place, such as a mask, can't be repeated by paths. */
const unrepeatable = /transform=|url\(|<(?!\/?(g|path|rect|circle)\b)/;
const geometryAttributes = ["x", "y", "width", "height", "rx", "ry", "cx", "cy", "r"];

const toPath = (shape: Element) => {
  const get = (name: string) => Number(shape.getAttribute(name) ?? 0);
  const path = new SvgPathBuilder();
  if (shape.localName === "path") return shape.getAttribute("d") ?? "";
  if (shape.localName === "circle") {
    const radius = get("r");
    return path
      .moveTo(get("cx") - radius, get("cy"), true)
      .drawArcTo(radius, radius, 2 * radius, 0)
      .drawArcTo(radius, radius, -2 * radius, 0)
      .closePath()
      .toString();
  }
  const [width, height, radius] = [get("width"), get("height"), get("rx")];
  return path
    .moveTo(get("x"), get("y") + radius, true)
    .drawTopLeftCorner(radius)
    .drawLineRight(width - 2 * radius)
    .drawTopRightCorner(radius)
    .drawLineDown(height - 2 * radius)
    .drawBottomRightCorner(radius)
    .drawLineLeft(width - 2 * radius)
    .drawBottomLeftCorner(radius)
    .closePath()
    .toString();
};

/** Where the `d` of a path goes. */
const placeholder = "data-path";

const createElement = (name: string) =>
  document.createElementNS("http://www.w3.org/2000/svg", name);

const copyAttributes = (from: Element, to: Element, except: readonly string[]) => {
  for (const { name, value } of from.attributes)
    if (!except.includes(name)) to.setAttribute(name, value);
};

const createRepeatableIcon = (symbol: SVGSymbolElement): RepeatableIcon | undefined => {
  const { x, y, width, height } = symbol.viewBox.baseVal;
  const isSquare = x === 0 && y === 0 && width > 0 && width === height;
  if (!isSquare || unrepeatable.test(symbol.innerHTML)) return undefined;

  const group = createElement("g");
  copyAttributes(symbol, group, ["id", "viewBox"]);
  group.append(...symbol.cloneNode(true).childNodes);
  const paths = [...group.querySelectorAll("path, rect, circle")].map((shape) => {
    const path = createElement("path");
    copyAttributes(shape, path, [...geometryAttributes, "d"]);
    path.setAttribute(placeholder, "");
    shape.replaceWith(path);
    return toRelativePath(toPath(shape));
  });
  const parts = group.outerHTML.split(`${placeholder}=""`);
  return {
    size: width,
    repeat: (places) =>
      parts
        .map((part, index) => {
          const own = paths[index];
          if (!own) return part;
          const drawn = places.map((place) => `M${place.x + own.x} ${place.y + own.y}${own.path}`);
          return `${part}d="${drawn.join("")}"`;
        })
        .join(""),
  };
};

const icons = new WeakMap<Element, { icon: RepeatableIcon | undefined }>();

/** Undefined for an icon that can only be drawn one by one. */
export const getRepeatableIcon = (symbol: SVGSymbolElement) => {
  const known = icons.get(symbol) ?? { icon: createRepeatableIcon(symbol) };
  icons.set(symbol, known);
  return known.icon;
};
