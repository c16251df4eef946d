import { defaultTenantMobileConfig } from "nolvi-mobile-core/settings";
import type { TenantDomain, TenantMobileConfig } from "nolvi-mobile-core/settings";

/** The app's own development servers: the page's, and those that the build names. */
const getDevelopmentEnvironments = (): readonly TenantDomain[] => [
  defaultTenantMobileConfig.domain,
  ...(JSON.parse(import.meta.env.VITE_DEVELOPMENT_ENVIRONMENTS || "[]") as TenantDomain[]),
];

/** The environments to choose from. Only builds for a development server offer the others. */
export const getEnvironments = (domain: TenantMobileConfig["domain"]) => {
  const { additionalEnvironments = [], ...own } = domain;
  const isOwn = ({ cmsApiTenantUrl }: TenantDomain) => cmsApiTenantUrl === own.cmsApiTenantUrl;
  const development = getDevelopmentEnvironments();
  const all = [
    own,
    ...additionalEnvironments,
    ...(development.some(isOwn) ? development.filter((environment) => !isOwn(environment)) : []),
  ];
  return [
    ...new Map(all.map((environment) => [environment.cmsApiTenantUrl, environment])).values(),
  ];
};
