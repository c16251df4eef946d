import { useCinemaLogo, useSharedLanguageText } from "nolvi-mobile-core/settings";
import { Heading } from "ulk-ui/basics";
import { cssBlock, useI18n } from "ulk-ui/frame";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { useAppConfigContext } from "../../start-up/AppConfigContext.ts";

const css = cssBlock("nm-app-settings-page");
const reader = { contentName: "AppSettingsPage" };

export const AppSettingsPage = () => {
  const { omnichannel, pages } = useSharedLanguageText(reader);
  const { version } = useAppConfigContext().appInfo;
  const i18n = useI18n();
  return (
    <Page className={css.block()} logoUrl={useCinemaLogo()} hideStartButton>
      <PageSection>
        <ul className={css.element("setting-list")}>
          <li className={css.element("row")}>
            <div className={css.element("info-wrapper")}>
              <Heading level="h2" className={css.element("app-name")}>
                {omnichannel.context.cinemaChainName}
              </Heading>
              <p className={css.element("version")}>
                {i18n.template(pages.appSettings.appVersionFormat, { version })}
              </p>
            </div>
          </li>
        </ul>
      </PageSection>
    </Page>
  );
};
AppSettingsPage.displayName = "AppSettingsPage";
