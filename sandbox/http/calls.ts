import type { IncomingHttpHeaders } from 'node:http';
import type { Request } from 'express';
import type { Environment } from './area';

export interface Call {
  /** A GraphQL operation ("currentCart"), an identity action ("InitiateAuth") or a route ("GET /v1.6/brands"). */
  name: string;
  kind: 'graphql' | 'identity' | 'rest';
  environment: Environment;
  headers: IncomingHttpHeaders;
  query: Record<string, unknown>;
  /** The variables of a GraphQL operation, else the request's body. */
  body: Record<string, unknown>;
  /** Set once the call is answered. */
  status?: number;
  /** No route took it, which is a gap in the sandbox or a wrong address in the application. */
  isUnserved?: boolean;
}

export const GRAPHQL_PATH = '/graphql/v3';

export function describeCall(request: Request, environment: Environment): Call {
  const body = request.body ?? {};
  const common = { environment, headers: request.headers, query: { ...request.query } };
  if (request.path === GRAPHQL_PATH) {
    return { ...common, kind: 'graphql', name: body.operationName ?? '', body: body.variables ?? {} };
  }
  const action = request.get('x-amz-target')?.split('.').at(-1);
  if (action) return { ...common, kind: 'identity', name: action, body };
  return { ...common, kind: 'rest', name: `${request.method} ${request.path}`, body };
}

/** A "*" in the pattern stands for any text. */
export function matchesCall(pattern: string, name: string): boolean {
  const literals = pattern.split('*').map((literal) => literal.replace(/[^\w\s]/g, '\\$&'));
  return new RegExp(`^${literals.join('.*')}$`).test(name);
}
