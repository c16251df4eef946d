/*
 * Draws the chain's captcha and picks the widget by the config's type, loading that widget's
 * module on demand. The outer component reads the chain's config, the inner one merges the
 * overrides and keeps one response store for as long as it is mounted. The widget settles or
 * clears that store, and the form reads it through the handle. The widget also reports whether it
 * is visible, which decides the class name and the loading indicator.
 */
import { useEffect, useImperativeHandle, useMemo, useRef, useState } from "react";
import type { ReactNode, Ref } from "react";
import { logger } from "ulk-domain/logger";
import { cssBlock } from "../../frame/cssBlock.ts";
import { lazyComponent } from "../../frame/lazyComponent.tsx";
import type { CaptchaConfig } from "../../frame/settings/captchaConfig.ts";
import { useConfig } from "../../frame/useUlkContext.ts";
import { CaptchaType } from "../../frame/vocabulary.ts";
import { CaptchaSkeleton } from "./CaptchaSkeleton.tsx";
import type { CaptchaAction, CaptchaHandle, CaptchaWidgetHandle } from "./CaptchaWidgetProps.ts";
import { createCaptchaResponse } from "./createCaptchaResponse.ts";
import { isCaptchaInitiallyVisible, resolveCaptchaConfig } from "./resolveCaptchaConfig.ts";

/**
 * Draws the same indicator that both widgets return while their script loads, so that the place
 * can look alike in both phases.
 */
const WidgetPlace = ({ loadingIndicator }: { loadingIndicator?: ReactNode }) => loadingIndicator;

const CloudflareTurnstile = lazyComponent(
  async () => (await import("./CloudflareTurnstile.tsx")).CloudflareTurnstile,
  WidgetPlace,
);
const GoogleRecaptchaV2 = lazyComponent(
  async () => (await import("./GoogleRecaptchaV2.tsx")).GoogleRecaptchaV2,
  WidgetPlace,
);

interface CaptchaProps {
  action: CaptchaAction;
  /** Overrides the look of the chain's captchas. */
  config?: Partial<CaptchaConfig>;
  className?: string;
  /** The id of the error message. */
  helpTextId?: string;
  /** Called with each new response, and with undefined when it has been reset or has expired. */
  onValueChanged?: (response?: string) => void;
  /** Stays null for a chain without a captcha. */
  ref?: Ref<CaptchaHandle>;
}

const css = cssBlock("wx-captcha");
/** In milliseconds. */
const responseTimeout = 1000;

/**
 * Separate from `Captcha` so that its hooks run only with a chain config at hand, as hooks can't
 * follow a conditional return.
 */
const ConfiguredCaptcha = (props: CaptchaProps & { chainConfig: CaptchaConfig }) => {
  const { chainConfig, config: override, className, action, ref, ...others } = props;
  const { enableSkeletonLoadingIndicators } = useConfig();
  // An override written inline is a new object on each render, and is then merged again each time.
  const config = useMemo(
    () => resolveCaptchaConfig(chainConfig, override),
    [chainConfig, override],
  );
  // React calls the function once, so the store and a token in it survive later renders.
  const [response] = useState(createCaptchaResponse);
  // Only the first config counts here; afterwards the widget reports changes through
  // `onVisibleChanged`.
  const [isVisible, setIsVisible] = useState(() => isCaptchaInitiallyVisible(config));
  useEffect(() => {
    logger.debug(`Rendering a CAPTCHA instance for action: '${action}'.`);
  }, [action]);

  const loadingIndicator = enableSkeletonLoadingIndicators && isVisible && (
    <CaptchaSkeleton config={config} />
  );
  // Set before the widget has loaded, so that a form that is submitted early waits for it.
  const widget = useRef<CaptchaWidgetHandle>(null);
  // Reads `widget.current` at the time of the call, so `reset` does nothing before the widget has
  // loaded. Waiting works even then: a token that arrives after 300 ms is returned at once, and
  // after 1000 ms without an answer the result is undefined.
  useImperativeHandle(ref, () => ({
    getCaptchaResponse: () => response.wait(responseTimeout),
    reset: (force) => widget.current?.reset(force),
    scrollIntoView: () => widget.current?.scrollIntoView(),
  }));

  const shared = {
    ...others,
    ref: widget,
    response,
    action,
    loadingIndicator,
    onVisibleChanged: setIsVisible,
    className: css.block({ type: config.type, visible: isVisible }, className),
  };
  switch (config.type) {
    case CaptchaType.CloudflareTurnstile:
      return <CloudflareTurnstile {...shared} config={config} />;
    case CaptchaType.GoogleRecaptchaV2:
      return <GoogleRecaptchaV2 {...shared} config={config} />;
    default:
      throw new Error(
        `Cannot render unsupported Captcha type '${String((config as CaptchaConfig).type)}'.`,
      );
  }
};

/** The captcha that the chain has configured, if any. */
export const Captcha = (props: CaptchaProps) => {
  const { captcha } = useConfig().security;
  return captcha ? <ConfiguredCaptcha {...props} chainConfig={captcha} /> : null;
};
Captcha.displayName = "Captcha";
