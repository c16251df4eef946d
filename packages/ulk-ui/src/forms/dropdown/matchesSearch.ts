// English on every page: to a German or a Swede "ü" and "å" are letters of their own, which "u" and
// "a" would not find.
const letters = new Intl.Collator("en", { usage: "search", sensitivity: "base" });

/** Whether a text has the term in it, whatever their case and accents. */
export const matchesSearch = (text: string, searchTerm: string) => {
  const [searched, term] = [text.normalize("NFC"), searchTerm.trim().normalize("NFC")];
  for (let start = 0; start + term.length <= searched.length; start++)
    if (letters.compare(searched.slice(start, start + term.length), term) === 0) return true;
  return false;
};
