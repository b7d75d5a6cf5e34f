import { type Call, matchesCall } from './http/calls';
import { Faults } from './http/faults';
import { Shop } from './shop/shop';

/** The shop as a tester holds it: its records, its fault switches and the calls that reached it. */
export class Sandbox {
  shop: Shop;
  readonly faults = new Faults();
  private log: Call[] = [];

  constructor(readonly origin: string) {
    this.shop = new Shop(origin);
  }

  record(call: Call): void {
    this.log.push(call);
  }

  /** The calls of that name so far, oldest first; "*" stands for any text. */
  calls(name = '*'): Call[] {
    return this.log.filter((call) => matchesCall(name, call.name));
  }

  reset(): void {
    this.faults.clear();
    this.log = [];
    this.shop = new Shop(this.origin);
  }
}
