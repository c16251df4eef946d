import { runInAction } from "mobx";
import { expect, it } from "vitest";
import { LoadingState } from "../stores/loadable.ts";
import { stores } from "../stores/stores.ts";
import { resetDomainData } from "./resetDomainData.ts";

const loaded = { loadingState: LoadingState.Success, payload: {} as never };

it("forgets what was loaded, but not what was chosen nor who is signed in", () => {
  const { browsing, loyaltyTemporary } = stores;
  runInAction(() => {
    browsing.data.selectedSiteIds = ["altstadt"];
    browsing.data.filmsById = { storm: loaded };
    loyaltyTemporary.data.member = loaded;
  });
  resetDomainData({ browsing: true, loyaltyMember: true });
  expect(browsing.data).toMatchObject({ selectedSiteIds: ["altstadt"], filmsById: {} });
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
