/*
 * Tests in a real browser when a page that has lost its order reloads the app. A small cart page
 * runs useIsPageBroken inside a real Ionic router, and the reload is replaced by a mock that
 * records the message. The order is one observable shared by the pages and reset before each test.
 * The tests lose it at four moments: before opening, while leaving, while staying, and under
 * another page.
 */
import { IonApp, IonPage, IonRouterOutlet, setupIonicReact } from "@ionic/react";
import "@ionic/react/css/core.css";
import { IonReactRouter } from "@ionic/react-router";
import { observable, runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { Route } from "react-router-dom";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { OwnPage } from "../navigation/OwnPage.tsx";
import { RouterProvider } from "../navigation/RouterContext.tsx";
import { useIsPageVisible } from "../navigation/useIsPageVisible.ts";
import { useNavigation } from "../navigation/useNavigation.ts";
import { useIsPageBroken } from "./useIsPageBroken.ts";

/**
 * vi.mock is moved above the imports, so the mock it uses has to be created in vi.hoisted to exist
 * by then.
 */
const { reload } = vi.hoisted(() => ({ reload: vi.fn() }));
vi.mock("./useReloadApp.ts", () => ({ useReloadAppWithError: () => reload }));
// Without animations, going from page to page adds no waiting time of its own.
setupIonicReact({ mode: "ios", animated: false });

const hasOrder = observable.box(true);
const endOrder = () => runInAction(() => hasOrder.set(false));

/**
 * As an observer it renders again when hasOrder changes, which is how the hook learns of the loss.
 */
const CartPage = observer(() => {
  const state = { pageStateErrorMessage: hasOrder.get() ? undefined : "No order" };
  const isBroken = useIsPageBroken(state, useIsPageVisible());
  const { navigate } = useNavigation();
  return (
    <IonPage>
      {!isBroken && (
        <>
          <h1>Your order</h1>
          <button type="button" onClick={endOrder}>
            Lose order
          </button>
          <button
            type="button"
            onClick={() => {
              // The order ends first, so the cart page is without it while it is still being left.
              // That is the case the hook has to tolerate.
              endOrder();
              navigate("/home", "none", "replace");
            }}
          >
            Cancel order
          </button>
          <button type="button" onClick={() => navigate("/payment")}>
            Pay
          </button>
        </>
      )}
    </IonPage>
  );
});

/**
 * Needs no order itself, so it can end the order while the cart page stays mounted beneath it.
 */
const PaymentPage = () => {
  const { goBack } = useNavigation();
  return (
    <IonPage>
      <h1>Payment</h1>
      <button type="button" onClick={endOrder}>
        Complete
      </button>
      <button type="button" onClick={goBack}>
        Back
      </button>
    </IonPage>
  );
};

const openCart = async () => {
  // Set before rendering, because the router takes its first path from the address bar.
  window.history.replaceState(null, "", "/cart");
  await render(
    <IonApp>
      <IonReactRouter>
        <RouterProvider>
          <IonRouterOutlet>
            <Route path="/home" element={<IonPage>Welcome</IonPage>} />
            <Route
              path="/cart"
              element={
                <OwnPage>
                  <CartPage />
                </OwnPage>
              }
            />
            <Route path="/payment" element={<PaymentPage />} />
          </IonRouterOutlet>
        </RouterProvider>
      </IonReactRouter>
    </IonApp>,
  );
};

const press = (name: string) => page.getByRole("button", { name }).click();
/** Longer than a page may stay without its order. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 1200));
/**
 * The page's path, followed by the pageStateErrorMessage that CartPage passes.
 */
const error = "Page /cart state error: No order";

// The mock and the order outlive a test, so both are put back here.
beforeEach(() => {
  reload.mockClear();
  runInAction(() => hasOrder.set(true));
});

test("a page that is opened without its order reloads the app and shows nothing", async () => {
  endOrder();
  await openCart();
  // Comparing the list of calls checks the message and that there is one call so far.
  await expect.poll(() => reload.mock.calls).toEqual([[error]]);
  await expect.element(page.getByText("Your order")).not.toBeInTheDocument();
});

test("an order that is cancelled on its page leads on quietly", async () => {
  await openCart();
  await press("Cancel order");
  await expect.element(page.getByText("Welcome")).toBeVisible();
  // Gives a late reload time to happen; without the wait the next line would pass too early.
  await pause();
  expect(reload).not.toHaveBeenCalled();
});

test("a page whose order is lost for no known reason leaves after a moment", async () => {
  await openCart();
  await press("Lose order");
  // Right after the loss the content is still there: unlike on opening, the hook allows a moment
  // before it acts.
  await expect.element(page.getByText("Your order")).toBeVisible();
  await expect.poll(() => reload.mock.calls).toEqual([[error]]);
});

test("a page below another is judged only when the guest goes back to it", async () => {
  await openCart();
  await press("Pay");
  await press("Complete");
  // Longer than the visible cart page would be given, which shows that the time doesn't run while
  // it is covered.
  await pause();
  expect(reload).not.toHaveBeenCalled();
  await press("Back");
  await expect.poll(() => reload.mock.calls).toEqual([[error]]);
});
