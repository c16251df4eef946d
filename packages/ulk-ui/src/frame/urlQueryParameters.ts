/** The address of the page without its fragment, after a change of its parameters. */
const getAddressWith = (change: (parameters: URLSearchParams) => void) => {
  const { origin, pathname, search } = window.location;
  const parameters = new URLSearchParams(search);
  change(parameters);
  const query = parameters.toString();
  return `${origin}${pathname}${query && `?${query}`}`;
};

const replaceAddress = (address: string) =>
  window.history.replaceState({}, document.title, address);

export const getUrlQueryParameter = (name: string) =>
  new URLSearchParams(window.location.search).get(name) ?? undefined;

/** An empty one doesn't count. */
export const hasUrlQueryParameter = (name: string) => Boolean(getUrlQueryParameter(name));

export const getUrlWithoutQueryParameter = (name: string) =>
  getAddressWith((parameters) => parameters.delete(name));

/** Changes the address without a new entry in the history, as the others here. */
export const removeUrlQueryParameter = (name: string) => {
  if (hasUrlQueryParameter(name)) replaceAddress(getUrlWithoutQueryParameter(name));
};

export const setUrlQueryParameter = (name: string, value: string) =>
  replaceAddress(getAddressWith((parameters) => parameters.set(name, value)));
