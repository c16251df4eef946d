import { Page } from "../frame/Page.tsx";

/** Holds the place of a page that isn't there yet. */
export const createPlainPage = (heading: string) => {
  const PlainPage = () => <Page heading={heading} />;
  PlainPage.displayName = `PlainPage(${heading})`;
  return PlainPage;
};
