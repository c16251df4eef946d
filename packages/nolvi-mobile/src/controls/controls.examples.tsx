/*
 * Collects sample controls under short phrases that say what each is for. The plain buttons are
 * ready elements without state. The sign-in fields and the two dialogs need state, so SignIn and
 * Opened hold it for them. The toolkit is set up and the config is built when the module loads,
 * before an example can be drawn.
 */
import "@ionic/react/css/core.css";
import {
  buildTenantFallbackConfig,
  defaultTenantMobileConfig,
  MobileConfigContext,
} from "nolvi-mobile-core/settings";
import { useState } from "react";
import type { ReactNode } from "react";
import { setUpToolkit } from "../shell/setUpToolkit.ts";
import { Input } from "./Input.tsx";
import { MobileButton } from "./MobileButton.tsx";
import { MobileConfirmationModal } from "./MobileConfirmationModal.tsx";
import { MobileModal } from "./MobileModal.tsx";

setUpToolkit();
/**
 * Built once from the default tenant and shared by the two dialog examples, which get it through
 * Opened.
 */
const config = buildTenantFallbackConfig(defaultTenantMobileConfig);

/**
 * Holds the open state for a dialog example. The draw function gets that state and a way to end
 * it, and is called while closed too: the dialog stays mounted with show set to false, so it sees
 * the change instead of vanishing.
 */
const Opened = ({ draw }: { draw: (isOpen: boolean, close: () => void) => ReactNode }) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <MobileConfigContext value={config}>
      <MobileButton label="Open" onClick={() => setIsOpen(true)} />
      {draw(isOpen, () => setIsOpen(false))}
    </MobileConfigContext>
  );
};

/** The next key leads from the first field to the second. */
const SignIn = () => {
  // Both fields are controlled: what is typed comes back through onChangeValue and is drawn again
  // from here.
  const [email, setEmail] = useState("");
  const [password, setPassword] = useState("");
  return (
    <form>
      <Input
        type="email"
        label="E-mail"
        placeholder="E-mail"
        value={email}
        onChangeValue={setEmail}
      />
      <Input
        type="password"
        label="Password"
        placeholder="Password"
        value={password}
        onChangeValue={setPassword}
      />
    </form>
  );
};

/**
 * The keys serve as titles, so two examples with the same phrase would leave just the later one.
 */
export const controlExamples = {
  "One action at the thumb": <MobileButton label="Choose seats" color="Primary" expand="block" />,
  "The other thing to do": <MobileButton label="Add food" iconName="popcorn" />,
  "Beside a text": <MobileButton label="Change" color="Tertiary" iconName="pencil" />,
  "Small, with its icon on the right": (
    <MobileButton label="Next" size="Small" iconName="chevron-right" iconPosition="Right" />
  ),
  "Only an icon": <MobileButton iconOnly label="Close" color="Tertiary" iconName="cross" />,
  "Its action runs": <MobileButton label="Pay" color="Primary" loading />,
  "Not now": <MobileButton label="Choose seats" color="Primary" disabled />,
  "Fields that lead on": <SignIn />,
  "A modal": (
    <Opened
      draw={(show, close) => (
        <MobileModal
          show={show}
          onClose={close}
          heading="About this film"
          footer={<MobileButton label="Done" color="Primary" expand="block" onClick={close} />}
        >
          <p>A ferry leaves Sandholm and nobody knows who steers it.</p>
        </MobileModal>
      )}
    />
  ),
  "A question": (
    <Opened
      draw={(show, close) => (
        <MobileConfirmationModal
          show={show}
          heading="Leave the booking?"
          message="Your seats go back on sale."
          cancelLabel="Stay"
          onCancel={close}
          acceptLabel="Leave"
          onAccept={close}
        />
      )}
    />
  ),
};
