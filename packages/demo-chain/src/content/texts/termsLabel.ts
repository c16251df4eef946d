/** What guests and new members agree to, with a link to it. */
export const termsLabel = (termsAddress: string) => [
  { text: "Yes, I agree to the " },
  { text: "Terms and Conditions", href: termsAddress, openInNewTab: true },
  { text: " of ${cinemaChainName}" },
];
