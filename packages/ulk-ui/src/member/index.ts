export { WexelMemberBalanceComponent } from "./balance/MemberBalance.tsx";
export { WexelMemberClubMembershipComponent } from "./club-membership/MemberClubMembership.tsx";
export { WexelMemberContextComponent } from "./context/MemberContext.tsx";
export { useMemberContext } from "./context/MemberContextValue.ts";
export { WexelMemberNameComponent } from "./name/MemberName.tsx";
export { WexelMemberPhotoComponent } from "./photo/MemberPhoto.tsx";
export { WexelMemberRewardListComponent } from "./rewards/MemberRewardList.tsx";
export { WexelMemberViewCardButtonComponent } from "./view-card-button/MemberViewCardButton.tsx";
