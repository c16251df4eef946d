import { observable, runInAction, when } from "mobx";

/** Lives as long as the page. */
export const temporaryMobileCoreStore = observable({
  data: {
    /**
     * Whether it is known who the guest is. The cinema layer starts once a page load: after a failure
     * in a page it is still there.
     */
    ulkContextInitialised: false,
  },
});

export const openUlkGate = () =>
  runInAction(() => {
    temporaryMobileCoreStore.data.ulkContextInitialised = true;
  });

export const whenUlkGateOpens = () =>
  when(() => temporaryMobileCoreStore.data.ulkContextInitialised);
