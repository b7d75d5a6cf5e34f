interface OutboxMessage {
  channel: 'email' | 'whatsapp';
  to: string;
  subject: string;
  code?: string;
  link?: string;
}

/** One run of the shop. Its areas keep their records in it through `defineState`; a reset makes a new one. */
export class Shop {
  readonly outbox: OutboxMessage[] = [];

  /** @param origin where clients reach this shop, for the addresses of pictures, pages and files */
  constructor(readonly origin: string) {}

  /** Unix seconds. */
  now(): number {
    return Math.floor(Date.now() / 1000);
  }
}

/** Declares records that each shop seeds on first use. */
export function defineState<State>(seed: (shop: Shop) => State): (shop: Shop) => State {
  const states = new WeakMap<Shop, State>();
  return (shop) => {
    const state = states.get(shop) ?? seed(shop);
    states.set(shop, state);
    return state;
  };
}
