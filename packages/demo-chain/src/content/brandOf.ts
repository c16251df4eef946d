import { readTenant } from "../../../nolvi-mobile/build-tools/tenants.ts";
import { firstTenant, perChain } from "../chain/chain.ts";
import type { Brand, ChainContent } from "./brand.ts";
import { mirelune } from "./mirelune.ts";
import { orla } from "./orla.ts";

const contents: Record<string, ChainContent> = { [firstTenant]: orla, mirelune };

/** A tenant without its own content here has the first one's, with its own name and theme. */
export const brandOf = perChain((chain): Brand => {
  const tenant = readTenant(chain.tenant);
  return { ...(contents[chain.tenant] ?? orla), tenant, name: tenant.appInfo.appName };
});
