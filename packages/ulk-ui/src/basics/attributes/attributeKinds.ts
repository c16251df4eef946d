/*
 * Divides the attributes of showtimes into three kinds and picks or sorts them by kind.
 * `getAttributeKind` holds the only rule for the kinds, and the other functions build on it, so a
 * change there reaches them all. The getters for one kind return new, sorted arrays, whereas
 * `getCommonAttributes` keeps the order of its input.
 */
import type { ShowtimeAttribute } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";

/** Promoted ones are sponsored, hero ones name the type of screening. Both are highlighted. */
const AttributeKind = { Hero: "Hero", Promoted: "Promoted", Standard: "Standard" } as const;
type AttributeKind = keyof typeof AttributeKind;

/**
 * Only this exact priority makes an attribute a hero one: with 2 it is standard.
 */
const heroPriority = 1;

/**
 * Promotion is checked first, so a promoted attribute with priority 1 is not a hero one.
 */
export const getAttributeKind = ({ isPromoted, displayPriority }: ShowtimeAttribute) => {
  if (isPromoted) return AttributeKind.Promoted;
  return displayPriority === heroPriority ? AttributeKind.Hero : AttributeKind.Standard;
};

export const isHeroAttribute = (attribute: ShowtimeAttribute) =>
  getAttributeKind(attribute) === AttributeKind.Hero;

/** By priority, then by the displayed name. */
const compareAttributes = (one: ShowtimeAttribute, other: ShowtimeAttribute, i18n: I18nFormatter) =>
  one.displayPriority - other.displayPriority ||
  i18n.compareTranslatable(one.shortName, other.shortName);

/**
 * `filter` makes a new array, so sorting in place leaves the caller's list as it was. A list that
 * is undefined gives an empty result.
 */
const getAttributesOfKind =
  (kind: AttributeKind) =>
  (attributes: readonly ShowtimeAttribute[] = [], i18n: I18nFormatter) =>
    attributes
      .filter((attribute) => getAttributeKind(attribute) === kind)
      .sort((one, other) => compareAttributes(one, other, i18n));

export const getHeroAttributes = getAttributesOfKind(AttributeKind.Hero);
export const getPromotedAttributes = getAttributesOfKind(AttributeKind.Promoted);

/**
 * Undefined if the list is missing or holds no promoted attribute.
 */
export const getFirstPromotedAttribute = (
  attributes: readonly ShowtimeAttribute[] | undefined,
  i18n: I18nFormatter,
) => getPromotedAttributes(attributes, i18n)[0];

export const getStandardAttributes = (
  attributes: readonly ShowtimeAttribute[],
  i18n: I18nFormatter,
  hiddenIds: readonly string[] = [],
) =>
  getAttributesOfKind(AttributeKind.Standard)(attributes, i18n).filter(
    ({ id }) => !hiddenIds.includes(id),
  );

/** Attributes of all showtimes, to be shown once above them. None for a single showtime. */
export const getCommonAttributes = (
  attributesOfShowtimes: readonly (readonly ShowtimeAttribute[])[],
): readonly ShowtimeAttribute[] => {
  // Filtering comes first, so a showtime with only promoted or hero attributes counts as an empty
  // list, and then nothing is common.
  const lists = attributesOfShowtimes.map((attributes) =>
    attributes.filter((attribute) => getAttributeKind(attribute) === AttributeKind.Standard),
  );
  if (lists.length < 2) return [];
  // A common attribute is in every list, so any list could be the start, and the shortest needs
  // the fewest checks. From [Dolby, Atmos] and [Atmos], only Atmos is looked up, and it is kept.
  const shortest = lists.reduce((least, list) => (list.length < least.length ? list : least));
  return shortest.filter(({ id }) => lists.every((list) => list.some((other) => other.id === id)));
};
