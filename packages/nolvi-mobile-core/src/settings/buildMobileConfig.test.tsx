/*
 * Builds the app's settings from a demo chain's real content and checks what comes out. The
 * content is fetched once, and each test merges its own changes into it before calling
 * `buildMobileConfig`. Some tests follow a correct setting to where the component library reads
 * it; others put in mistakes and expect something usable in their place. The language tag and the
 * stored override are shared state that `buildMobileConfig` reads while it runs, so tests set them
 * before building and they are reset afterwards.
 */
import { startDemoChain } from "demo-chain/server";
import { setLanguageTag } from "ulk-domain/language";
import { deepMerge } from "ulk-domain/records";
import { hideText, joinParts } from "ulk-ui/texts";
import { afterEach, beforeAll, expect, it, vi } from "vitest";
import type { CmsData } from "../content/CmsData.ts";
import { cmsApiClient } from "../content/createCmsClient.ts";
import { fetchCmsData } from "../content/loadCmsData.ts";
import { defaultLanguageText } from "../defaults/defaultLanguageText.ts";
import { ThemeButtonType } from "../defaults/vocabulary.ts";
import { defaultTenantMobileConfig } from "./build-files/defaultTenantMobileConfig.ts";
import { storeMobileConfigOverride } from "./build-files/mobileConfigOverride.ts";
import { buildMobileConfig } from "./buildMobileConfig.ts";
import { buildTenantFallbackConfig } from "./buildTenantFallbackConfig.ts";

const tenant = defaultTenantMobileConfig;
/**
 * The server has to be running before `beforeAll`, which needs its address.
 */
const chain = await startDemoChain();
let data: CmsData;

// The client must know the address before the content is fetched. One fetch serves all tests, so
// none of them should write to `data`.
beforeAll(async () => {
  cmsApiClient.update({ apiUrl: `${chain.url}/cms`, salesChannel: "Mobile" });
  data = await fetchCmsData();
});
// A stored override would otherwise change the addresses in the tests that come after.
afterEach(() => localStorage.clear());

/**
 * The names of the areas are checked by the compiler, but their contents are not, so that a test
 * can write values of the wrong type.
 */
type Change = Partial<Record<keyof CmsData["configuration"]["configuration"], unknown>>;

/**
 * Only the values that are named change; the rest of the demo content stays. The settings sit two
 * levels down, as the document called `configuration` has a part with the same name.
 */
const change = (areas: Change) =>
  deepMerge<object>(data, { configuration: { configuration: areas } }) as CmsData;

const buildWith = (areas?: Change) => buildMobileConfig(areas ? change(areas) : data, tenant);

it("tells the component library what the chain wants", () => {
  const { ulkContext, theme } = buildWith();
  expect(ulkContext.domain?.api?.url).toContain(chain.url);
  expect(ulkContext.domain?.loyalty?.authentication?.getToken).toBeTypeOf("function");
  // One of them is the chain's own.
  expect(ulkContext.config?.seating?.legend?.items).toHaveLength(7);
  // The order doesn't matter and extra buttons are accepted, but each type in the vocabulary must
  // have one.
  expect(theme.buttons.map(({ type }) => type)).toEqual(
    expect.arrayContaining(Object.values(ThemeButtonType)),
  );
});

// Silence is the point here: a warning about the demo content would mean that something correct
// was dropped.
it("uses all of a chain's content that has no slips", () => {
  const warned = vi.spyOn(console, "warn").mockReturnValue();
  const { configuration } = buildWith();
  expect(warned.mock.calls).toEqual([]);
  const { memberDetails } = configuration.configuration.loyalty ?? {};
  expect(memberDetails?.enabledCredentialForms).toEqual(["Email", "Password", "Username"]);
  warned.mockRestore();
});

// In each row `areas` is merged into the chain's settings, `read` picks one value from the
// finished result, and `gives` is what it should be.
it.each<{
  areas: Change;
  read: (config: ReturnType<typeof buildWith>) => unknown;
  gives: unknown;
}>([
  {
    areas: { browsing: { films: { filmFilter: { showAdvanceBookings: false } } } },
    // The category for advance bookings is the one that goes; the other two keep their order.
    read: ({ ulkContext }) => ulkContext.config?.filter?.filmCategories,
    gives: ["NowShowing", "ComingSoon"],
  },
  {
    areas: { foodAndBeverage: { tips: {}, mandatoryFee: { order: true } } },
    read: ({ configuration }) => configuration.configuration.foodAndBeverage.tips?.order,
    gives: true,
  },
  {
    areas: { tickets: { unpaidBookings: { unpaidBookingCutoffTime: null } } },
    // A cutoff of null arrives as the number 0, not as a missing entry.
    read: ({ ulkContext }) => ulkContext.domain?.order?.unpaidBookingCutoffTime,
    gives: 0,
  },
  {
    // Without an entry the library's own holds.
    areas: { transaction: { customerDetails: { autofillMemberDetails: null } } },
    // Looks for the key rather than its value, because a key that holds undefined would also read
    // as undefined.
    read: ({ ulkContext }) => "autofillMemberDetails" in (ulkContext.domain?.order ?? {}),
    gives: false,
  },
  {
    // An area with nothing to say leaves what others have said.
    areas: { loyalty: { passwordRules: null, memberPaymentCardWallet: null } },
    // The symbol has nothing to do with loyalty. It is read to see that two empty loyalty entries
    // don't disturb the settings beside them.
    read: ({ ulkContext }) => ulkContext.config?.locale?.currency?.symbol,
    gives: "€",
  },
  {
    // French prices have the symbol, and the currency is the same.
    areas: {
      languageVariantConfiguration: {
        en: { shared: { initial: { localisation: { currency: { symbol: null } } } } },
      },
    },
    read: ({ ulkContext }) => ulkContext.config?.locale?.currency?.symbol,
    gives: "€",
  },
])("turns $areas into $gives", ({ areas, read, gives }) => {
  expect(read(buildWith(areas))).toEqual(gives);
});

// Nulls in the chain's theme count as nothing said. They must not cover the values of the build or
// the built-in theme.
it("looks as by default where the chain's theme says nothing", () => {
  const { selectedThemeName } = data.configuration.themes!;
  const theme = {
    radiusStyle: null,
    seatMapRules: null,
    typography: { fontWeights: null, fontFamilyGroups: null },
    modes: [{ type: "Dark", isDefault: true, colorScheme: { border: { card: null } } }],
  };
  // The change has to go under the selected theme's name, or it would not be read at all. Themes
  // lie beside the chain's settings rather than in them, so `change` can't be used.
  const themes = { allAssetsAndThemes: { [selectedThemeName]: { theme } } };
  const changed = deepMerge<object>(data, { configuration: { themes } }) as CmsData;
  // The font weight of 400 comes from the build's theme. Lists must match in length, so the single
  // mode also shows that the chain's list replaces the build's light and dark modes instead of
  // joining them.
  expect(buildMobileConfig(changed, tenant).theme).toMatchObject({
    radiusStyle: "Rounded",
    seatMapRules: [],
    typography: { fontWeights: { button: 400 } },
    modes: [{ colorScheme: { border: { card: "#5a5d66" } } }],
  });
});

/**
 * Starts at the level of the configuration document, one above where `change` starts, because the
 * rows below also alter themes and languages.
 */
const form = (customerDetailsForm: object) => ({
  configuration: { transaction: { customerDetails: { customerDetailsForm } } },
});
/**
 * Writes to the theme named `default`, so the rows that use it depend on the demo chain having
 * that one selected.
 */
const theme = (changes: object) => ({
  themes: { allAssetsAndThemes: { default: { theme: changes } } },
});

// Each row has the end of the test's title and one mistake, which is merged into the configuration
// document. All rows share the same expectations, so each also shows that a mistake in one place
// leaves the others working.
it.each<[string, object]>([
  ["a theme that it lacks", { themes: { selectedThemeName: "Default" } }],
  ["no theme at all", { themes: { allAssetsAndThemes: null } }],
  ["languages without its first one", { languages: { allLanguageTags: ["de", "fr"] } }],
  [
    "a language without settings",
    { configuration: { languageVariantConfiguration: { en: null } } },
  ],
  ["names of no length", form({ fields: { GivenName: { required: true, maxLength: 0 } } })],
  ["orders without tickets", { configuration: { tickets: { maximumAllowedTicketsInAnOrder: 0 } } }],
  [
    "no servers in one language",
    {
      configuration: {
        languageVariantConfiguration: {
          en: { shared: { initial: { services: { nolviBaseUrl: null, wexelOstrel: null } } } },
        },
      },
    },
  ],
  ["barcodes of no kind", { configuration: { livingTicket: { barcodeType: "Qr" } } }],
  ["corners of no kind", theme({ radiusStyle: "Round" })],
  ["a list for its letters", theme({ typography: [] })],
  ["colours of which none come first", theme({ modes: [{ type: "Dark", isDefault: false }] })],
  [
    "prices without a decimal point",
    {
      configuration: {
        languageVariantConfiguration: {
          en: { shared: { initial: { localisation: { currency: { decimalSeparator: "" } } } } },
        },
      },
    },
  ],
])("sells tickets for a chain that by mistake has %s", (_, configuration) => {
  const changed = deepMerge<object>(data, { configuration }) as CmsData;
  const config = buildMobileConfig(changed, tenant);
  const { ulkContext, configuration: settled } = config;
  // Without a default mode there would be no colours to begin with. The row with a single dark
  // mode and `isDefault: false` puts this to the test.
  expect(config.theme.modes.some(({ isDefault }) => isDefault)).toBe(true);
  expect(config.theme.radiusStyle).toBe("Rounded");
  expect(ulkContext.config?.locale?.currency?.decimalSeparator).not.toBe("");
  // Holds even in the row where English has no servers, so the address has to come from elsewhere
  // in the content.
  expect(ulkContext.domain?.api?.url).toContain(chain.url);
  // A limit of 0 would let nobody order a seat. No limit at all is accepted here.
  expect(ulkContext.domain?.order?.maximumSeatsPerOrder).not.toBe(0);
  const { livingTicket, transaction } = settled.configuration;
  expect(livingTicket.barcodeType).toBe("QrCode");
  // Passes when `maxLength` is missing and when it is another number; only 0, which would leave no
  // room for a name, is refused.
  expect(transaction.customerDetails.customerDetailsForm.fields.GivenName).not.toHaveProperty(
    "maxLength",
    0,
  );
});

it("speaks a language that the chain has only some of the texts in", () => {
  // Comes before the build, which reads the device's language when it is called.
  setLanguageTag("fr");
  // Has a few texts of its own, one null inside an area and one area that is null altogether.
  // Neither null may stop the rest from being used.
  const fr = {
    shared: {
      shared: {
        components: { button: { retryLabel: "Réessayer" } },
        omnichannel: {
          context: { componentErrorTitle: "Un problème est survenu.", totalCostLabel: "Somme" },
        },
      },
    },
    foodAndBeverage: { foodAndBeverage: { omnichannel: { context: null } } },
    seatMap: null,
  };
  const partly = deepMerge<object>(data, { languageText: { languageText: { fr } } }) as CmsData;
  const { config, displayText } = buildMobileConfig(partly, tenant).ulkContext;
  // This text isn't among those set above, so it shows that the merge keeps the French that is
  // already there.
  expect(displayText?.member?.rewardExclusiveLabel).toBe("Rien que pour vous");
  expect(displayText?.order?.totalCostLabel).toBe("Somme");
  expect(displayText?.failedToLoad).toEqual({
    title: "Un problème est survenu.",
    message: "",
    retryButtonLabel: "Réessayer",
  });
  // The chain's rules for seats hold in every language.
  expect(config?.seating?.selectionRules).toBeDefined();
  setLanguageTag("");
});

// A translation in the build file may hold just some of the texts, here a single warning.
it("says in the guest's language what the build says", () => {
  const displayText = { common: { warning: "Attention" } };
  const build = { ...tenant, translations: [{ languageTag: "fr", displayText }] };
  // Builds both the full settings and those for when the chain's content is not there, since the
  // build's texts should read the same in either.
  const read = () =>
    [buildMobileConfig(data, build), buildTenantFallbackConfig(build)].map(
      (config) => config.displayText.common.warning,
    );
  // The tenant's file has no warning of its own, so the English word is a default that is filled
  // in during the build.
  expect(read()).toEqual(["Warning", "Warning"]);
  setLanguageTag("fr");
  expect(read()).toEqual(["Attention", "Attention"]);
  setLanguageTag("");
});

const context = "shared.shared.omnichannel.context";
const payment = "transaction.payment.pages.payment";
const inBold = [{ text: "Pay " }, { text: "now", style: "Bold" }];
const bold = "wx-display-text-part--bold";

// An empty text is sometimes a choice and sometimes a slip, and the rows show which. The total's
// label may be empty, but the number 7 is no text and gives way to the default. A button's label
// can't be blank, also when the blank is styled. An empty payment heading becomes hidden text.
it.each([
  [`${context}.totalCostLabel`, "Sum", "Sum"],
  [`${context}.totalCostLabel`, "", ""],
  [`${context}.totalCostLabel`, 7, "Total"],
  [`${context}.changeTipButtonLabel`, " ", "Change tip"],
  [`${context}.changeTipButtonLabel`, [{ text: " ", style: "Bold" }], "Change tip"],
  [`${context}.ticketDetailsFormat`, "", "${quantity}x ${description}"],
  // Only screen readers say it.
  [`${payment}.heading`, "", hideText("Payment")],
  [`${payment}.heading`, [{ text: "", style: "Bold" }], hideText("Payment")],
  [`${payment}.heading`, inBold, joinParts(["Pay ", { text: "now", className: bold }])],
  // A payment that has failed would go unsaid.
  [`${payment}.paymentFailedMessage`, "", "Payment failed. Please try again."],
  // Guests press it.
  [`${payment}.orderSummaryHeading`, "", "Order summary"],
])("with the chain's %s %j says %j", (path, text, said) => {
  // Builds the nested record from the inside out: for the path `a.b` and the text `x` it makes `{
  // b: "x" }` first and then `{ a: { b: "x" } }`.
  const en = path.split(".").reduceRight<unknown>((value, name) => ({ [name]: value }), text);
  const changed = deepMerge<object>(data, { languageText: { languageText: { en } } }) as CmsData;
  expect(buildMobileConfig(changed, tenant).texts).toHaveProperty(path, said);
});

// Searches all default texts at once as JSON. The pattern takes in everything between the quotes,
// so a failure shows the whole sentence and not just the word.
it("tells no guest to refresh a browser, also in texts from the component library", () =>
  expect(JSON.stringify(defaultLanguageText).match(/[^"]*browser[^"]*/g)).toBeNull());

// The override has to be stored before the build, which reads it. The chain's content is unchanged
// here, so the missing category and the other address can come only from the override.
it("follows a developer's choices", () => {
  storeMobileConfigOverride({
    ...tenant.domain,
    hideAdvancedBooking: true,
    allowCmsDataExampleFallbacks: false,
    cmsApiTenantUrl: "https://other.example/cms",
  });
  const { tenantDomain, ulkContext } = buildWith();
  expect(tenantDomain.cmsApiTenantUrl).toBe("https://other.example/cms");
  expect(ulkContext.config?.filter?.filmCategories).toEqual(["NowShowing", "ComingSoon"]);
});

/**
 * Puts settings where the English variant keeps those shared by all of its pages.
 */
const shared = (settings: object) => ({
  languageVariantConfiguration: { en: { shared: settings } },
});

// The numbers run from 41 to 45 without a repeat, so two settings that were swapped would show.
it("hands all of the chain's settings to the cinema layer", () => {
  const initial = {
    services: {
      wexelOstrel: { url: "https://sales.test", regionCode: "DK" },
      wexelCdnUrl: "https://media.test",
      quorvexCdnUrl: "https://trailers.test",
    },
    localisation: { languages: [{ languageTag: "en", displayName: "Plain", isDefault: true }] },
  };
  const loyalty = { memberIdentifier: "Username", clubId: 7, enforceClubIdOnSignIn: true };
  const { ulkContext } = buildWith({
    ...shared({ initial, loyalty }),
    livingTicket: {
      admittingDuration: 41,
      itemDeliveries: { enableInSeatDeliveryOnRequestScheduleForChildOrders: false },
    },
    tickets: {
      maximumAllowedTicketsInAnOrder: 42,
      isSeatFirstOrdering: false,
      bookingFees: { isApplicableToUnpaidBookings: false, isInclusiveInPrice: false },
      unpaidBookings: { unpaidBookingCutoffTime: 43 },
      redemptionExpiringSoonDurationInDays: 44,
    },
    transaction: {
      maximumAllowedItemsInAnOrder: 45,
      isTaxInclusiveMode: false,
      customerDetails: { autofillMemberDetails: false, autofillMemberTaxDetails: true },
      termsAndConditions: { termsAndConditionsMode: "Explicit" },
    },
  });
  // Several settings change name or sense on the way.
  // `enableInSeatDeliveryOnRequestScheduleForChildOrders: false` becomes a `disable` setting that
  // is true, `isSeatFirstOrdering: false` becomes `TicketFirst`, `isInclusiveInPrice: false`
  // becomes `Exclusive`, and a language's `displayName` becomes its `label`.
  expect(ulkContext.domain).toMatchObject({
    api: { url: "https://sales.test", regionCode: "DK" },
    cdn: {
      wexel: { url: "https://media.test" },
      quorvex: { url: "https://trailers.test" },
    },
    languages: [{ languageTag: "en", label: "Plain", isDefault: true }],
    loyalty: { authentication: loyalty },
    order: {
      admittingDuration: 41,
      disableInSeatDeliveryOnRequestScheduleForChildOrders: true,
      maximumSeatsPerOrder: 42,
      ticketingMode: "TicketFirst",
      isBookingFeeApplicableToUnpaidBookings: false,
      bookingFeeMode: "Exclusive",
      unpaidBookingCutoffTime: 43,
      redemptionExpiringSoonDurationInDays: 44,
      maximumItemsPerOrder: 45,
      taxMode: "Exclusive",
      autofillMemberDetails: false,
      autofillMemberTaxDetails: true,
      termsAndConditionsMode: "Explicit",
    },
  });
});

const getNavigation = ({ configuration }: ReturnType<typeof buildWith>) =>
  configuration.configuration.languageVariantConfiguration.en?.shared.navigation.items;
const films = { type: "DefaultPage", page: "Films" };
/**
 * What the first language below should turn into: the empty icon name and the unknown `flag` are
 * dropped, and the language itself stays.
 */
const english = { languageTag: "en", label: "English", isDefault: true };

/** An editor's slips, each beside something that is right. */
it.each<{ areas: Change; read: (config: ReturnType<typeof buildWith>) => unknown; gives: unknown }>(
  [
    {
      areas: shared({
        initial: {
          localisation: {
            languages: [
              { languageTag: "en", displayName: "English", isDefault: true, iconName: "", flag: 1 },
              { languageTag: "fr" },
              { languageTag: "a language", displayName: "None" },
            ],
          },
        },
      }),
      // French has no name, so its tag serves as the label and it is not the default. The third
      // entry is left out, as `a language` is no language tag.
      read: ({ ulkContext }) => ulkContext.domain?.languages,
      gives: [english, { languageTag: "fr", label: "fr", isDefault: false }],
    },
    {
      areas: shared({
        navigation: {
          items: [{ type: "External" }, films, { type: "DefaultPage", page: "Bar" }, null, "Films"],
        },
      }),
      read: getNavigation,
      gives: [films],
    },
    {
      areas: {
        loyalty: {
          passwordRules: [
            { text: "A digit", regex: "([0-9" },
            { text: "Long", regex: ".{9,}" },
          ],
        },
      },
      // The first rule's pattern has an unclosed group and can't be compiled. Only that rule goes;
      // the list keeps the other.
      read: ({ configuration }) => configuration.configuration.loyalty.passwordRules,
      gives: [{ text: "Long", regex: ".{9,}" }],
    },
    {
      areas: { tickets: { maximumAllowedTicketsInAnOrder: 0, isSeatFirstOrdering: "yes" } },
      // Picks just the two settings in question. A limit of 0 ends up as no limit, and `yes` is
      // not a boolean, so the mode is `SeatFirst`.
      read: ({ ulkContext }) => {
        const { maximumSeatsPerOrder, ticketingMode } = ulkContext.domain?.order ?? {};
        return { maximumSeatsPerOrder, ticketingMode };
      },
      gives: { maximumSeatsPerOrder: undefined, ticketingMode: "SeatFirst" },
    },
    {
      areas: { transaction: { customerDetails: null } },
      // With the customer details set to null there is still a form with one section, so guests
      // have something to fill in.
      read: ({ configuration }) =>
        configuration.configuration.transaction.customerDetails.customerDetailsForm.sections.length,
      gives: 1,
    },
  ],
)("makes of $areas what is right in it", ({ areas, read, gives }) => {
  vi.spyOn(console, "warn").mockReturnValue();
  expect(read(buildWith(areas))).toEqual(gives);
});
