/*
 * Checks the chain's content in a browser: which entries are drawn and at what size, that styles
 * inside the markup stay there, and what the sanitizer removes, keeps and adds. The first two
 * tests draw the whole container; the others call sanitizeMarkup directly and look at its result.
 */
import type { CustomContentEntry } from "nolvi-mobile-core/content";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { CustomContentContainer } from "./CustomContentContainer.tsx";
import { sanitizeMarkup } from "./sanitizeMarkup.ts";

test("draws all entries of an area but those of an unknown kind", async () => {
  // The cast lets the unknown kind "Game" past the type check.
  const contents = [
    { contentType: "RichTextEditor", htmlContent: "<b>Parking</b>" },
    { contentType: "Game", htmlContent: "Snake" },
    { contentType: "Image", url: "data:,", altText: "The foyer" },
    {
      contentType: "Embed",
      htmlContent: '<div style="height: 100%">Map</div>',
      width: "200px",
      height: "80px",
    },
  ] as CustomContentEntry[];
  const { container } = await render(
    <CustomContentContainer rows={[{ areas: [{ numberOfColumns: 2, contents }] }]} />,
  );
  await expect.element(page.getByText("Parking")).toBeVisible();
  await expect.element(page.getByRole("img", { name: "The foyer" })).toBeInTheDocument();
  // The text's own div is 100% high, so 80 comes out only if the entry's height reaches through
  // Markup's host. The 200 is the entry's maximum width.
  expect(page.getByText("Map").element().getBoundingClientRect()).toMatchObject({
    width: 200,
    height: 80,
  });
  expect(container.textContent).not.toContain("Snake");
});

test("a style in the chain's text changes that text and nothing else", async () => {
  // Tries to hide a heading outside, to recolour the text, and to pin both the text and its host
  // to the top of the window.
  const htmlContent = `<style>
    h2 { display: none }
    b, :host { position: fixed; top: 0; color: rgb(1, 2, 3) }
  </style><b>Parking</b>`;
  const contents = [{ contentType: "RichTextEditor", htmlContent }] as const;
  await render(
    <>
      <h2>Cinema details</h2>
      <CustomContentContainer rows={[{ areas: [{ numberOfColumns: 1, contents }] }]} />
    </>,
  );
  await expect.element(page.getByText("Parking")).toHaveStyle({ color: "rgb(1, 2, 3)" });
  await expect.element(page.getByText("Cinema details")).toBeVisible();
  const place = (text: string) => page.getByText(text).element().getBoundingClientRect();
  // Text pinned to the window's top would have a top of 0, less than the heading's lower edge.
  expect(place("Parking").top).toBeGreaterThanOrEqual(place("Cinema details").bottom);
});

// Pairs of markup and expected result. The last four must come out unchanged, so the map makes
// each its own expectation.
test.each([
  ['<b>Parking</b><img src="x" onerror="window.p=1">', '<b>Parking</b><img src="x">'],
  ["Open<script>window.p=1</script>", "Open"],
  ['<a href="javascript:window.p=1">Map</a>', "<a>Map</a>"],
  ['<iframe src="javascript:window.p=1"></iframe>', "<iframe></iframe>"],
  ['<iframe srcdoc="<img src=x onerror=parent.p=1>"></iframe>', "<iframe></iframe>"],
  ...[
    '<a href="https://maps.test/" target="_blank">Map</a>',
    '<iframe src="https://maps.test/" title="Map" allowfullscreen="" width="100%"></iframe>',
    '<p style="color: red">Closed <em>today</em></p>',
    "<style>.map { height: 200px }</style><div>Map</div>",
  ].map((kept) => [kept, kept]),
])("%s becomes %s", (markup, expected) => {
  // The sanitizer's hook gives each frame a sandbox attribute. It is cut out here, so that the
  // rows needn't repeat the rights; the next test looks at them.
  expect(sanitizeMarkup(markup!).replace(/ sandbox="[^"]*"/, "")).toBe(expected);
});

test("an embedded page can't replace the app, whatever its markup allows", () => {
  const markup = '<iframe src="https://maps.test/" sandbox="allow-top-navigation"></iframe>';
  // A template's content is inert, so the frame can be examined without loading its page.
  const { content } = Object.assign(document.createElement("template"), {
    innerHTML: sanitizeMarkup(markup),
  });
  const { sandbox } = content.querySelector("iframe")!;
  expect(sandbox).toContain("allow-scripts");
  expect(String(sandbox)).not.toContain("top-navigation");
});
