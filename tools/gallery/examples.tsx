/*
 * Draws the examples of the chosen part, or of all parts, in the theme, mode and text length that
 * the page's address asks for. Theme and texts are set up first, then the example files load, and
 * one render shows them all.
 */
import { createRoot } from "react-dom/client";
import { cdnClient } from "ulk-domain/media";
import { IconSpriteSheet } from "ulk-ui/basics/icon-sprite";
import { WexelUlkContextComponent } from "ulk-ui/root";
import { getChoice } from "./choices.ts";
import { exampleFiles } from "./exampleFiles.ts";
import { ExampleList } from "./ExampleList.tsx";
import { keepTextsLong } from "./keepTextsLong.ts";
import { applyTheme } from "./themes.ts";

cdnClient.update({ wexel: { url: window.location.origin } });
applyTheme(getChoice("theme"), getChoice("mode"));
// Before the render below: the observer acts only on changes, and the first texts are one.
if (getChoice("texts") === "long") keepTextsLong();

/**
 * With ?part=Button only files with that title are loaded.
 */
const part = getChoice("part");
const parts = await Promise.all(
  exampleFiles
    .filter(({ title }) => part === "all" || part === title)
    .map(async ({ title, load }) => ({ title, examples: await load() })),
);

createRoot(document.getElementById("root")!).render(
  <WexelUlkContextComponent excludeDomainConfig>
    <IconSpriteSheet />
    {parts.map(({ title, examples }) => (
      <section key={title} className="examples">
        <h2 className="examples__title">{title}</h2>
        <ExampleList examples={examples} />
      </section>
    ))}
  </WexelUlkContextComponent>,
);
