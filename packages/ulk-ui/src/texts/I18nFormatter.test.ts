/*
 * Checks the texts that one shared formatter makes of numbers, money, names, templates,
 * translations and labels. It has the default formats, Australian English and prices without tax.
 * Many template tests register a text that stands in when the original can't be filled. No test
 * removes these again, so each needs a template that the others don't use.
 */
import { TaxMode } from "ulk-domain/configuration";
import { describe, expect, test, vi } from "vitest";
import { defaultFormatterConfig } from "./formatterConfig.ts";
import { I18nFormatter } from "./I18nFormatter.ts";
import { setStandIn } from "./standIns.ts";
import { joinParts } from "./textParts.ts";

const { currency, number, date, personName } = defaultFormatterConfig;
/**
 * The list separator is set here because the case that lists names depends on it.
 */
const locale = { currency, number, date, personName: { ...personName, listSeparator: ", " } };
/**
 * "Orla" is what `${cinemaChainName}` becomes in the templates below, without being among their
 * parameters.
 */
const i18n = new I18nFormatter("en-AU", "Orla", locale, TaxMode.Exclusive);

const jo = { givenName: "Jo", middleName: "Kit", familyName: "Moss" };

// The values are computed while the table is built, so an error in one would stop the whole file
// and not just its case. 1.005 and 2.675 are stored as slightly less than that, and plain rounding
// to two decimals would give 1.00 and 2.67.
test.each([
  ["groups thousands", i18n.number(1234567.5), "1,234,567.50"],
  ["rounds 1.005 up", i18n.number(1.005), "1.01"],
  ["rounds 2.675 up", i18n.number("2.675"), "2.68"],
  ["keeps the minus of a number rounded to 0", i18n.number(-0.001), "-0.00"],
  ["has no separator without decimals", i18n.number(999.5, { decimalPrecision: 0 }), "1,000"],
  ["formats a missing number as an empty text", i18n.number(null), ""],
  ["formats money", i18n.currency(1234.5), "$1,234.50"],
  ["formats a negative amount", i18n.currency(-1234.5), "-$1,234.50"],
  ["puts the minus before the amount", i18n.currency(-5, { format: "%s%v" }), "$-5.00"],
  [
    "derives the negative format from the positive one",
    i18n.currency(-5, { format: { pos: "%v %s" } }),
    "-5.00\u00a0$",
  ],
  [
    "keeps the default format when the options have none",
    i18n.currency(5, { format: {} }),
    "$5.00",
  ],
  ["formats zero", i18n.currency(0), "$0.00"],
  ["shows cents that are paid", i18n.currency(-32.89, { decimalPrecision: 0 }), "-$32.89"],
  ["shows whole amounts as the chain does", i18n.currency(33, { decimalPrecision: 0 }), "$33"],
  ["doesn't interpret the symbol", i18n.currency(1, { symbol: "$&" }), "$&1.00"],
  [
    "leaves tax out when the chain's prices exclude it",
    i18n.monetaryValue({ valueIncludingTax: 11, valueExcludingTax: 10, tax: 1 }),
    "$10.00",
  ],
  ["shortens middle names", i18n.personName(jo), "Jo K. Moss"],
  ["uses the parts of a name that exist", i18n.personName({ middleName: "Kit" }), "Kit"],
  ["returns undefined for an empty name", i18n.personName({}), undefined],
  ["lists names", i18n.personNameList([{ givenName: "Jo" }, jo]), "Jo, Jo K. Moss"],
  ["parses money", i18n.parse("$1,234.56"), 1234.56],
  ["parses parentheses as a minus", i18n.parse("(12,50)", { decimalSeparator: "," }), -12.5],
  ["parses a text without digits as 0", i18n.parse("free"), 0],
])("%s", (_, actual, expected) => expect(actual).toBe(expected));

test("a value that isn't a number throws an error with the formatter's name", () => {
  // Called inside a function, so that the error reaches `toThrow`.
  expect(() => i18n.number("ten")).toThrow(
    "formatNumber - received a non numerically assigned value: ten",
  );
});

describe("templates", () => {
  // `trap` holds a placeholder and the patterns that `String.replace` treats specially, and has to
  // come out unchanged. `none`, `zero` and `off` tell a missing value, which becomes empty, from 0
  // and false, which are written out.
  const parameters = {
    name: "Jo",
    trap: "${name} $& $1",
    none: null,
    zero: 0,
    off: false,
    order: { lines: ["Popcorn"] },
    price: 7.5,
    at: "2024-05-01T09:30:00Z",
    who: jo,
  };

  // A path that breaks off, as `order.site.name` does, gives an empty text. Braces that don't form
  // a placeholder are left as they are. The type can be in upper or lower case.
  test.each([
    ["Hello ${ name }!", "Hello Jo!"],
    ["Hello ${none}!", "Hello !"],
    ["${zero} ${off}", "0 false"],
    ["${trap}", "${name} $& $1"],
    ["${order.lines.0} ${order.site.name}", "Popcorn "],
    ["${price|C} ${price|n}", "$7.50 7.50"],
    ["${who|pn}", "Jo K. Moss"],
    ["${at|d|ddd MMM D, h:mm a}", "Wed May 1, 7:30\u00A0pm"],
    ["${at|D|DateShort }", "01/05/2024"],
    ["${none|c}${none|n}${none|d}${none|pn}", ""],
    ["${} ${a{b}} ${name", "${} ${a{b}} ${name"],
    ["${cinemaChainName}", "Orla"],
  ])("%s becomes %s", (template, expected) => {
    // Sydney is ten hours ahead of UTC on this day, so 09:30 becomes 7:30 pm. Without the zone,
    // the result could depend on the machine.
    const options = { date: { ianaTimeZoneName: "Australia/Sydney" } };
    expect(i18n.template(template, parameters, options)).toBe(expected);
  });

  // In all but the last case a placeholder can't be filled as written, so the price of 7.5 appears
  // through the text that stands in. In the last, the value is a text already and is inserted as
  // it is, so the original is kept. The space in "| c" is what makes that type unknown.
  test.each([
    ["an unknown type", "Now ${price| c}", "$7.50"],
    ["a value of another type", "Now ${order|c}", "$7.50"],
    ["a record without a type", "Now ${order}", "$7.50"],
    ["a parameter that there isn't", "Now ${cost|c}", "$7.50"],
    ["no date", "Now ${off|d}", "$7.50"],
    ["a value that is formatted already", "Now ${name|c} ${name|d} ${name|pn}", "Now Jo Jo Jo"],
  ])("with %s have a text that stands in", (_, template, expected) => {
    vi.spyOn(console, "warn").mockReturnValue();
    setStandIn(template, "${price|c}");
    expect(i18n.template(template, parameters)).toBe(expected);
  });

  test("in place of a date format have one that stands in", () => {
    // A whole placeholder where only a date format belongs. The text that stands in is found by it
    // and is a plain date format.
    const format = "${startsAt|d|h:mm}";
    setStandIn(format, "YYYY");
    expect(i18n.date(parameters.at, { format })).toBe("2024");
  });

  test("in parts have one for each part", () => {
    vi.spyOn(console, "warn").mockReturnValue();
    // The joined text is one string, so it can serve as the key, yet `displayTextLabel` can take
    // it apart again.
    const text = joinParts(["Now ", { text: "${cost|c}", href: "/prices" }]);
    setStandIn(text, joinParts(["From ", { text: "${price|c}", href: "/" }]));
    // Only the part that can't be filled is replaced: "Now " stays, and the link gets the other
    // text but keeps its own address "/prices".
    expect(i18n.displayTextLabel(text, parameters)).toEqual([
      "Now ",
      { text: "$7.50", href: "/prices" },
    ]);
    // `template` doesn't go by parts, so here the whole text is replaced, including "From ". Only
    // the beginning is compared, since the joined text holds more than the words.
    expect(i18n.template(text, parameters)).toMatch(/^From \$7.50/);
  });

  test("in other parts than what stands in have the whole of that", () => {
    vi.spyOn(console, "warn").mockReturnValue();
    // Three parts against one: they can't be paired, so the single text takes the place of all
    // three, and the link is gone. The "*" beside them in the label is not affected.
    const text = joinParts(["Now ", { text: "from", href: "/prices" }, " ${cost|c}"]);
    setStandIn(text, "From ${price|c}");
    expect(i18n.displayTextLabel([text, "*"], parameters)).toEqual(["From $7.50", "*"]);
    // With a cost, the original can be filled, and the text that stands in isn't used although it
    // is still registered.
    expect(i18n.displayTextLabel(text, { ...parameters, cost: 8 })).toEqual([
      "Now ",
      { text: "from", href: "/prices" },
      " $8.00",
    ]);
  });

  test("without a stand-in lack only what is wrong, and say so once", () => {
    // `console.warn` may still be the spy of an earlier test, whose calls would be counted without
    // `mockClear`.
    const warned = vi.spyOn(console, "warn").mockClear().mockReturnValue();
    const template = "Row ${row}, ${name}";
    expect(i18n.template(template, parameters)).toBe("Row , Jo");
    setStandIn(template, "${row} ${cinemaChainName}");
    // What stands in needs `row` as well, so it is no better, and the original with its gap is
    // kept.
    expect(i18n.template(template, parameters)).toBe("Row , Jo");
    // Now the original lacks `name`, while the other text can be filled completely.
    expect(i18n.template(template, { row: "C" })).toBe("C Orla");
    // Three calls had something missing in the same template, but only the first is reported.
    expect(warned).toHaveBeenCalledOnce();
    expect(String(warned.mock.lastCall)).toContain(template);
  });
});

test("translations are used only for exactly the current language tag", () => {
  const film = {
    text: "Film",
    translations: [
      { languageTag: "en", text: "Movie" },
      { languageTag: "en-AU", text: "Flick" },
    ],
  };
  expect(i18n.translatable(film)).toBe("Flick");
  // Only "en" is left, which doesn't serve "en-AU", so the original text is used.
  expect(i18n.translatable({ ...film, translations: film.translations.slice(0, 1) })).toBe("Film");
  expect(i18n.translatable("Film")).toBe("Film");
  const emptied = film.translations.map((translation) => ({ ...translation, text: "" }));
  expect(i18n.translatable({ ...film, translations: emptied })).toBe("Film");
  // With the original empty too, a translation for another language is better than no name.
  expect(i18n.translatable({ text: "", translations: film.translations.slice(0, 1) })).toBe(
    "Movie",
  );
  // The film is compared by its translation, "Flick", which sorts before "Gate".
  expect(i18n.compareTranslatable(film, "Gate")).toBeLessThan(0);
});

test("labels keep the other fields of their parts", () => {
  const label = ["Hi ${name}, ", { text: "see ${name}", href: "/me" }];
  expect(i18n.displayTextLabel(label, { name: "Jo" })).toEqual([
    "Hi Jo, ",
    { text: "see Jo", href: "/me" },
  ]);
  // An empty label is undefined, not an empty list, so a caller can leave out its element.
  expect(i18n.displayTextLabel("")).toBeUndefined();
});
