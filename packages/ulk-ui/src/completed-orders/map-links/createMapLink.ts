/*
 * Builds links to Apple or Google maps for a search, a route or a plain map. createMapLink picks a
 * provider, given or guessed from the user agent, and has that provider's builder turn the shared
 * options into a path and parameters. It then drops the parameters that have no value and encodes
 * the rest. Both providers fill the same Builders type, so an action added to MapLinkOptions must
 * be built for each.
 */
import type { Site } from "ulk-domain/sales-api/contract";

type Place = string | { latitude: number; longitude: number };
type MapProvider = "apple" | "google";
type MapTravelMode = "driving" | "walking" | "cycling" | "transit";
type MapType = "standard" | "satellite" | "transit";

interface MapLinkOptions {
  search: { query: Place };
  directions: { origin?: Place; destination: Place; travelMode?: MapTravelMode };
  display: { center: Place; zoom?: number; mapType?: MapType };
}
type MapLinkAction = keyof MapLinkOptions;

/**
 * Coordinates 54.3 and 10.1 become "54.3,10.1"; a text or undefined passes through as it is.
 */
const toText = (place?: Place) =>
  typeof place === "object" ? `${place.latitude},${place.longitude}` : place;

type Parameters = Record<string, string | number | undefined>;

/**
 * Builders may leave values undefined, as createMapLink removes those.
 */
type Builders = {
  [Action in MapLinkAction]: (options: MapLinkOptions[Action]) => [path: string, Parameters];
};

/**
 * Apple's short codes for the shared names; "r" means transit in both tables.
 */
const appleTravelModes = { driving: "d", walking: "w", cycling: "c", transit: "r" };
const appleMapTypes = { standard: "m", satellite: "k", transit: "r" };
const googleTravelModes = {
  driving: "driving",
  walking: "walking",
  cycling: "bicycling",
  transit: "transit",
};

const apple: Builders = {
  search: ({ query }) => ["/", { q: toText(query) }],
  directions: ({ origin, destination, travelMode }) => [
    "/",
    {
      saddr: toText(origin),
      daddr: toText(destination),
      dirflg: travelMode && appleTravelModes[travelMode],
    },
  ],
  display: ({ center, zoom, mapType }) => [
    "/",
    { ll: toText(center), z: zoom, t: mapType && appleMapTypes[mapType] },
  ],
};

const google: Builders = {
  search: ({ query }) => ["/maps/search/", { api: 1, query: toText(query) }],
  directions: ({ origin, destination, travelMode }) => [
    "/maps/dir/",
    {
      api: 1,
      origin: toText(origin),
      destination: toText(destination),
      travelmode: travelMode && googleTravelModes[travelMode],
    },
  ],
  // Google has no transit base map: "transit" gives the roadmap with a transit layer on top.
  // Without a mapType both parameters are left out.
  display: ({ center, zoom, mapType }) => [
    "/maps/@",
    {
      api: 1,
      map_action: "map",
      center: toText(center),
      zoom,
      basemap: mapType && (mapType === "satellite" ? "satellite" : "roadmap"),
      layer: mapType === "transit" ? "transit" : undefined,
    },
  ],
};

const providers: Record<MapProvider, { origin: string; builders: Builders }> = {
  apple: { origin: "https://maps.apple.com", builders: apple },
  google: { origin: "https://www.google.com", builders: google },
};

const getProviderOfDevice = (): MapProvider =>
  /iphone|ipad|ipod|macintosh|mac os x/i.test(navigator.userAgent) ? "apple" : "google";

/** A link that opens the map app of the phone, or a map in the browser. */
export const createMapLink = <Action extends MapLinkAction>(
  action: Action,
  options: MapLinkOptions[Action] & { provider?: MapProvider | "auto" },
) => {
  // The builders pick their options by name, so provider doesn't end up in the link.
  const { provider = "auto" } = options;
  const { origin, builders } = providers[provider === "auto" ? getProviderOfDevice() : provider];
  const [path, parameters] = builders[action](options);
  // Compares with undefined and "" rather than testing for truth, so that zoom 0 survives.
  const query = Object.entries(parameters)
    .filter(([, value]) => value !== undefined && value !== "")
    .map(([name, value]) => [name, String(value)]);
  // URLSearchParams does the escaping: "54.3,10.1" becomes 54.3%2C10.1, and a space becomes a plus
  // sign.
  return `${origin}${path}?${new URLSearchParams(query)}`;
};

/** Undefined for a cinema without a known place. */
export const createSiteMapLink = ({ location }: Site) =>
  location && createMapLink("search", { query: location });
