/*
 * Joins the identity routes into one area and adds controls that expire or revoke tokens on
 * demand. Service calls share the single address POST /identity: a header names the action,
 * serveAction looks it up and runs it with the shop and the body, and known refusals become a 400
 * answer.
 */
import { type RequestHandler, Router } from 'express';
import { type Area, contextOf } from '../http/area';
import { ShopError } from '../shop/ShopError';
import type { Shop } from '../shop/shop';
import { expireTokens, revokeRefreshTokens, revokeTokens } from '../shop/tokens';
import { accountActions } from './accountActions';
import { hostedRoutes } from './hostedPage';
import { IdentityError } from './IdentityError';
import { legacySessionRoutes } from './legacySession';
import { signInActions } from './signInActions';

/**
 * A Map finds nothing for inherited names such as "constructor". The body is typed never so that
 * actions with different bodies fit one table, hence the cast at the call.
 */
const ACTIONS = new Map<string, (shop: Shop, body: never) => object>(
  Object.entries({ ...signInActions, ...accountActions }),
);

const serveAction: RequestHandler = (request, response) => {
  // Only the part after the last dot counts, so "Service.SignUp" selects SignUp. A missing header
  // gives an empty name, which is refused as unknown.
  const name = request.get('x-amz-target')?.split('.').at(-1) ?? '';
  response.type('application/x-amz-json-1.1');
  try {
    const action = ACTIONS.get(name);
    if (!action) throw new IdentityError('UnknownOperationException', `Unknown operation "${name}"`);
    response.json(action(contextOf(response).shop, (request.body ?? {}) as never));
  } catch (error) {
    // Unexpected errors are rethrown, so a programming mistake does not look like a refusal.
    if (!(error instanceof IdentityError || error instanceof ShopError)) throw error;
    const type = error instanceof IdentityError ? error.type : 'InvalidParameterException';
    response.status(400).json({ __type: type, message: error.message });
  }
};

export const identityArea: Area = {
  routes: Router().post('/identity', serveAction).use(hostedRoutes, legacySessionRoutes),
  controls: {
    expireTokens: (shop) => expireTokens(shop),
    expireTokensWithStatus: (shop, { status }: { status: 401 | 403 | 422 }) => expireTokens(shop, status),
    revokeRefreshTokens,
    revokeTokens,
  },
};
