/*
 * Draws icons in a grid, each with its name beside it. The built-in ones come without a sprite of
 * their own, so the page around them has to hold it, while the chain's chairs bring theirs.
 */
import { Icon } from "../icon/Icon.tsx";
import { defaultIcons } from "./defaultIcons.ts";
import { IconSpriteSheet } from "./IconSpriteSheet.tsx";

/**
 * Without `as const` the value of `overflowWrap` would widen to `string`, which the type of
 * `style` doesn't accept.
 */
const columns = {
  display: "grid",
  gridTemplateColumns: "repeat(auto-fill, minmax(90px, 1fr))",
  gap: 16,
  font: "var(--type-note)",
  overflowWrap: "anywhere",
} as const;

const drawIcons = (names: string[]) => (
  <ul style={columns}>
    {names.map((name) => (
      <li key={name}>
        <Icon name={name} />
        {name}
      </li>
    ))}
  </ul>
);

/** Typical for chains: all icons use the same gradient id, and some contain a script. */
const chairs = Object.entries({ green: "#3fa283", red: "#e0694f" }).map(([name, color]) => ({
  name: `${name}-chair`,
  content: `<svg viewBox="0 0 24 24" stroke="none"><linearGradient id="velvet" x2="0" y2="1"><stop stop-color="${color}"/><stop offset="1"/></linearGradient><path fill="url(#velvet)" d="M5 2h14v10h3v9H2v-9h3z"/><script>document.title = "An icon ran its script"</script></svg>`,
}));

/**
 * Both chairs define a gradient "velvet". One green and one red chair show that the ids were kept
 * apart.
 */
export const iconSpriteSheetExamples = {
  "The built-in icons": drawIcons(defaultIcons.map(({ name }) => name)),
  "Icons of a chain": (
    <>
      <IconSpriteSheet icons={chairs} />
      {drawIcons(chairs.map(({ name }) => name))}
    </>
  ),
};
