/** How many numbers each command of a path takes at a time. */
const argumentCounts = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7, z: 0 } as const;
type CommandName = keyof typeof argumentCounts;

const number = String.raw`[-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?`;
const numbers = new RegExp(number, "gi");
/** Flags may stand without a blank: "a6 6 0 013 3". */
const arcs = new RegExp(String.raw`((?:${number}[\s,]*){3})([01])[\s,]*([01])`, "gi");

const round = (value: number) => Math.round(value * 1000) / 1000;

/** Where a path starts, and the rest of it relative to there, so that it can be drawn at any place. */
export const toRelativePath = (path: string) => {
  let [x, y] = [0, 0];
  let start = { x: 0, y: 0 };
  let first: typeof start | undefined;
  const commands: string[] = [];

  for (const [, command = "", text = ""] of path.matchAll(/([a-df-z])([^a-df-z]*)/gi)) {
    const name = command.toLowerCase() as CommandName;
    const isAbsolute = command !== name;
    const values = (name === "a" ? text.replace(arcs, "$1 $2 $3 ") : text).match(numbers) ?? [];
    const count = argumentCounts[name];
    if (name === "z") {
      commands.push("z");
      [x, y] = [start.x, start.y];
    }
    for (let index = 0; count && index < values.length; index += count) {
      const own = values.slice(index, index + count).map(Number);
      const relative = own.map((value, place) => {
        // The radii, angle and flags of an arc are no coordinates.
        if (!isAbsolute || (name === "a" && place < 5)) return value;
        return value - (name === "v" || (name !== "h" && (place + count) % 2 === 1) ? y : x);
      });
      if (name !== "v") x += relative.at(name === "h" ? -1 : -2) ?? 0;
      if (name !== "h") y += relative.at(-1) ?? 0;
      if (name === "m" && index === 0) start = { x, y };
      if (first)
        commands.push(`${name === "m" && index > 0 ? "l" : name}${relative.map(round).join(" ")}`);
      else first = start;
    }
  }
  return { ...(first ?? start), path: commands.join("") };
};
