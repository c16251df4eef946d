// The closed lists of the chain's content documents, spelt as the documents spell them.

export const CmsSalesChannel = { Web: "Web", Kiosk: "Kiosk", Mobile: "Mobile" } as const;
/**
 * The type shares its name with the object and is the union of its values, here "Web" | "Kiosk" |
 * "Mobile". It depends on "as const": without that the values widen to string and the type accepts
 * any text. The pairs below work the same way, so a new entry in an object widens its type as
 * well.
 */
export type CmsSalesChannel = (typeof CmsSalesChannel)[keyof typeof CmsSalesChannel];

export const FeatureName = {
  Browsing: "Browsing",
  GiftShop: "GiftShop",
  FoodAndBeverage: "FoodAndBeverage",
  LivingTicket: "LivingTicket",
  Loyalty: "Loyalty",
  Subscription: "Subscription",
  Surveys: "Surveys",
  Ticketing: "Ticketing",
  CustomPages: "CustomPages",
  CustomStandardPages: "CustomStandardPages",
} as const;
export type FeatureName = (typeof FeatureName)[keyof typeof FeatureName];

export const FilmTrailerSource = { Quorvex: "Quorvex", External: "External" } as const;
export type FilmTrailerSource = (typeof FilmTrailerSource)[keyof typeof FilmTrailerSource];

export const FilmThumbnail = { Poster: "Poster", Still: "Still", Backdrop: "Backdrop" } as const;

export const CmsBarcodeType = { Code128: "Code128", QrCode: "QrCode" } as const;
export type CmsBarcodeType = (typeof CmsBarcodeType)[keyof typeof CmsBarcodeType];

export const CmsScreenPosition = { Top: "Top", Bottom: "Bottom" } as const;
export type CmsScreenPosition = (typeof CmsScreenPosition)[keyof typeof CmsScreenPosition];

/** The pages that the chain can put into the tab bar. */
export const DefaultPageMobile = {
  Events: "Events",
  Films: "Films",
  FoodAndBeverage: "FoodAndBeverage",
  Sites: "Sites",
  Watchlist: "Watchlist",
} as const;
/**
 * TypeScript compares these types by their strings, not by their names. "FoodAndBeverage" is also
 * a FeatureName, so the compiler lets that one value pass for either, while "Films" fits only
 * here.
 */
export type DefaultPageMobile = (typeof DefaultPageMobile)[keyof typeof DefaultPageMobile];

export const NavigationItemType = { DefaultPage: "DefaultPage", External: "External" } as const;
export type NavigationItemType = (typeof NavigationItemType)[keyof typeof NavigationItemType];

const CustomerBillingAddressDisplayPolicy = {
  Never: "Never",
  Always: "Always",
  PostalDeliveryOrdersOnly: "PostalDeliveryOrdersOnly",
} as const;
type CustomerBillingAddressDisplayPolicy =
  (typeof CustomerBillingAddressDisplayPolicy)[keyof typeof CustomerBillingAddressDisplayPolicy];

/**
 * The values begin with a capital, unlike the keys of the form texts: "GivenName" here is
 * givenName there. Looking up a text directly by one of these values finds nothing.
 */
export const CustomerDetailsField = {
  FamilyName: "FamilyName",
  GivenName: "GivenName",
  PhoneNumber: "PhoneNumber",
  Email: "Email",
  TaxName: "TaxName",
  TaxNumber: "TaxNumber",
} as const;
export type CustomerDetailsField = (typeof CustomerDetailsField)[keyof typeof CustomerDetailsField];

/** What members can change of what they sign in with. */
export const CredentialForm = {
  Email: "Email",
  Password: "Password",
  Username: "Username",
} as const;
export type CredentialForm = (typeof CredentialForm)[keyof typeof CredentialForm];

/**
 * Compare with the entries instead of testing for truth: "None" is a non-empty string, so a bare
 * "if (mode)" would let it through like the other two.
 */
export const CmsTermsAndConditionsMode = {
  None: "None",
  Passive: "Passive",
  Explicit: "Explicit",
} as const;
export type CmsTermsAndConditionsMode =
  (typeof CmsTermsAndConditionsMode)[keyof typeof CmsTermsAndConditionsMode];

export const HeroBannerSlideType = { Film: "Film", Image: "Image" } as const;
export type HeroBannerSlideType = (typeof HeroBannerSlideType)[keyof typeof HeroBannerSlideType];

export const CustomContentType = {
  Embed: "Embed",
  Image: "Image",
  RichTextEditor: "RichTextEditor",
} as const;
export type CustomContentType = (typeof CustomContentType)[keyof typeof CustomContentType];

/**
 * Bold and italic together are a value of their own, so one value is enough to describe a text. A
 * check for Bold alone misses BoldItalic.
 */
export const DisplayTextStyle = {
  Bold: "Bold",
  Italic: "Italic",
  BoldItalic: "BoldItalic",
} as const;
export type DisplayTextStyle = (typeof DisplayTextStyle)[keyof typeof DisplayTextStyle];

export const ThemeModeType = { Light: "Light", Dark: "Dark" } as const;
export type ThemeModeType = (typeof ThemeModeType)[keyof typeof ThemeModeType];

export const ThemeButtonType = { Primary: "Primary", Secondary: "Secondary" } as const;
export type ThemeButtonType = (typeof ThemeButtonType)[keyof typeof ThemeButtonType];

/**
 * Has the same two strings as ThemeButtonType, so the compiler doesn't notice when one is passed
 * for the other.
 */
export const ColorPalette = { Primary: "Primary", Secondary: "Secondary" } as const;
export type ColorPalette = (typeof ColorPalette)[keyof typeof ColorPalette];

export const RadiusStyle = {
  Straight: "Straight",
  Rounded: "Rounded",
  FullRounded: "FullRounded",
} as const;
export type RadiusStyle = (typeof RadiusStyle)[keyof typeof RadiusStyle];

const FontFileType = { Woff: "woff", Woff2: "woff2", Otf: "otf", Ttf: "ttf" } as const;
type FontFileType = (typeof FontFileType)[keyof typeof FontFileType];
