const getAncestors = (element: Element): Element[] => [
  element,
  ...(element.parentElement ? getAncestors(element.parentElement) : []),
];

/** Whether its texts may be shortened, are scrolled to, or are only heard. */
const mayCut = (element: Element) => {
  const { overflowX, textOverflow, webkitLineClamp } = getComputedStyle(element);
  return (
    element.matches("svg, [class*=carousel]") ||
    element.clientWidth === 1 ||
    textOverflow === "ellipsis" ||
    webkitLineClamp !== "none" ||
    (/auto|scroll/.test(overflowX) && element.scrollWidth > element.clientWidth)
  );
};

const cutsOff = (element: Element) =>
  element === document.documentElement || /hidden|clip/.test(getComputedStyle(element).overflowX);

/** Calls back for each text of the examples that can be seen. */
const eachText = (callback: (text: Text, element: Element) => void) => {
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const text = texts.currentNode as Text;
    const element = text.parentElement!;
    const isSeen = element.checkVisibility({ visibilityProperty: true });
    if (isSeen && text.data.trim() && !element.matches("figcaption")) callback(text, element);
  }
};

/** Gives each text a word of 13 letters, as German and Finnish have them. */
export const lengthenWords = () =>
  eachText((text) => {
    text.data = text.data.replace(/\p{Letter}{5,}/u, (word) =>
      `${word}verordnungen`.slice(0, Math.max(13, word.length)),
    );
  });

/** Texts that reach over the edge of the page, or of an element that cuts them off. */
export const findCutTexts = () => {
  const found: { text: string; element: Element }[] = [];
  eachText((text, element) => {
    const range = document.createRange();
    range.selectNodeContents(text);
    const { left, right } = range.getBoundingClientRect();
    const ancestors = getAncestors(element);
    const isCut = ancestors.filter(cutsOff).some((ancestor) => {
      const edges = ancestor.getBoundingClientRect();
      // Letters reach a little over their own width.
      return left < edges.left - 1 || right > edges.right + 1;
    });
    if (isCut && !ancestors.some(mayCut)) found.push({ text: text.data, element });
  });
  return found;
};
