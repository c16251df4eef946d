/** How many characters a guest can write: about one item, and to whoever brings the food. */
export const longestComments = { item: 25, delivery: 35 };
