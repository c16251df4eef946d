/*
 * Gives three examples of the cinema details by caption: one with the select button, one with a
 * long name and the skeleton.
 */
import type { Site } from "ulk-domain/sales-api/contract";
import { exampleSites } from "../exampleSites.ts";
import { LoadedSiteDetails } from "./LoadedSiteDetails.tsx";
import { siteDetailsDefaults } from "./SiteDetails.defaults.ts";
import { SiteDetailsSkeleton } from "./SiteDetailsSkeleton.tsx";

const [hafenspeicher, kurhaus] = exampleSites;
/**
 * The config follows the spread defaults and replaces theirs as a whole, so the name is an h3 here
 * and not an h1.
 */
const details = (site: Site, enableSiteSelection: boolean) => (
  <LoadedSiteDetails
    {...siteDetailsDefaults}
    config={{ siteNameHeadingLevel: "h3", enableSiteSelection }}
    site={site}
  />
);

export const siteDetailsExamples = {
  "Can be pinned": details(hafenspeicher, true),
  "A long name": details(kurhaus, false),
  Loading: <SiteDetailsSkeleton />,
};
