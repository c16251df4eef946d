import { observer } from "mobx-react-lite";
import { useBrowsingLanguageText } from "nolvi-mobile-core/settings";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { cssBlock } from "ulk-ui/frame";
import { SignInBanner } from "../../browsing/SignInBanner.tsx";
import { SiteSelector } from "../../browsing/sites/SiteSelector.tsx";
import { useSingleSite } from "../../browsing/sites/useSingleSite.ts";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";

const css = cssBlock("nm-films-page");
const reader = { contentName: "FilmsPage" };

/** What is on at the guest's cinemas. */
export const FilmsPage = observer(() => {
  const { heading } = useBrowsingLanguageText(reader).films.pages.films;
  const singleSite = useSingleSite();
  return (
    <Page className={css.block()} heading={heading} enableRefresh>
      <PageSection className={css.element("site-picker")}>
        {!isMemberSignedIn() && <SignInBanner />}
        <SiteSelector {...singleSite} />
      </PageSection>
    </Page>
  );
});
FilmsPage.displayName = "FilmsPage";
