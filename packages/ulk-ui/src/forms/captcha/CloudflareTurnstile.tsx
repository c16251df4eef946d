/*
 * Loads the Turnstile script, renders a widget into the container and turns the service's
 * callbacks into calls on the shared response. Settling releases a waiting form, with or without a
 * token; clearing makes the next one wait again. A layout effect renders the widget once the
 * script has loaded and removes it on cleanup, while the handle lets the form reset it, or retry
 * after a failure.
 */
import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from "react";
import { getLanguageTag } from "ulk-domain/language";
import { logger } from "ulk-domain/logger";
import { LoadingState } from "ulk-domain/stores";
import { useLoadingState } from "../../frame/hooks/useLoadingState.ts";
import type { CaptchaConfig } from "../../frame/settings/captchaConfig.ts";
import type { CaptchaWidgetProps } from "./CaptchaWidgetProps.ts";
import { loadScript } from "../../frame/loadScript.ts";
import { isCaptchaInitiallyVisible } from "./resolveCaptchaConfig.ts";
import "./captchaServices.ts";

type TurnstileConfig = Extract<CaptchaConfig, { type: "CloudflareTurnstile" }>;

const publishedScript = "https://challenges.cloudflare.com/turnstile/v0/api.js";
/**
 * The script's address and `loadScript` must both get this name, or the load would never be seen
 * to end.
 */
const callbackName = "onLoadCloudflareTurnstileCallback";

export const CloudflareTurnstile = (props: CaptchaWidgetProps<TurnstileConfig>) => {
  const { config, action, response, className, onValueChanged, onVisibleChanged } = props;
  const { siteKey, theme, scriptUrl = publishedScript } = config;
  const container = useRef<HTMLDivElement>(null);
  // Undefined while there is no live widget. The appearance is kept because a forced reset can
  // render another one than the config's.
  const widget = useRef<{ id: string; appearance?: string }>(undefined);

  const { loadingState, reload } = useLoadingState({
    load: loadScript,
    args: [`${scriptUrl}?onload=${callbackName}&render=explicit`, callbackName],
    // Settling without a token lets a waiting form go on at once instead of sitting out its
    // timeout.
    onError: (error) => {
      logger.error("Failed load Cloudflare Turnstile. ", error);
      response.settle();
    },
  });

  const clearResponse = () => {
    onValueChanged?.(undefined);
    response.clear();
  };
  // Each call gets its own new element inside the container. Without an id the render counts as
  // failed, and the response is settled so that no form waits for it.
  const render = (appearance = config.appearance) => {
    const place = container.current?.appendChild(document.createElement("div"));
    const id =
      place &&
      window.turnstile?.render(place, {
        sitekey: siteKey,
        theme,
        appearance,
        action,
        language: getLanguageTag(),
        callback: (token) => {
          onValueChanged?.(token);
          response.settle(token);
        },
        "unsupported-callback": () => response.settle(),
        "expired-callback": clearResponse,
        "before-interactive-callback": () => {
          // The guest may need longer than a form waits, so the response is settled without a
          // token. It is cleared again after the interaction, and a form then waits for the token.
          onVisibleChanged(true);
          response.settle();
        },
        "after-interactive-callback": () => {
          onVisibleChanged(isCaptchaInitiallyVisible(config));
          response.clear();
        },
      });
    widget.current = id ? { id, appearance } : undefined;
    if (id) return;
    logger.error("Failed to render Cloudflare Turnstile.");
    response.settle();
  };
  // The service is told first, while the id is still known and the element still in the page.
  const remove = () => {
    if (widget.current) window.turnstile?.remove(widget.current.id);
    widget.current = undefined;
    container.current?.replaceChildren();
  };

  // An effect event sees the latest props without being a dependency: a new theme alone doesn't
  // render the widget again.
  const start = useEffectEvent(() => {
    // A refresh has removed the widget that it came from.
    response.clear();
    render();
  });
  const end = useEffectEvent(remove);
  // Before the browser paints: the loading indicator has gone, and the form would jump.
  useLayoutEffect(() => {
    if (loadingState !== LoadingState.Success) return undefined;
    start();
    return () => end();
  }, [loadingState]);

  useImperativeHandle(props.ref, () => ({
    reset: (force = false) => {
      // `loadingState` is still the failure of this render, so the call ends at the next check.
      // The effect renders the widget when the reload has succeeded.
      if (loadingState === LoadingState.Failure && force) {
        response.clear();
        void reload();
      }
      if (!widget.current) {
        // It has failed to render before.
        if (loadingState !== LoadingState.Success || !force) return;
        response.clear();
        render();
        return;
      }
      const { id, appearance } = widget.current;
      // With "interaction-only", the first forced reset replaces the widget by one that is
      // "always" shown; a second one finds "always" and only resets it.
      if (!force || appearance === "always") {
        window.turnstile?.reset(id);
      } else {
        // A hidden widget must become visible for the guest.
        remove();
        render("always");
        onVisibleChanged(true);
      }
      clearResponse();
    },
    scrollIntoView: () => container.current?.scrollIntoView({ behavior: "smooth" }),
  }));

  // The container is missing while the script loads, but is mounted before the layout effect sees
  // the success and renders into it.
  if (loadingState === LoadingState.Loading) return props.loadingIndicator;
  return <div ref={container} className={className} aria-describedby={props.helpTextId} />;
};
CloudflareTurnstile.displayName = "CloudflareTurnstile";
export default CloudflareTurnstile;
