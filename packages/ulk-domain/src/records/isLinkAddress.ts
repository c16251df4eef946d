const linkSchemes = ["http:", "https:", "tel:", "mailto:"];

/**
 * Whether an address from the chain's content may be opened: others, such as "javascript:", would
 * run code in the app. One without a scheme leads to a page of the app.
 */
export const isLinkAddress = (address: string) => {
  try {
    return linkSchemes.includes(new URL(address, "https://app.invalid").protocol);
  } catch {
    return false;
  }
};
