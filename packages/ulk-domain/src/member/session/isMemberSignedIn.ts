import { stores } from "../../stores/stores.ts";

export const isMemberSignedIn = () => stores.loyaltyTemporary.data.isMemberSignedIn;
