/*
 * Shows the app's name and version and, where there is a choice, a picker for the language. The
 * texts, the version and the list of languages come from hooks; a chosen language goes from the
 * picker's event to the device's storage of preferences. Nothing on the page waits for that to
 * finish.
 */
import { setUserPreferredLanguageTag } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useCinemaLogo, useMobileConfig, useSharedLanguageText } from "nolvi-mobile-core/settings";
import { DisplayText, Heading } from "ulk-ui/basics";
import { DropdownMode, WexelLanguagePickerComponent } from "ulk-ui/forms";
import { cssBlock } from "ulk-ui/frame";
import { useAppConfigContext } from "../../context/AppConfigContext.ts";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import "./AppSettingsPage.css";

const css = cssBlock("nm-app-settings-page");

/**
 * Kept outside the component, like the events below, so that each drawing hands the picker the
 * same object and not a new one.
 */
const languagePickerConfig = {
  dropdownStyle: DropdownMode.Modal,
  showLanguageTag: true,
  showSelectedState: true,
};
const languagePickerEvents = {
  // The promise from this handler is caught here, so a failed save ends as a log entry and not as
  // an unhandled rejection. The guest gets no message from this code.
  onLanguageChanged: (languageTag: string) =>
    setUserPreferredLanguageTag(languageTag).catch((error: unknown) =>
      mobileCoreLogger.error("The chosen language isn't kept.", error),
    ),
};

export const AppSettingsPage = () => {
  const { components, omnichannel, pages } = useSharedLanguageText();
  const { version } = useAppConfigContext().appInfo;
  // The picker's row needs at least two language tags: with one tag the comparison is false and
  // the row is left out, with two it appears.
  const { languages } = useMobileConfig().configuration;
  const { languageListModalHeading, languageButtonLabel } = omnichannel.languagePicker;
  return (
    <Page
      className={css.block()}
      logoUrl={useCinemaLogo()}
      label={components.navigation.appSettingsLabel}
      hideStartButton
    >
      <PageSection>
        <ul className={css.element("setting-list")}>
          <li className={css.element("row")}>
            <div className={css.element("info-wrapper")}>
              <Heading level="h2" className={css.element("app-name")}>
                {omnichannel.context.cinemaChainName}
              </Heading>
              <p className={css.element("version")}>
                <DisplayText
                  label={pages.appSettings.appVersionFormat}
                  templateParameters={{ version }}
                />
              </p>
            </div>
          </li>
          {languages.allLanguageTags.length > 1 && (
            <li className={css.element("row")}>
              <div className={css.element("info-wrapper", {}, "language-picker-wrapper")}>
                <WexelLanguagePickerComponent
                  config={languagePickerConfig}
                  displayText={{ languageListModalHeading, languageButtonLabel }}
                  events={languagePickerEvents}
                />
              </div>
            </li>
          )}
        </ul>
      </PageSection>
    </Page>
  );
};
AppSettingsPage.displayName = "AppSettingsPage";
