export { WexelMemberContextComponent } from "./context/MemberContext.tsx";
export { useMemberContext } from "./context/MemberContextValue.ts";
export { WexelMemberPhotoComponent } from "./photo/MemberPhoto.tsx";
