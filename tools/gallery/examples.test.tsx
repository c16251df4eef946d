import axe from "axe-core";
import { startDemoChain } from "demo-chain/server";
import { MotionGlobalConfig } from "motion/react";
import { cdnClient } from "ulk-domain/media";
import { getNotifications } from "ulk-domain/notifications";
import { IconSpriteSheet } from "ulk-ui/basics/icon-sprite";
import { expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../packages/ulk-ui/src/root/testing/draw.tsx";
import { exampleFiles } from "./exampleFiles.ts";
import type { Examples } from "./exampleFiles.ts";
import { ExampleList } from "./ExampleList.tsx";
import { findCutTexts, lengthenWords } from "./findCutTexts.ts";
import { applyTheme } from "./themes.ts";

const nameExampleOf = (element: Element | null) =>
  element?.closest("figure")?.querySelector("figcaption")?.textContent ?? "outside of the examples";

/** The accessibility problems on the page, each with its example. */
const findBarriers = async () => {
  // These rules are for whole pages: a main landmark, and headings that start at level one.
  const rules = { region: { enabled: false } };
  const { violations } = await axe.run(document.body, { rules, resultTypes: ["violations"] });
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ target, failureSummary }) => {
      const example = nameExampleOf(document.querySelector(String(target[0])));
      return `${example}: ${id} at ${target.join(" ")}. ${failureSummary}`;
    }),
  );
};

/** Texts that can't be read on a small phone with twice the text and long words, each with its example. */
const findUnreadable = async () => {
  const root = document.documentElement;
  onTestFinished(async () => {
    root.style.fontSize = "";
    await page.viewport(390, 844);
  });
  root.style.fontSize = "32px";
  await page.viewport(320, 568);
  lengthenWords();
  return findCutTexts().map(
    ({ text, element }) =>
      `${nameExampleOf(element)}: "${text}" is cut off in ${element.className}`,
  );
};

const drawExamples = async (examples: Examples) => {
  const failures = Object.keys(examples).length > 0 ? [] : ["The file has no examples."];
  await draw(
    <>
      <IconSpriteSheet />
      <section className="examples">
        <ExampleList
          examples={examples}
          onFailure={(name, error) => failures.push(`${name}: ${String(error)}`)}
        />
      </section>
    </>,
  );
  await vi.dynamicImportSettled();
  return failures;
};

const { url } = await startDemoChain();
cdnClient.update({ wexel: { url } });

const modes = ["Light", "Dark"] as const;

// Elements that are still fading in fail the contrast check.
MotionGlobalConfig.skipAnimations = true;

// A loop, because test.each cuts the names off before the file's name.
for (const { path, load } of exampleFiles)
  for (const mode of modes)
    test(`${path} can be used by everybody, ${mode}`, async () => {
      applyTheme("orla", mode);
      const failures = await drawExamples(await load());
      expect([...failures, ...(await findBarriers())]).toEqual([]);
      expect(getNotifications()).toEqual([]);
      if (mode === "Light") expect(await findUnreadable()).toEqual([]);
    });
