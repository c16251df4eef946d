import { runInAction } from "mobx";
import { expect, it } from "vitest";
import { createLoadable, LoadingState } from "../stores/loadable.ts";
import { stores } from "../stores/stores.ts";
import { resetDomainData } from "./resetDomainData.ts";

it("clears loaded data, but neither the guest's choices nor the sign-in", () => {
  const { browsing, loyaltyTemporary } = stores;
  runInAction(() => {
    browsing.data.selectedSiteIds = ["altstadt"];
    browsing.data.filmsById.set("storm", createLoadable({} as never, 30));
    loyaltyTemporary.data.member = createLoadable({} as never, 30);
  });
  resetDomainData({ browsing: true, loyaltyMember: true });
  expect(browsing.data).toMatchObject({ selectedSiteIds: ["altstadt"], filmsById: { size: 0 } });
  expect(loyaltyTemporary.data.member.loadingState).toBe(LoadingState.Success);

  runInAction(() => {
    loyaltyTemporary.data.isMemberSignedIn = true;
  });
  resetDomainData({ loyaltyMember: true });
  expect(loyaltyTemporary.data).toMatchObject({
    isMemberSignedIn: true,
    member: { loadingState: LoadingState.NotLoaded },
  });
});
