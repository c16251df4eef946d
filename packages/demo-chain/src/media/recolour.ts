type Triple = [number, number, number];

const multiply = ([a, b, c]: Triple, matrix: [Triple, Triple, Triple]): Triple =>
  matrix.map(([x, y, z]) => a * x + b * y + c * z) as Triple;

const toLinear = (value: number) =>
  value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
const fromLinear = (value: number) =>
  value <= 0.0031308 ? value * 12.92 : 1.055 * value ** (1 / 2.4) - 0.055;

/** Lightness, green to red and blue to yellow, as the eye perceives them. */
const toOklab = (colour: Triple) =>
  multiply(
    multiply(colour.map(toLinear) as Triple, [
      [0.4122214708, 0.5363325363, 0.0514459929],
      [0.2119034982, 0.6806995451, 0.1073969566],
      [0.0883024619, 0.2817188376, 0.6299787005],
    ]).map(Math.cbrt) as Triple,
    [
      [0.2104542553, 0.793617785, -0.0040720468],
      [1.9779984951, -2.428592205, 0.4505937099],
      [0.0259040371, 0.7827717662, -0.808675766],
    ],
  );

const fromOklab = (seen: Triple) =>
  multiply(
    multiply(seen, [
      [1, 0.3963377774, 0.2158037573],
      [1, -0.1055613458, -0.0638541728],
      [1, -0.0894841775, -1.291485548],
    ]).map((value) => value ** 3) as Triple,
    [
      [4.0767416621, -3.3077115913, 0.2309699292],
      [-1.2684380046, 2.6097574011, -0.3413193965],
      [-0.0041960863, -0.7034186147, 1.707614701],
    ],
  );

const rotateHue = (hex: string, angle: number) => {
  const [light, a, b] = toOklab(
    [0, 2, 4].map((at) => parseInt(hex.slice(at, at + 2), 16) / 255) as Triple,
  );
  // Some colours can't be shown on a screen: they are made paler until they can.
  for (let strength = 1; ; strength -= 0.05) {
    const [sin, cos] = [Math.sin(angle) * strength, Math.cos(angle) * strength];
    const colour = fromOklab([light, a * cos - b * sin, a * sin + b * cos]);
    if (strength < 0.05 || colour.every((value) => value > -0.001 && value < 1.001))
      return colour
        .map((value) => Math.round(255 * fromLinear(Math.min(1, Math.max(0, value)))))
        .map((value) => value.toString(16).padStart(2, "0"))
        .join("");
  }
};

/** Keeps each variant's hue far from all earlier ones. */
const goldenAngle = Math.PI * (3 - Math.sqrt(5));

/** Rotates all hues by the same angle, so that contrasts and lightness stay. */
export const recolour = (svg: string, variant: number) =>
  svg.replace(/#([\da-f]{6})\b/g, (_, hex: string) => `#${rotateHue(hex, variant * goldenAngle)}`);
