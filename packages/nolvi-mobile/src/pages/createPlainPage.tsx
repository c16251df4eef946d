import { Page } from "../frame/Page.tsx";

/** A placeholder for a page that isn't built yet. */
export const createPlainPage = (heading: string) => {
  const PlainPage = () => <Page heading={heading} />;
  PlainPage.displayName = `PlainPage(${heading})`;
  return PlainPage;
};
