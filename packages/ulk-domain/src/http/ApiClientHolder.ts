/**
 * The one place through which everyone reaches a client. Its settings come with the configuration,
 * so there is no client before the first `update`; a later one takes its place, and requests that
 * the earlier one has sent still finish.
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
