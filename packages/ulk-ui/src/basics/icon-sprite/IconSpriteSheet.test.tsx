/*
 * Renders sprites in a real browser and compares the symbols that end up in the document. Custom
 * icons take the whole path: they are built into symbols, sanitised and written into the page. As
 * the sprite fills in later, after imports and a transition, the tests poll for the result. The
 * last test takes the other path, with the built-in icons.
 */
import { expect, test, vi } from "vitest";
import { render } from "vitest-browser-react";
import { Icon } from "../icon/Icon.tsx";
import { IconSpriteSheet } from "./IconSpriteSheet.tsx";

const getSymbols = () => Array.from(document.querySelectorAll("symbol"), (one) => one.outerHTML);

const picture = "data:image/png;base64,iVBORw0KGgo=";

// Each case gives an icon's content and the exact markup expected for it. In the styles case the
// rules are put in front of the element's own style, last rule first, so "fill: none" ends up
// before "fill: url(…)" and the later rule wins. In the animation case "b.end-1s" becomes
// "wx-icon_star_b.end+-1s": the plus keeps the minus from being read as part of the id. "0.5s"
// stays, as no letter follows its dot.
test.each([
  {
    name: "the size becomes the view box, title and description are removed",
    content: `<svg xmlns="http://www.w3.org/2000/svg" version="1.1" width="24" height="20px" fill="none"><title>Star</title><desc>A star</desc><path d="M0 0h9"/></svg>`,
    symbol: `<symbol id="wx-icon_star" fill="none" viewBox="0 0 24 20"><path d="M0 0h9"></path></symbol>`,
  },
  {
    name: "inner ids get a prefix, wherever they occur",
    content: `<svg viewBox="0 0 9 9"><g id="a"/><use xlink:href="#a"/><g fill="url(#a)" style="mask:url('#a')"/></svg>`,
    symbol: `<symbol id="wx-icon_star" viewBox="0 0 9 9"><g id="wx-icon_star_a"></g><use xlink:href="#wx-icon_star_a"></use><g fill="url(#wx-icon_star_a)" style="mask:url('#wx-icon_star_a')"></g></symbol>`,
  },
  {
    name: "styles apply only to the icon",
    content: `<svg viewBox="0 0 9 9"><style>@namespace s url(http://www.w3.org/2000/svg);s|g{fill:red}@media print{g{fill:red}}svg,.a{fill:none}#b,.b{fill:url(#b)}</style><g class="a b" id="b" style="opacity:1"/></svg>`,
    symbol: `<symbol id="wx-icon_star" viewBox="0 0 9 9" style="fill: none;"><g class="a b" id="wx-icon_star_b" style="fill: none;fill: url(&quot;#wx-icon_star_b&quot;);opacity:1"></g></symbol>`,
  },
  {
    name: "embedded pictures are kept, scripts and external files are removed",
    content: `<svg viewBox="0 0 9 9" onload="alert(1)"><image href="${picture}"/><image href="https://kino.example/a.png"/><script>alert(1)</script><foreignObject><b>Hi</b></foreignObject><path onclick="alert(1)" d="M0 0"/></svg>`,
    symbol: `<symbol id="wx-icon_star" viewBox="0 0 9 9"><image href="${picture}"></image><image></image><path d="M0 0"></path></symbol>`,
  },
  {
    name: "animations begin after one another",
    content: `<svg viewBox="0 0 9 9"><path><animate id="a" attributeName="opacity" from="0" to="1" begin="0.5s; b.end-1s" dur="2s" calcMode="discrete"/><animate id="b" attributeName="d" values="M0 0;M1 1" begin="a.end" end="a.begin + 1s"/></path></svg>`,
    symbol: `<symbol id="wx-icon_star" viewBox="0 0 9 9"><path><animate id="wx-icon_star_a" attributeName="opacity" from="0" to="1" begin="0.5s;wx-icon_star_b.end+-1s" dur="2s" calcMode="discrete"></animate><animate id="wx-icon_star_b" attributeName="d" values="M0 0;M1 1" begin="wx-icon_star_a.end+0s" end="wx-icon_star_a.begin+1s"></animate></path></symbol>`,
  },
])("an icon in the sprite: $name", async ({ content, symbol }) => {
  await render(<IconSpriteSheet icons={[{ name: "star", content }]} />);
  // Compares the whole list, so a symbol too many fails as well.
  await expect.poll(getSymbols).toEqual([symbol]);
});

test("an animation moves an icon, but never its links", async () => {
  const change = `values="javascript:alert(1)" dur="9s"`;
  // The links try different spellings of the attribute name: plain, with a namespace prefix, in
  // capitals with another prefix, with character references, and on `animateTransform`. The
  // rectangle has a harmless animation that must survive.
  const content = `<svg viewBox="0 0 9 9" xmlns:l="http://www.w3.org/1999/xlink">
    <rect width="1" height="1"><animate attributeName="width" values="7" dur="9s"/></rect>
    <a href="#a"><animate attributeName="href" ${change}/><set attributeName="href" to="javascript:alert(1)"/></a>
    <a xlink:href="#a"><animate attributeName="xlink:href" ${change}/></a>
    <a xlink:href="#a"><ANIMATE ATTRIBUTENAME="l:href" ${change}/></a>
    <a href="#a"><animate attributeName="&#104;re&#x66;" ${change}/></a>
    <a href="#a"><animateTransform attributeName="href" ${change}/></a></svg>`;
  await render(<IconSpriteSheet icons={[{ name: "star", content }]} />);
  const find = <T extends Element>(name: string) => [
    ...document.querySelectorAll<T>(`symbol ${name}`),
  ];
  // Waiting for the width to go from 1 to 7 proves that animations are running. Read earlier, the
  // links could look unchanged just because nothing had started yet.
  await expect.poll(() => find<SVGRectElement>("rect")[0]?.width.animVal.value).toBe(7);
  const links = find<SVGAElement>("a").map(({ href }) => href.animVal);
  expect(links).toEqual(Array(5).fill("#wx-icon_star_a"));
});

test("an invalid icon is logged, and the later of two with the same name is used", async () => {
  const warn = vi.spyOn(console, "warn").mockReturnValue();
  // Index 0 becomes "text", which has no `svg` element and is left out. Indexes 1 and 2 both
  // become "star", so only the one with the class "new" remains.
  const icons = ["<p>Star</p>", "<svg id='old'/>", "<svg class='new'/>"].map((content, index) => ({
    name: index ? "star" : "text",
    content,
  }));
  await render(<IconSpriteSheet icons={icons} />);
  await expect.poll(getSymbols).toEqual(['<symbol id="wx-icon_star" class="new"></symbol>']);
  // Needs no polling: the warning comes while the symbols are built, before they appear. Joining
  // all arguments keeps the check independent of how the logger splits its message.
  expect(warn.mock.calls.flat().join()).toContain(
    "Invalid content for icon 'text' - IconSpriteSheetIcon not rendered.",
  );
});

test("the built-in icons are the default", async () => {
  await render(
    <>
      <IconSpriteSheet />
      <Icon name="check" />
    </>,
  );
  await vi.dynamicImportSettled();
  const shape = document.querySelector<SVGGraphicsElement>(".wx-icon--check use")!;
  // The `use` element is there from the start, but its box stays empty until the sprite has the
  // symbol it points to.
  await expect.poll(() => shape.getBBox().width).toBeGreaterThan(10);
});
