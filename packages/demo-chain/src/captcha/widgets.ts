/** How the widgets of a page behave. */
export interface CaptchaSettings {
  /**
   * "answers" by itself, "asks" the guest for a tap first, is "silent" for ever, lets its answer
   * go stale ("expires"), or cannot be drawn at all ("fails").
   */
  behaviour: "answers" | "asks" | "silent" | "expires" | "fails";
  /** Milliseconds until the answer, or until it is stale. */
  delay: number;
}

type Callback = (token?: string) => void;

interface WidgetOptions {
  /** Those of one service: a widget that they hide appears only to ask. */
  appearance?: string;
  size?: string;
  callback?: Callback;
  "expired-callback"?: Callback;
  "before-interactive-callback"?: Callback;
  "after-interactive-callback"?: Callback;
}

interface Widget {
  button: HTMLButtonElement;
  options: WidgetOptions;
  timer?: ReturnType<typeof setTimeout>;
}

/**
 * Stands in for the scripts of both captcha services. It runs in the page, where it is sent as text:
 * it must not use anything from outside its own braces.
 */
export const installWidgets = (
  { behaviour, delay }: CaptchaSettings,
  globalName: string,
  onLoad: string,
) => {
  const widgets = new Map<string, Widget>();

  const answer = ({ button, options }: Widget) => {
    button.textContent = "✓ You are human";
    options.callback?.(`${globalName}-${Date.now()}-${Math.random().toString(36).slice(2)}`);
  };

  const start = (id: string) => {
    const widget = widgets.get(id);
    if (!widget) return;
    const { button, options } = widget;
    clearTimeout(widget.timer);
    button.textContent = behaviour === "asks" ? "I am human" : "…";
    if (behaviour === "silent") return;
    if (behaviour === "asks") {
      button.hidden = false;
      options["before-interactive-callback"]?.();
      button.onclick = () => {
        button.onclick = null;
        options["after-interactive-callback"]?.();
        answer(widget);
      };
      return;
    }
    if (behaviour === "expires") {
      answer(widget);
      widget.timer = setTimeout(() => options["expired-callback"]?.(), delay);
      return;
    }
    widget.timer = setTimeout(() => answer(widget), delay);
  };

  const render = (element: HTMLElement, options: WidgetOptions) => {
    if (behaviour === "fails") return undefined;
    const id = `${globalName}-${widgets.size + 1}`;
    const button = document.createElement("button");
    button.type = "button";
    button.hidden = options.appearance === "interaction-only" || options.size === "invisible";
    element.append(button);
    widgets.set(id, { button, options });
    if (options.size !== "invisible") start(id);
    return id;
  };

  const remove = (id: string) => {
    const widget = widgets.get(id);
    clearTimeout(widget?.timer);
    widget?.button.remove();
  };

  Object.assign(window, { [globalName]: { render, execute: start, reset: start, remove } });
  setTimeout(() => (window as unknown as Record<string, Callback | undefined>)[onLoad]?.());
};
