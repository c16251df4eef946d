export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** What the viewport shows of its content. */
export interface ZoomView {
  /** 1 is the content's own size. */
  scale: number;
  /** In pixels of the scaled content; outside of the range while it is pulled past an edge. */
  scroll: Point;
}

export const maximumScale = 1.25;
/** Zooming ends at a limit that would be less than half a step away. */
const snapFactor = Math.sqrt(1.5);
const elasticity = 0.15;

const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

/** Beyond its limits a value follows the finger less and less, like a rubber band. */
const stretch = (value: number, min: number, max: number, length: number) => {
  const limit = clamp(value, min, max);
  const beyond = value - limit;
  return limit + (beyond * length * elasticity) / (length + Math.abs(beyond) * elasticity);
};

const mapPoint = (map: (axis: "x" | "y") => number): Point => ({ x: map("x"), y: map("y") });
const lengths = { x: "width", y: "height" } as const;

/** Shows the whole content, but never enlarged. */
export const getFitScale = (viewport: Size, content: Size) =>
  Math.min(
    Math.floor(viewport.width) / Math.ceil(content.width),
    Math.floor(viewport.height) / Math.ceil(content.height),
    1,
  );

/** Where a viewport shows its content. */
export class ZoomGeometry {
  readonly minimumScale: number;

  constructor(
    readonly viewport: Size,
    readonly content: Size,
  ) {
    this.minimumScale = getFitScale(viewport, content);
  }

  /** The size that is shown, which yields only a little beyond the limits. */
  getShownScale({ scale }: Pick<ZoomView, "scale">) {
    const { minimumScale } = this;
    return stretch(scale, minimumScale, maximumScale, maximumScale - minimumScale);
  }

  getRange(scale: number) {
    return mapPoint((axis) =>
      Math.max(0, this.content[lengths[axis]] * scale - this.viewport[lengths[axis]]),
    );
  }

  limitScale(scale: number) {
    return clamp(scale, this.minimumScale, maximumScale);
  }

  snapScale(target: number) {
    const scale = this.limitScale(target);
    if (scale < this.minimumScale * snapFactor) return this.minimumScale;
    return scale > maximumScale / snapFactor ? maximumScale : scale;
  }

  limitScroll({ scale, scroll }: ZoomView) {
    const range = this.getRange(scale);
    return mapPoint((axis) => clamp(scroll[axis], 0, range[axis]));
  }

  /** Where the content starts in the viewport: in the middle if it is smaller. */
  getStart(view: ZoomView) {
    const scale = this.getShownScale(view);
    const range = this.getRange(scale);
    return mapPoint((axis) => {
      const length = this.viewport[lengths[axis]];
      const margin = Math.max(0, (length - this.content[lengths[axis]] * scale) / 2);
      return margin - stretch(view.scroll[axis], 0, range[axis], length);
    });
  }

  /** The place in the content below a point of the viewport, in its own size. */
  getPlaceAt(point: Point, view: ZoomView) {
    const start = this.getStart(view);
    const scale = this.getShownScale(view);
    return mapPoint((axis) => (point[axis] - start[axis]) / scale);
  }

  /** Keeps a place of the content below a point of the viewport, as far as it can be scrolled there. */
  getViewOf(place: Point, point: Point, scale: number): ZoomView {
    const shown = this.getShownScale({ scale });
    const scroll = mapPoint((axis) => place[axis] * shown - point[axis]);
    return { scale, scroll: this.limitScroll({ scale: shown, scroll }) };
  }
}
