/** @typedef {{ type: string, name?: string, object?: Part, property?: Part, expression?: Part }} Part */

/** The fields of server records that hold a text with its translations. */
const translatable =
  /^(name|\w+Name|title|description|\w+Description|synopsis|\w+Synopsis|classification|censorRatingNote)$/;

/**
 * "name" of both `name` and `film.name`.
 * @param {Part | undefined} node
 * @returns {string | undefined}
 */
const findName = (node) =>
  node?.type === "ChainExpression"
    ? findName(node.expression)
    : (node?.name ?? node?.property?.name);

/** `film.title` can be shown in the guest's language, `film.title.text` only in the chain's. */
export const translated = {
  /** @param {{ report: (problem: object) => void }} context */
  create: (context) => ({
    /** @param {Part} node */
    MemberExpression(node) {
      if (node.property?.name !== "text" || !translatable.test(findName(node.object) ?? "")) return;
      const message = "This is the chain's own language. Draw the text with 'i18n.translatable'.";
      context.report({ node, message });
    },
  }),
};
