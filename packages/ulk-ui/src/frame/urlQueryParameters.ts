/** The page's URL with changed parameters and without its fragment. */
const getUrlWith = (change: (parameters: URLSearchParams) => void) => {
  const { origin, pathname, search } = window.location;
  const parameters = new URLSearchParams(search);
  change(parameters);
  const query = parameters.toString();
  return `${origin}${pathname}${query && `?${query}`}`;
};

/** The state is the router's, which keeps its place in the history there. */
const replaceAddress = (address: string) =>
  window.history.replaceState(window.history.state, "", address);

export const getUrlQueryParameter = (name: string) =>
  new URLSearchParams(window.location.search).get(name) ?? undefined;

/** An empty one doesn't count. */
export const hasUrlQueryParameter = (name: string) => Boolean(getUrlQueryParameter(name));

export const getUrlWithoutQueryParameter = (name: string) =>
  getUrlWith((parameters) => parameters.delete(name));

/** Adds no history entry, nor does `setUrlQueryParameter`. */
export const removeUrlQueryParameter = (name: string) => {
  if (hasUrlQueryParameter(name)) replaceAddress(getUrlWithoutQueryParameter(name));
};

export const setUrlQueryParameter = (name: string, value: string) =>
  replaceAddress(getUrlWith((parameters) => parameters.set(name, value)));
