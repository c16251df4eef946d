/**
 * Called with the first late page, by a module that the build writes. All at once: an old phone works out
 * the whole page's styles again each time some are added.
 */
export const addLateStyles = (styles: readonly string[]) => {
  const element = document.createElement("style");
  element.textContent = styles.join("\n");
  // After the app's other styles, which late ones change.
  document.body.append(element);
};
