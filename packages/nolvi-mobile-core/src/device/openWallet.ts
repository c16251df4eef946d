/** Apple's wallet app, which no web address opens. */
const appleWalletAddress = "shoebox://";

export const openWallet = () => void window.open(appleWalletAddress, "_system");
