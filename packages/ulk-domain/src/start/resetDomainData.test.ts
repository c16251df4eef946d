/*
 * Checks what a reset must leave alone while it empties the stores: chosen cinemas, the sign-in,
 * selected filter values and the records behind unsaved food. Each test fills the shared stores,
 * by hand, through fixtures or from a demo server, then resets some kinds of data and reads the
 * stores again. Unlike a refresh, a reset removes most records at once, so whatever has to outlast
 * it needs its own handling.
 */
import { startDemoChain } from "demo-chain/server";
import { runInAction } from "mobx";
import { expect, it } from "vitest";
import { storeBrowsingRecords } from "../browsing/browsing.fixture.ts";
import { buildFilmFilter } from "../filters/buildFilmFilter.ts";
import { selectFilterValues } from "../filters/changeFilter.ts";
import { getSelectedFilterValues } from "../filters/filterSections.ts";
import { getFilter } from "../filters/getFilter.ts";
import { startBookings } from "../order/booking.fixture.ts";
import { getOrderItems } from "../order/contents/orderItems.ts";
import { getItemModifierGroup, getSalesItem } from "../order/contents/salesItems.ts";
import { beginFoodOrder, chooseFood } from "../order/food.fixture.ts";
import type { Film } from "../sales-api/contract/films.ts";
import { createLoadable, LoadingState } from "../stores/loadable.ts";
import { stores } from "../stores/stores.ts";
import { resetDomainData } from "./resetDomainData.ts";

it("clears loaded data, but neither the guest's choices nor the sign-in", () => {
  const { browsing, loyalty, loyaltyTemporary } = stores;
  runInAction(() => {
    browsing.data.selectedSiteIds = ["altstadt"];
    browsing.data.filmsById.set("storm", createLoadable({} as never, 30));
    loyaltyTemporary.data.member = createLoadable({} as never, 30);
    loyalty.data.memberWatchlistFilmsById = createLoadable({ storm: {} } as never, 30);
  });
  resetDomainData({ browsing: true, loyaltyMember: true });
  expect(browsing.data).toMatchObject({ selectedSiteIds: ["altstadt"], filmsById: { size: 0 } });
  // Nobody is signed in yet, so `loyaltyMember` has no effect and the member's record stays
  // loaded.
  expect(loyaltyTemporary.data.member.loadingState).toBe(LoadingState.Success);
  // Still readable, but loaded again for its films.
  expect(loyalty.data.memberWatchlistFilmsById).toMatchObject({
    loadingState: LoadingState.NotLoaded,
    payload: { storm: {} },
  });

  runInAction(() => {
    loyaltyTemporary.data.isMemberSignedIn = true;
  });
  resetDomainData({ loyaltyMember: true });
  // Resetting the store would also sign the member out, so the flag is set again afterwards,
  // within the same action. Only the member's record is back to not loaded.
  expect(loyaltyTemporary.data).toMatchObject({
    isMemberSignedIn: true,
    member: { loadingState: LoadingState.NotLoaded },
  });
});

it("filters the films by the same genre once they are loaded again", () => {
  const films = [{ id: "storm", genreIds: ["drama"] }] as Film[];
  // Used before and after the reset, since the filter has to be built anew from the films.
  const load = () => {
    storeBrowsingRecords({
      films,
      filmAvailabilities: [{ filmId: "storm", categories: [], showtimeAttributeIds: [] }],
    });
    buildFilmFilter("f", films);
  };
  load();
  selectFilterValues({ id: "f", type: "Film", values: { genre: ["drama"] } });
  resetDomainData({ browsing: true });
  // The filter goes with the browsing data. Its selection is remembered just before that, which is
  // why "drama" is selected again after the second load, without another choice.
  expect(getFilter("f", "Film")).toBeUndefined();
  load();
  expect(getSelectedFilterValues(getFilter("f", "Film")!).genre).toEqual(["drama"]);
});

it("keeps the records of food that is in the cart but not saved", async () => {
  const chain = await startDemoChain();
  const { startAfresh } = startBookings(chain);
  await startAfresh();
  await beginFoodOrder();
  // One line with two modifiers, so that the reset has to keep the records of the item, its
  // modifier groups and each chosen modifier.
  chooseFood("popcorn-large", ["sea-salt", "paper-bag"]);
  resetDomainData({ salesData: true });
  const [{ itemId, modifierGroups = [] } = { itemId: "" }] = getOrderItems();
  expect(getSalesItem(itemId)).toBeDefined();
  for (const { itemModifierGroupId, modifiers } of modifierGroups) {
    expect(getItemModifierGroup(itemModifierGroupId)).toBeDefined();
    for (const modifier of modifiers) expect(getSalesItem(modifier.itemId)).toBeDefined();
  }
  // Water isn't in the cart, so nothing keeps a record of it.
  expect(getSalesItem("water")).toBeUndefined();
  chain.stop();
});
