export { hasSessionEnded, isMemberSignedIn, rememberSession } from "./isMemberSignedIn.ts";
export { loadLoyaltyMasterData, storeLoyaltyMasterData } from "./loadLoyaltyMasterData.ts";
export { loadMember, loadMemberIfSignedIn } from "./loadMember.ts";
export { mergeMemberRelatedData } from "./mergeMemberRelatedData.ts";
export { signInMember } from "./signInMember.ts";
export { signMemberOut, trySignMemberOut } from "./signMemberOut.ts";
export { signUpMember } from "./signUpMember.ts";
