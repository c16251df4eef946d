export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

export type Box = Pick<DOMRect, "left" | "right" | "top" | "bottom">;

/** What the viewport shows of its content. */
export interface ZoomView {
  /** 1 is the content's own size. */
  scale: number;
  /** In pixels, with the room around the content; outside of the range while it is pulled past an edge. */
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

/**
 * How far a box has to move, so that none of these covers lies over it. It stays on the finger's side of those above and
 * below the finger, and moves aside from the others, towards the middle.
 */
export const getWayOut = (
  box: Box,
  finger: Point,
  covers: readonly Box[],
  { width }: Pick<Size, "width">,
) => {
  const way = { x: 0, y: 0 };
  for (const { left, right, top, bottom } of covers) {
    const isFree =
      box.left + way.x >= right ||
      box.right + way.x <= left ||
      box.top + way.y >= bottom ||
      box.bottom + way.y <= top;
    if (isFree) continue;
    if (finger.y < top) way.y = top - box.bottom;
    else if (finger.y > bottom) way.y = bottom - box.top;
    else way.x = left + right < width ? right - box.left : left - box.right;
  }
  return way;
};

/** Where a viewport shows its content. */
export class ZoomGeometry {
  readonly minimumScale: number;
  /**
   * On each side of the content. What there is around the whole of it stays when it is enlarged, so that each place of
   * it can stay below the finger.
   */
  readonly room: Point;

  constructor(
    readonly viewport: Size,
    readonly content: Size,
    /** The width of buttons over the right edge: enlarged content can be scrolled out from below them. */
    readonly buttonsWidth = 0,
  ) {
    this.minimumScale = getFitScale(viewport, content);
    this.room = mapPoint((axis) =>
      Math.max(0, (viewport[lengths[axis]] - content[lengths[axis]] * this.minimumScale) / 2),
    );
  }

  /** The size that is shown, which yields only a little beyond the limits. */
  getShownScale({ scale }: Pick<ZoomView, "scale">) {
    const { minimumScale } = this;
    return stretch(scale, minimumScale, maximumScale, maximumScale - minimumScale);
  }

  /** By how much the content with its room is larger than the viewport. */
  private getExcess(scale: number) {
    return mapPoint(
      (axis) =>
        this.content[lengths[axis]] * scale + 2 * this.room[axis] - this.viewport[lengths[axis]],
    );
  }

  getRange(scale: number) {
    const { x, y } = this.getExcess(scale);
    const buttonsWidth = scale > this.minimumScale ? this.buttonsWidth : 0;
    return { x: Math.max(0, x + buttonsWidth), y: Math.max(0, y) };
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
    const excess = this.getExcess(scale);
    return mapPoint((axis) => {
      const margin = this.room[axis] + Math.max(0, -excess[axis] / 2);
      return margin - stretch(view.scroll[axis], 0, range[axis], this.viewport[lengths[axis]]);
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
    const scroll = mapPoint((axis) => place[axis] * shown + this.room[axis] - point[axis]);
    return { scale, scroll: this.limitScroll({ scale: shown, scroll }) };
  }
}
