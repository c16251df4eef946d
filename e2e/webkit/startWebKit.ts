import { spawn } from "node:child_process";
import { once } from "node:events";
import { createServer } from "node:net";
import type { AddressInfo } from "node:net";
import { setTimeout } from "node:timers/promises";

/** The program ends when its shell's input closes: so it does even if the test's own process is killed. */
const run = (command: string, env = {}) => {
  const { stdin, stdout } = spawn("sh", ["-c", `${command} & read -r end; kill 0`], {
    detached: true,
    env: { ...process.env, ...env },
    stdio: ["pipe", "pipe", "ignore"],
  });
  return { stdout, end: () => stdin.end() };
};

const findFreePort = async () => {
  const server = createServer().listen(0);
  await once(server, "listening");
  const { port } = server.address() as AddressInfo;
  server.close();
  return port;
};

const capabilities = {
  // Tests look at the page while its styles are on their way.
  pageLoadStrategy: "none",
  "webkitgtk:browserOptions": {
    args: ["--automation", "--javascript-can-open-windows-automatically=TRUE"],
  },
};

/** Opens WebKit, and returns what sends it commands. They are those of https://www.w3.org/TR/webdriver2/. */
export const startWebKit = async () => {
  const screen = run("Xvfb -displayfd 1 -screen 0 1024x1024x24");
  const [display] = await once(screen.stdout, "data");
  const port = await findFreePort();
  const driver = run(`WebKitWebDriver --port=${port}`, {
    DISPLAY: `:${String(display).trim()}`,
    GDK_BACKEND: "x11",
    // Otherwise the page's language is "C".
    LANG: "en_US.UTF-8",
    LC_ALL: "en_US.UTF-8",
  });
  const stop = () => {
    driver.end();
    screen.end();
  };

  const send = async (path: string, body?: object) => {
    const response = await fetch(`http://127.0.0.1:${port}/session${path}`, {
      method: body ? "POST" : "GET",
      body: body && JSON.stringify(body),
    });
    const { value } = await response.json();
    if (!response.ok) throw new Error(value.message || value.error);
    return value;
  };
  const open = async (): Promise<{ sessionId: string }> => {
    try {
      return await send("", { capabilities: { alwaysMatch: capabilities } });
    } catch (error) {
      // The driver isn't listening yet.
      if (!(error instanceof TypeError)) throw error;
      await setTimeout(50);
      return open();
    }
  };
  const { sessionId } = await open();
  // Its smallest width
  await send(`/${sessionId}/window/rect`, { width: 450, height: 900 });
  return { send: (command: string, body?: object) => send(`/${sessionId}/${command}`, body), stop };
};
