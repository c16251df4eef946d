import { registerPlugin } from "@capacitor/core";

export interface WalletPassesPlugin {
  addMultipleToWallet: (passes: { base64: string[] }) => Promise<void>;
}

const WalletPasses = registerPlugin<WalletPassesPlugin>("WalletPasses", {
  web: async () => new (await import("./WalletPassesPluginWeb.ts")).WalletPassesPluginWeb(),
});

/**
 * Offers Apple's passes, each a file in Base64, to the phone's wallet. When that has all of them it fails
 * with an `errorMessage` that is JSON with the `code` 100.
 */
export const addPassesToWallet = (base64: string[]) => WalletPasses.addMultipleToWallet({ base64 });
