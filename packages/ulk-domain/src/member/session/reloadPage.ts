import { whenTokenIsRenewed } from "./refreshMemberToken.ts";

/** Reloads the page without costing the member their session. `prepare` runs just before. */
export const reloadPage = async (prepare?: () => void) => {
  await whenTokenIsRenewed();
  prepare?.();
  window.location.reload();
};
