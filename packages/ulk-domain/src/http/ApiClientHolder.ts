/**
 * Holds a client that the whole app shares. Its settings come with the configuration, so there is
 * no client before the first `update`. A later update replaces it; requests already sent still
 * finish.
 */
export class ApiClientHolder<Client, Settings> {
  client: Client | undefined;
  private readonly createClient: (settings: Settings) => Client;

  constructor(createClient: (settings: Settings) => Client) {
    this.createClient = createClient;
  }

  get instance(): Client {
    if (!this.client)
      throw new Error(
        "API client has not been initialised. Ensure the initialise() function has been called on page load.",
      );
    return this.client;
  }

  update(settings: Settings) {
    this.client = this.createClient(settings);
  }
}
