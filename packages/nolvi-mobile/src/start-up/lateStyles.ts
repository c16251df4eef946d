/**
 * The styles of all that isn't there at the start. In the built app each of these files leads here, so
 * that they come with the first late page, at once: an old phone works out the whole page's styles
 * again each time some are added.
 */
const styles = import.meta.glob<string>(
  [
    "../../../ulk-ui/src/{order,payments,completed-orders}/**/*.css",
    "../{ordering,developer-menu}/**/*.css",
  ],
  { query: "?inline", import: "default", eager: true },
);

const element = document.createElement("style");
element.textContent = Object.values(styles).join("\n");
// After the app's other styles, which late ones change.
document.body.append(element);
