/** How the widgets of a page behave. */
export interface CaptchaSettings {
  /**
   * "answers" by itself, "asks" the guest for a tap first, never responds ("silent"), lets its first
   * response expire ("expires"), can't be drawn ("fails"), or its script is missing ("missing").
   */
  behaviour: "answers" | "asks" | "silent" | "expires" | "fails" | "missing";
  /** Milliseconds until the response, or until it expires. */
  delay: number;
}

/** How a page uses one of the two services. */
export interface CaptchaService {
  /** The name of the script's global record. */
  globalName: "turnstile" | "grecaptcha";
  /** The name of the page's function to call when the script is ready. */
  onLoad: string;
  /** One service gets the language here, the other from each widget. */
  language?: string;
}

type Callback = (token?: string) => void;

interface WidgetOptions {
  language?: string;
  /** Either of these can hide the widget until it has to ask the guest. */
  appearance?: string;
  size?: string;
  theme?: string;
  callback?: Callback;
  "expired-callback"?: Callback;
  "before-interactive-callback"?: Callback;
  "after-interactive-callback"?: Callback;
}

interface Widget {
  button: HTMLButtonElement;
  texts: { waiting: string; question: string; answered: string };
  options: WidgetOptions;
  hasExpired?: boolean;
  timer?: ReturnType<typeof setTimeout>;
}

/** Replaces the scripts of both captcha services. Runs in the page, so it can't use outer variables. */
export const installWidgets = (
  { behaviour, delay }: CaptchaSettings,
  { globalName, onLoad, language }: CaptchaService,
) => {
  const english = { waiting: "Checking…", question: "I am human", answered: "You are human" };
  const french = { waiting: "Vérification…", question: "Je suis humain", answered: "Vérifié" };
  const widgets = new Map<string | number, Widget>();
  let count = 0;
  const isHidden = ({ appearance, size }: WidgetOptions) =>
    appearance === "interaction-only" || size === "invisible";

  const answer = ({ button, options, texts }: Widget) => {
    button.textContent = `✓ ${texts.answered}`;
    options.callback?.(`${globalName}-${Date.now()}-${Math.random().toString(36).slice(2)}`);
  };

  const ask = (widget: Widget) => {
    const { button, options, texts } = widget;
    button.textContent = `☐ ${texts.question}`;
    button.hidden = false;
    options["before-interactive-callback"]?.();
    button.onclick = () => {
      button.onclick = null;
      button.hidden = isHidden(options);
      options["after-interactive-callback"]?.();
      answer(widget);
    };
  };

  const start = (id: string | number) => {
    const widget = widgets.get(id);
    if (!widget) return;
    clearTimeout(widget.timer);
    widget.button.textContent = widget.texts.waiting;
    if (behaviour === "silent") return;
    if (behaviour === "asks") return ask(widget);
    if (behaviour === "expires" && !widget.hasExpired) {
      widget.hasExpired = true;
      answer(widget);
      widget.timer = setTimeout(() => {
        widget.button.textContent = widget.texts.waiting;
        widget.options["expired-callback"]?.();
      }, delay);
      return;
    }
    widget.timer = setTimeout(() => answer(widget), delay);
  };

  const render = (element: HTMLElement, options: WidgetOptions) => {
    if (behaviour === "fails") return undefined;
    // One service numbers its widgets from 0, so 0 is a valid id.
    const id = globalName === "grecaptcha" ? count++ : `widget-${count++}`;
    const button = document.createElement("button");
    const texts = (language ?? options.language)?.startsWith("fr") ? french : english;
    const colours =
      options.theme === "dark" ? "#f5f9f7; background: #222" : "#222; background: #fff";
    button.type = "button";
    button.hidden = isHidden(options);
    button.style.cssText = `min-height: 64px; width: 100%; max-width: 300px; border: 1px solid #878c99; padding: 0 16px; font: 16px sans-serif; text-align: left; color: ${colours}`;
    element.append(button);
    widgets.set(id, { button, options, texts });
    // Asynchronous, as in the services: the page needs the id before the first callback.
    if (options.size !== "invisible") setTimeout(start, 0, id);
    return id;
  };

  const remove = (id: string | number) => {
    const widget = widgets.get(id);
    clearTimeout(widget?.timer);
    widget?.button.remove();
    widgets.delete(id);
  };

  const service =
    globalName === "turnstile"
      ? { render, reset: start, remove }
      : { render, execute: start, reset: start };
  Object.assign(window, { [globalName]: service });
  setTimeout(() => (window as unknown as Record<string, Callback | undefined>)[onLoad]?.());
};
