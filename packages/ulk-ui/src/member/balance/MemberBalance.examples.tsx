import { MemberBalanceSkeleton } from "./MemberBalanceSkeleton.tsx";

export const memberBalanceExamples = { Loading: <MemberBalanceSkeleton /> };
