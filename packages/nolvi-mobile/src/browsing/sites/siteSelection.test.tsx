/*
 * Tests the choice of cinemas in a browser, with the app's own modals and a simulated chain:
 * several cinemas for the films, one cinema for a page, and the state that useSingleSite reports
 * after the chain's answer. The selection and the loaded cinemas live in stores outside React, so
 * these are reset before each test and can be read directly afterwards.
 */
import "@ionic/react/css/core.css";
import {
  buildTenantFallbackConfig,
  defaultTenantMobileConfig,
  MobileConfigContext,
} from "nolvi-mobile-core/settings";
import type { ReactNode } from "react";
import { getSelectedSiteIds, getSite } from "ulk-domain/browsing";
import { resetDomainStores } from "ulk-domain/stores";
import { WexelUlkContextComponent } from "ulk-ui/root";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { exampleSites } from "../../../../ulk-ui/src/browsing/sites/exampleSites.ts";
import { startCinema } from "../../../../ulk-ui/src/root/testing/startCinema.ts";
import { mobileSubcomponents } from "../../controls/mobileSubcomponents.ts";
import { setUpToolkit } from "../../shell/setUpToolkit.ts";
import { SingleSiteSelectionDropdownWrapper } from "./SingleSiteSelectionDropdownWrapper.tsx";
import { SiteSelectorDropdown } from "./SiteSelectorDropdown.tsx";
import { useSingleSite } from "./useSingleSite.ts";

const chain = await startCinema();
setUpToolkit();
const config = buildTenantFallbackConfig(defaultTenantMobileConfig);

const draw = (children: ReactNode) =>
  render(
    <WexelUlkContextComponent excludeDomainConfig subcomponents={mobileSubcomponents}>
      <MobileConfigContext value={config}>{children}</MobileConfigContext>
    </WexelUlkContextComponent>,
  );
/**
 * A string has to match the whole name, so "Schauburg" doesn't find "Hafenspeicher, Schauburg". A
 * pattern isn't bound by exact, and finds the entries in the modal by how they begin.
 */
const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true });

beforeEach(resetDomainStores);

test("the selector names the cinemas that are selected in its modal", async () => {
  await draw(<SiteSelectorDropdown hideHeader />);
  await button("Add a location").click();
  await button(/^Schauburg/).click();
  await button(/^Hafenspeicher/).click();
  await button("Done").click();
  // The caption is sorted by name, although Schauburg was tapped first. While the modal is closed
  // the attribute is left out rather than set to "false".
  await expect.element(button("Hafenspeicher, Schauburg")).not.toHaveAttribute("aria-expanded");
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
});

test("a page learns of another cinema, but not of the same one again", async () => {
  const onSiteSelected = vi.fn();
  // A function, because getSite is asked anew for each drawing. At first no cinema is loaded, so
  // selectedSite is undefined and the message shows; the modal then loads them, and the second
  // drawing has Schauburg selected.
  const place = () => (
    <SingleSiteSelectionDropdownWrapper
      hideHeader
      hideNoSiteSelectedMessage={false}
      selectedSite={getSite("schauburg")}
      onSiteSelected={onSiteSelected}
    />
  );
  await draw(place());
  // This is the message, not the dropdown: its click reaches the dropdown's button through the
  // ref.
  await button("No cinema selected. Please choose a cinema.").click();
  await button(/^Schauburg/).click();
  expect(onSiteSelected.mock.calls).toMatchObject([[{ id: "schauburg" }]]);
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();

  await draw(place());
  await button("Schauburg").click();
  // The entry's name goes on after "Schauburg", which tells it from the dropdown's button.
  await button(/^Schauburg Holtenauer/).click();
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
  // The one call is that of the first drawing; the second tap closed the modal without another.
  expect(onSiteSelected).toHaveBeenCalledOnce();
});

/**
 * Prints the hook's result as text, so that a test can wait for a state to appear on the page.
 */
const SingleSite = () => JSON.stringify(useSingleSite());

// A row without sites stands for a request that fails with status 500. A single cinema is selected
// without a tap; of two, none is.
test.each([
  { answer: "one cinema", sites: exampleSites.slice(0, 1), isSingleSite: true, selected: 1 },
  { answer: "two cinemas", sites: exampleSites.slice(0, 2), isSingleSite: false, selected: 0 },
  { answer: "a failure", isSingleSite: false, selected: 0 },
])("after $answer the page goes on, with $selected selected", async (expected) => {
  const { sites, isSingleSite, selected } = expected;
  vi.spyOn(console, "error").mockReturnValue();
  const answer = sites ? { status: 200, body: { sites } } : { status: 500 };
  await chain.interfere("GET sites", answer);
  await draw(<SingleSite />);
  // Has to list the same keys in the same order as the hook's result, since the two are compared
  // as text.
  const state = JSON.stringify({ isLoading: false, isSingleSite });
  await expect.element(page.getByText(state)).toBeInTheDocument();
  // Read once, without retrying, so it has to come after the wait for the loaded state.
  expect(getSelectedSiteIds()).toHaveLength(selected);
});
