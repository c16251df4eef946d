/** An obvious placeholder, so that a missing logo is noticed. */
export const placeholderLogo = `data:image/svg+xml;utf8,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 912 97"><text y="80" font-family="sans-serif" font-size="88" fill="#0091ff">CINEMA</text></svg>',
)}`;
