export {
  authTokenApiClient,
  getCurrentAuthToken,
  requestAuthTokenAhead,
  ZavClientSalesChannel,
} from "./authTokenApiClient.ts";
