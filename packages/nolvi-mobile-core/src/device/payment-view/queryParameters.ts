/**
 * Both functions parse the address with `new URL`, so a relative one throws a TypeError.
 */
export const urlHasQueryParameter = (address: string, name: string) =>
  new URL(address).searchParams.has(name);

/** An earlier value goes. */
export const withQueryParameter = (address: string, name: string, value: string) => {
  const url = new URL(address);
  url.searchParams.set(name, value);
  return url.href;
};
