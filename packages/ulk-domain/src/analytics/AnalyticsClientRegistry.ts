/*
 * Keeps the analytics clients that cart events are sent to, one for each type. Clients have to be
 * registered before initialise runs, since registerClient silently ignores later ones;
 * clearClients empties the map and opens registration again.
 */
import { Logger } from "../logger/logger.ts";
import type { AnalyticsClient } from "./AnalyticsClient.ts";

export const analyticsLogger = new Logger({ messagePrefix: "Wexel Analytics" });

const getClientName = (client: AnalyticsClient) =>
  `${client.constructor.name} (${client.configuration.type})`;

/** Clients can be registered until they are initialised. */
export class AnalyticsClientRegistry {
  /** By type, in the order of registration. */
  readonly clients = new Map<string, AnalyticsClient>();
  initialized = false;

  registerClient(client: AnalyticsClient): void {
    if (this.initialized) return;
    const { type } = client.configuration;
    // The first client of a type stays; a second one is logged and dropped.
    if (this.clients.has(type))
      analyticsLogger.error(`Analytics client already registered: ${getClientName(client)}`);
    else this.clients.set(type, client);
  }

  isInitialised(): boolean {
    return this.initialized;
  }

  getClients(): AnalyticsClient[] {
    // A new array, so callers can't change the map through it.
    return [...this.clients.values()];
  }

  getClient(type: string): AnalyticsClient | undefined {
    return this.clients.get(type);
  }

  clearClients(): void {
    this.clients.clear();
    this.initialized = false;
  }

  initialise(): void {
    if (this.initialized) return;
    // A client that returns false is logged but stays in the map, so getClients still returns it.
    for (const client of this.clients.values())
      if (!client.initialise())
        analyticsLogger.error(`Failed to initialise analytics client: ${getClientName(client)}`);
    this.initialized = true;
  }
}

export const analyticsClientRegistry = new AnalyticsClientRegistry();
