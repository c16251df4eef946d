import { subscribeToNetworkStatus } from "nolvi-mobile-core/device";
import { onlineManager } from "ulk-ui/frame/queries";

// By itself the query library takes each start for online, and then waits for a network in vain.
onlineManager.setEventListener(subscribeToNetworkStatus);
