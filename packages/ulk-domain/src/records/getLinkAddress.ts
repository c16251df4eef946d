const linkSchemes = ["http:", "https:", "tel:", "mailto:"];

/** Stands for the app's own, which differs between phones and browsers. */
const appOrigin = "https://app.invalid";

/** An editor's "www.kino.example/terms", which a browser would look for in the app. */
const beginsWithHost = /^\s*[\w-]+(\.[\w-]+)+([/?#]|\s*$)/;

/**
 * The address that a link opens: one with a scheme leads out of the app, one without to a page of the app. Undefined
 * if it may not be opened, such as "javascript:", which would run code in the app.
 */
export const getLinkAddress = (address: string) => {
  try {
    const whole = beginsWithHost.test(address) ? `https://${address.trim()}` : address;
    const { protocol, origin, href } = new URL(whole, appOrigin);
    if (!linkSchemes.includes(protocol)) return undefined;
    return origin === appOrigin ? href.slice(appOrigin.length) : href;
  } catch {
    return undefined;
  }
};
