// Runs in the page while the app's code is still on its way. It is written as it is sent: old syntax only.
(function () {
  /**
   * @typedef {{
   *   cmsApiTenantUrl: string,
   *   authTokenApiDomain: string,
   *   platformZavTokenIdentifierEnabled?: boolean
   * }} Domain
   * @typedef {{
   *   earlyRequests: Record<string, { sentAt: number, response: Promise<Response> } | undefined>,
   *   Capacitor?: { getPlatform: () => string }
   * }} EarlyPage
   */
  var page = /** @type {EarlyPage} */ (/** @type {unknown} */ (window));
  page.earlyRequests = {};

  /**
   * The app uses the response when it sends the same request.
   * @param {string} url
   * @param {RequestInit} [options]
   */
  function request(url, options) {
    var response = fetch(url, options);
    // The app sends a failed one again.
    response.catch(function () {});
    page.earlyRequests[url] = { sentAt: Date.now(), response: response };
  }

  function needsContent() {
    try {
      // Missing at the first start.
      return Date.now() > Number(localStorage.getItem("WexelNolviMobile:content-fresh-until"));
    } catch (error) {
      console.warn(error);
      return true;
    }
  }

  /** From the chain's servers, which the build writes beside this script. */
  function requestContent() {
    var script = /** @type {HTMLScriptElement} */ (document.currentScript);
    var domain = /** @type {Domain} */ (JSON.parse(String(script.getAttribute("data-domain"))));
    var content = domain.cmsApiTenantUrl + "/api/v1/sales-channels/mobile";
    var headers = { Accept: "application/json" };
    request(content + "/configuration", { headers: headers });
    request(content + "/language-text", { headers: headers });
    var platform = page.Capacitor ? page.Capacitor.getPlatform() : "web";
    var hasOwnTokens = domain.platformZavTokenIdentifierEnabled && platform !== "web";
    var host = domain.authTokenApiDomain;
    request(
      (host === location.host ? location.origin : "https://" + host) +
        "/zav-token/api/v1/auth-token/sales-channels/mobile" +
        (hasOwnTokens ? "-" + platform : "") +
        "/current",
      { cache: "no-store" },
    );
  }

  /** The app removes the message once it has its code and styles: by now, if no network has lost them. */
  function showLostCode() {
    var message = document.getElementById("lost-code");
    if (message) message.style.display = "block";
  }

  window.addEventListener("load", showLostCode);
  request("/app-info.json");
  request("/tenant-mobile-config.json");
  if (needsContent()) requestContent();
})();
