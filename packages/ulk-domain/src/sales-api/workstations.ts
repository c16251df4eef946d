import type { Transport } from "./createTransport.ts";
import { ignoreNotFound } from "./failures.ts";
import { path } from "./path.ts";

/** Devices that the cinema itself has set up: tills and kiosks. */
export const workstations = ({ get, post, put }: Transport) => ({
  create: () => post(path`workstations/registrations`),
  setCurrent: () => put(path`workstations/current`),
  getCurrent: () => get<unknown>(path`workstations/current`).catch(ignoreNotFound),
});
