// Tells guests whose web view is too old for the app. It runs as it is written, also where the app
// can't: old syntax only, and nothing that is built.
(function () {
  var skipKey = "WexelNolviMobile:BrowserCheckErrorSkip";

  /**
   * @typedef {{ name?: string, version?: string }} Named
   * @typedef {{
   *   getOS: () => Named,
   *   getBrowser: () => Named,
   *   getDevice: () => { model?: string },
   *   getResult: () => object
   * }} Agent
   * @typedef {{
   *   UAParser: new () => Agent,
   *   Capacitor?: { nativePromise?: (plugin: string, method: string) => unknown }
   * }} Page
   */

  var page = /** @type {Page} */ (/** @type {unknown} */ (window));

  /** @param {string} id */
  function getElement(id) {
    return /** @type {HTMLElement} */ (document.getElementById(id));
  }

  /**
   * Not a number where there is none: no comparison holds then.
   * @param {string} [version]
   */
  function getMajorVersion(version) {
    return version ? Number(version.split(".")[0]) : NaN;
  }

  /** Chrome and Android's web view say it plainly, so that a start needs no library for it. */
  function isNewChrome() {
    var match = /Chrome\/(\d+)[\d.]* (Mobile )?Safari\/[\d.]+$/.exec(navigator.userAgent);
    return match !== null && Number(match[1]) >= 79;
  }

  /** @param {Agent} agent */
  function isSupported(agent) {
    var os = agent.getOS();
    if (!os.name) {
      console.warn("Missing OS information from user agent string parse result.");
      return false;
    }
    if (os.name === "iOS") return getMajorVersion(os.version) >= 14;
    var browser = agent.getBrowser();
    var browserName = browser.name || "";
    var browserVersion = getMajorVersion(browser.version);
    // Chrome without a window, as in tests, has a longer name.
    if (os.name === "Android" || /^(Chrome|Edge)/.test(browserName)) {
      if (browserVersion >= 79) return true;
    } else if (browserName === "Safari" && browserVersion >= 14) return true;
    // It may present itself as a desktop. Asked last, as phones take long to find out.
    if (agent.getDevice().model === "iPad") return true;
    if (isNaN(browserVersion)) console.warn("Missing Android browser information.");
    return false;
  }

  function isSkipped() {
    try {
      return localStorage.getItem(skipKey) !== null;
    } catch (error) {
      console.warn(error);
      return false;
    }
  }

  function skip() {
    getElement("browser-check-error").style.display = "none";
    try {
      localStorage.setItem(skipKey, "1");
    } catch (error) {
      // Where nothing may be stored, the box comes again with the next start.
      console.warn(error);
    }
  }

  /** @param {(agent: Agent) => void} onRead */
  function readAgent(onRead) {
    var script = document.createElement("script");
    script.src = "/user-agent-parser.js";
    script.onload = function () {
      onRead(new page.UAParser());
    };
    document.head.appendChild(script);
  }

  /** On a phone it lies above the page until the app is there, which may never happen. */
  function hideSplashScreen() {
    if (page.Capacitor && page.Capacitor.nativePromise)
      page.Capacitor.nativePromise("SplashScreen", "hide");
  }

  /** @param {Agent} agent */
  function check(agent) {
    if (isSupported(agent)) return;
    hideSplashScreen();
    if (isSkipped()) return;
    getElement("browser-check-error").style.display = "block";
    getElement("browser-check-error-continue-button").onclick = skip;
    getElement("browser-check-error-continue-button").focus();
  }

  if (!isNewChrome()) readAgent(check);
  // For developers, who can wait until the app is there.
  setTimeout(function () {
    readAgent(function (agent) {
      console.log(agent.getResult());
    });
  }, 10000);
})();
