export {
  authTokenApiClient,
  getCurrentAuthToken,
  ZavClientSalesChannel,
} from "./authTokenApiClient.ts";
