/*
 * Shows a picture in its different states, in boxes of the same width. The sources are data URLs,
 * so no example needs the network: `poster` is a small drawing, and "data:image/png,none" holds no
 * valid picture, which makes it fail.
 */
import { Image } from "./Image.tsx";

const box = { width: 160 };
const poster =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 2 3'%3E%3Crect width='2' height='3' fill='%23357'/%3E%3C/svg%3E";

export const imageExamples = {
  "A picture": (
    <div style={box}>
      <Image src={poster} alt="Poster of Storm" placeholderType="filmPoster" />
    </div>
  ),
  "Failed to load": (
    <div style={box}>
      <Image src="data:image/png,none" alt="Poster of Storm" placeholderType="filmPoster" />
    </div>
  ),
  "With a fallback": (
    <div style={box}>
      <Image src="data:image/png,none" fallbackSrc={poster} alt="Poster of Storm" />
    </div>
  ),
  "Without a picture": (
    <div style={box}>
      <Image placeholderType="filmPoster" />
    </div>
  ),
  Disabled: (
    <div style={box}>
      <Image src={poster} alt="Poster of Storm" isDisabled />
    </div>
  ),
};
