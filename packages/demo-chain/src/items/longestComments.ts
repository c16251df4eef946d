/** How many characters a guest can write, about an item and about the delivery. */
export const longestComments = { item: 25, delivery: 35 };
