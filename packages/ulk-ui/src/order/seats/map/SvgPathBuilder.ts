/** Builds the `d` of an SVG path. Coordinates are relative to the last point, unless absolute. */
export class SvgPathBuilder {
  /**
   * One entry for each command, in the order of the calls, which is also the order of drawing.
   */
  readonly #commands: string[] = [];

  /**
   * Names come in lower case, which means relative in SVG, and upper case makes them absolute:
   * `moveTo(3, 4)` adds "m3,4", or "M3,4" if absolute. Returning the builder allows chained calls.
   */
  #add(name: string, isAbsolute: boolean, values: string | number) {
    this.#commands.push(`${isAbsolute ? name.toUpperCase() : name}${values}`);
    return this;
  }

  moveTo(x: number, y: number, absolute = false) {
    return this.#add("m", absolute, `${x},${y}`);
  }

  drawLineTo(x: number, y: number, absolute = false) {
    return this.#add("l", absolute, `${x},${y}`);
  }

  drawHorizontalLineTo(x: number, absolute = false) {
    return this.#add("h", absolute, x);
  }

  drawVerticalLineTo(y: number, absolute = false) {
    return this.#add("v", absolute, y);
  }

  /**
   * These four take a distance and put the sign in themselves, as y grows downwards in SVG: 5 to
   * the left is "h-5", and 5 up is "v-5".
   */
  drawLineLeft(distance: number) {
    return this.drawHorizontalLineTo(-distance);
  }

  drawLineRight(distance: number) {
    return this.drawHorizontalLineTo(distance);
  }

  drawLineUp(distance: number) {
    return this.drawVerticalLineTo(-distance);
  }

  drawLineDown(distance: number) {
    return this.drawVerticalLineTo(distance);
  }

  /** `sweep` is clockwise. */
  drawArcTo(rx: number, ry: number, x: number, y: number, sweep = true, absolute = false) {
    // The two zeros stand for no rotation and for the smaller of the possible arcs, so an arc of
    // more than half a circle has to be drawn in parts.
    return this.#add("a", absolute, `${rx},${ry} 0 0 ${sweep ? 1 : 0} ${x},${y}`);
  }

  // Corners of a box that is drawn clockwise.

  drawTopLeftCorner(radius: number) {
    // Starts at the end of the left side and ends on the top one: a radius of 4 gives "a4,4 0 0 1
    // 4,-4". Each side has to be shorter by the radii of its corners for the box to close.
    return this.drawArcTo(radius, radius, radius, -radius);
  }

  drawTopRightCorner(radius: number) {
    return this.drawArcTo(radius, radius, radius, radius);
  }

  drawBottomRightCorner(radius: number) {
    return this.drawArcTo(radius, radius, -radius, radius);
  }

  drawBottomLeftCorner(radius: number) {
    return this.drawArcTo(radius, radius, -radius, -radius);
  }

  /**
   * After this the current point is the start of the closed shape, and a relative move that
   * follows counts from there.
   */
  closePath() {
    this.#commands.push("z");
    return this;
  }

  toString() {
    // Leaves the commands in place, so the path can be read and then continued.
    return this.#commands.join(" ");
  }
}
