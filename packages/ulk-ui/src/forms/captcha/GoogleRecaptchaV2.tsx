/*
 * Loads the reCAPTCHA script, renders a widget and passes its token, or the lack of one, to the
 * shared response and to the form. The size splits the path: an "invisible" widget is executed
 * right after rendering and a form waits for its token, while a visible one is settled at once
 * without a token, as the guest has to act first. A layout effect starts the widget after the load
 * and empties the container on cleanup.
 */
import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from "react";
import { getLanguageTag } from "ulk-domain/language";
import { logger } from "ulk-domain/logger";
import { LoadingState } from "ulk-domain/stores";
import { useLoadingState } from "../../frame/hooks/useLoadingState.ts";
import type { CaptchaConfig } from "../../frame/settings/captchaConfig.ts";
import type { CaptchaWidgetProps } from "./CaptchaWidgetProps.ts";
import { loadScript } from "../../frame/loadScript.ts";
import "./captchaServices.ts";

type RecaptchaConfig = Extract<CaptchaConfig, { type: "GoogleRecaptchaV2" }>;

const publishedScript = "https://www.google.com/recaptcha/api.js";
const callbackName = "onLoadGoogleRecaptchaV2Callback";

/**
 * The language "nl" adds "&hl=nl" to the query; without a language the parameter is left out.
 */
const getScriptUrl = (address: string) => {
  const language = getLanguageTag();
  const query = language ? `&hl=${encodeURIComponent(language)}` : "";
  return `${address}?onload=${callbackName}&render=explicit${query}`;
};

export const GoogleRecaptchaV2 = (props: CaptchaWidgetProps<RecaptchaConfig>) => {
  const { config, response, className, onValueChanged } = props;
  const { siteKey, size, theme, scriptUrl = publishedScript } = config;
  const container = useRef<HTMLDivElement>(null);
  // An id is a number and can be 0, so the checks compare with undefined instead of testing for
  // truth.
  const widgetId = useRef<number>(undefined);

  const { loadingState, reload } = useLoadingState({
    // The argument is the bare address; the language is read only when the load starts.
    load: (address: string) => loadScript(getScriptUrl(address), callbackName),
    args: [scriptUrl],
    onError: (error) => {
      logger.error("Failed load Google reCAPTCHA V2. ", error);
      response.settle();
    },
  });

  // Called with a token by the service, and without one when a visible widget expires or any
  // widget is reset.
  const setResponse = (token?: string) => {
    // Without a token the guest has to act, so the form must not wait.
    response.settle(token);
    onValueChanged?.(token);
  };
  const execute = () => {
    if (widgetId.current !== undefined) window.grecaptcha?.execute(widgetId.current);
  };
  const render = () => {
    // A new element each time, because reCAPTCHA refuses to render twice into the same one.
    const place = container.current?.appendChild(document.createElement("div"));
    if (!place) {
      logger.error("Can't render Google reCAPTCHA V2 on a null element");
      return;
    }
    widgetId.current = window.grecaptcha?.render(place, {
      sitekey: siteKey,
      size,
      theme,
      callback: setResponse,
      "expired-callback": () => (size === "invisible" ? execute() : setResponse()),
    });
    if (size === "invisible") execute();
    else response.settle();
  };
  const start = useEffectEvent(() => {
    // A refresh has removed the widget that it came from.
    response.clear();
    render();
  });
  // Before the browser paints: the loading indicator has gone, and the form would jump.
  useLayoutEffect(() => {
    // Kept for the cleanup, as the ref may no longer hold this element by then.
    const place = container.current;
    if (loadingState !== LoadingState.Success) return undefined;
    start();
    return () => place?.replaceChildren();
  }, [loadingState]);

  useImperativeHandle(props.ref, () => ({
    reset: (force = false) => {
      // After a first load that failed there is no widget id, so the call ends at the next check,
      // and `start` renders once the reload succeeds.
      if (loadingState === LoadingState.Failure && force) {
        response.clear();
        void reload();
      }
      if (widgetId.current === undefined) return;
      window.grecaptcha?.reset(widgetId.current);
      setResponse();
      // A response can be used only once. An invisible widget requests the next one itself.
      if (size !== "invisible") return;
      // Takes back the settling in `setResponse`, so that a form waits for the token that
      // `execute` brings instead of getting none at once.
      response.clear();
      execute();
    },
    scrollIntoView: () => container.current?.scrollIntoView({ behavior: "smooth" }),
  }));

  if (loadingState === LoadingState.Loading) return props.loadingIndicator;
  return <div ref={container} className={className} aria-describedby={props.helpTextId} />;
};
GoogleRecaptchaV2.displayName = "GoogleRecaptchaV2";
export default GoogleRecaptchaV2;
