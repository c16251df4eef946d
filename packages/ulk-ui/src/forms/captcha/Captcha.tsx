import { lazy, Suspense, useEffect, useImperativeHandle, useMemo, useRef, useState } from "react";
import type { Ref } from "react";
import { logger } from "ulk-domain/logger";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { CaptchaConfig } from "../../frame/settings/captchaConfig.ts";
import { useConfig } from "../../frame/useUlkContext.ts";
import { CaptchaType } from "../../frame/vocabulary.ts";
import { CaptchaSkeleton } from "./CaptchaSkeleton.tsx";
import type { CaptchaAction, CaptchaHandle, CaptchaWidgetHandle } from "./CaptchaWidgetProps.ts";
import { createCaptchaResponse } from "./createCaptchaResponse.ts";
import { isCaptchaInitiallyVisible, resolveCaptchaConfig } from "./resolveCaptchaConfig.ts";

const CloudflareTurnstile = lazy(() => import("./CloudflareTurnstile.tsx"));
const GoogleRecaptchaV2 = lazy(() => import("./GoogleRecaptchaV2.tsx"));

interface CaptchaProps {
  action: CaptchaAction;
  /** For another look than that of the chain's other captchas. */
  config?: Partial<CaptchaConfig>;
  className?: string;
  /** Of the text that says what is missing. */
  helpTextId?: string;
  /** Called with each new answer, and with nothing when it is withdrawn or too old. */
  onValueChanged?: (response?: string) => void;
  /** Stays null for a chain without a captcha: then there is nothing to wait for. */
  ref?: Ref<CaptchaHandle>;
}

const css = cssBlock("wx-captcha");
/** In milliseconds: an answer that is on its way comes within this time. */
const patience = 1000;

const ConfiguredCaptcha = (props: CaptchaProps & { chainConfig: CaptchaConfig }) => {
  const { chainConfig, config: override, className, action, ref, ...others } = props;
  const { enableSkeletonLoadingIndicators } = useConfig();
  const config = useMemo(
    () => resolveCaptchaConfig(chainConfig, override),
    [chainConfig, override],
  );
  const [response] = useState(createCaptchaResponse);
  const [isVisible, setIsVisible] = useState(() => isCaptchaInitiallyVisible(config));
  useEffect(() => {
    logger.debug(`Rendering a CAPTCHA instance for action: '${action}'.`);
  }, [action]);

  const loadingIndicator = enableSkeletonLoadingIndicators && isVisible && (
    <CaptchaSkeleton config={config} />
  );
  // Stands from the start: a form that is sent before the widget has loaded must wait for it.
  const widget = useRef<CaptchaWidgetHandle>(null);
  useImperativeHandle(ref, () => ({
    getCaptchaResponse: () => response.wait(patience),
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
  const draw = () => {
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
  return <Suspense fallback={loadingIndicator}>{draw()}</Suspense>;
};

/** Tells people from programs, as the chain's settings say. */
export const Captcha = (props: CaptchaProps) => {
  const { captcha } = useConfig().security;
  return captcha ? <ConfiguredCaptcha {...props} chainConfig={captcha} /> : null;
};
Captcha.displayName = "Captcha";
