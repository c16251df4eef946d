const notShown = "style, script, .example__name, .examples__title";

/** Doubles every text of the components, also texts added later: a long language looks like that. */
export const keepTextsLong = () => {
  const longTexts = new WeakMap<Node, string>();
  const lengthen = () => {
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { currentNode: text } = texts;
      const words = text.nodeValue ?? "";
      const isWordy = /\p{Letter}/u.test(words) && !text.parentElement?.closest(notShown);
      if (!isWordy || longTexts.get(text) === words) continue;
      text.nodeValue = `${words} ${words}`;
      longTexts.set(text, text.nodeValue);
    }
  };
  new MutationObserver(lengthen).observe(document.body, {
    characterData: true,
    childList: true,
    subtree: true,
  });
};
