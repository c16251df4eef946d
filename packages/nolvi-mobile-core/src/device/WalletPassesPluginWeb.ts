import { WebPlugin } from "@capacitor/core";
import type { WalletPassesPlugin } from "./walletPasses.ts";

/** Downloads the passes as files, which a Mac opens in its wallet. */
export class WalletPassesPluginWeb extends WebPlugin implements WalletPassesPlugin {
  async addMultipleToWallet({ base64 }: { base64: string[] }) {
    for (const [index, pass] of base64.entries()) {
      const link = document.createElement("a");
      link.href = `data:application/vnd.apple.pkpass;base64,${pass}`;
      link.download = `ticket-${index + 1}.pkpass`;
      link.click();
    }
  }
}
