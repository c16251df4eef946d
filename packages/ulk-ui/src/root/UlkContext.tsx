/*
 * Wraps an app in the contexts that its components read: settings, texts, the formatter and the
 * replaceable subcomponents. On each render it first passes the domain settings on, then reads the
 * tax mode and language from the domain layer and builds the formatter from them. The formatter
 * and the context value are both memoised, so components below are redrawn only for real changes.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useMemo } from "react";
import type { ReactNode } from "react";
import { configurationSettings } from "ulk-domain/configuration";
import type { Configuration } from "ulk-domain/configuration";
import { getLanguageTag } from "ulk-domain/language";
import type { DeepPartial } from "ulk-domain/records";
import { ComponentErrorBoundary } from "../basics/public-component/ComponentErrorBoundary.tsx";
import { UlkSubcomponentsContext } from "../frame/slot.tsx";
import { loadAnimationLibrary } from "../frame/useAnimationLibrary.ts";
import { UlkRootContext } from "../frame/useUlkContext.ts";
import type { UlkContextValue } from "../frame/useUlkContext.ts";
import { I18nFormatter } from "../texts/I18nFormatter.ts";
import type { UlkSubcomponents } from "./UlkSubcomponents.ts";
import { useVersionEntry } from "./ulkVersion.ts";
import { useDomainConfig } from "./useDomainConfig.ts";
import "../frame/tokens.css";
import "../frame/base.css";
import "../frame/loading.css";

/**
 * The formatter is left out, as it is created here and not passed in.
 */
interface UlkContextProps extends Omit<UlkContextValue, "i18n"> {
  /** Settings of the cinema layer, which starts with them. */
  domain?: DeepPartial<Configuration>;
  /** For pages without the cinema layer, such as the error page when it can't start. */
  excludeDomainConfig?: true;
  subcomponents: UlkSubcomponents;
  children?: ReactNode;
}

/** Provides all components with settings, texts and the formatter for the current language. */
export const UlkContext = observer((props: UlkContextProps) => {
  const { domain, accessibilityText, assets, config, displayText, placeholderAssets } = props;
  useDomainConfig(domain);
  useVersionEntry();
  // `void` drops the promise, since an effect may return only a cleanup function.
  useEffect(() => void loadAnimationLibrary(), []);

  // The formatter depends on the name alone, so a new `displayText` object with the same name
  // doesn't replace it.
  const { cinemaChainName } = displayText;
  const { taxMode } = configurationSettings.data.order;
  const languageTag = getLanguageTag();
  const i18n = useMemo(
    () => new I18nFormatter(languageTag, cinemaChainName, config.locale, taxMode),
    [languageTag, cinemaChainName, config.locale, taxMode],
  );
  // A new object would rerender the whole app.
  const value = useMemo(
    () => ({ accessibilityText, assets, config, displayText, placeholderAssets, i18n }),
    [accessibilityText, assets, config, displayText, placeholderAssets, i18n],
  );

  // The boundary catches errors of the children, but not those thrown by this component itself.
  return (
    <UlkRootContext value={value}>
      <UlkSubcomponentsContext value={props.subcomponents}>
        <ComponentErrorBoundary>{props.children}</ComponentErrorBoundary>
      </UlkSubcomponentsContext>
    </UlkRootContext>
  );
});
UlkContext.displayName = "UlkContext";
