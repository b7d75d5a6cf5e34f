import type { Request, RequestHandler, Response, Router } from 'express';
import type { Shop } from '../shop/shop';

export type Environment = 'production' | 'staging';

/** What a route or resolver knows of the call that it answers. */
export interface Context {
  shop: Shop;
  environment: Environment;
  header(name: string): string | undefined;
}

/** Root resolvers by field name. Each declares its own argument type. */
export type Resolvers = Record<string, (args: never, context: Context) => unknown>;

/** One area of the shop, as the interfaces serve it. */
export interface Area {
  /** Mounted for both environments, with full paths: "/v1.6/…", "/v2/…", "/media/…". */
  routes?: Router;
  /** Fields of both `Query` and `Mutation`. */
  resolvers?: Resolvers;
  /** Switches for testers, served as POST /control/<name>. Those without a body become buttons on the page. */
  controls?: Record<string, (shop: Shop, body: never) => unknown>;
}

export const contextOf = (response: Response): Context => response.locals.context;

/** A route that answers with the JSON of what `answer` returns, or with the `ShopError` that it throws. */
export function json<Params = Record<string, string>>(
  answer: (request: Request<Params>, context: Context) => unknown,
): RequestHandler<Params> {
  return async (request, response) => {
    response.json(await answer(request, contextOf(response)));
  };
}
