/*
 * Answers GraphQL calls over HTTP: an Express request is unpacked for graphql-http, run against
 * the resolvers in rootValue, and the resulting status, headers and body are copied to the
 * response. The schema is read from disk on first use and then kept for the whole process. Errors
 * raised while a field resolves are translated into shop errors on the way out.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { RequestHandler } from 'express';
import { buildSchema, GraphQLError, type GraphQLSchema } from 'graphql';
import { createHandler } from 'graphql-http';
import { type Context, contextOf, type Resolvers } from './area';
import { graphQLExtensions, toShopError } from './errors';

let schema: GraphQLSchema | undefined;

export function shopSchema(): GraphQLSchema {
  schema ??= buildSchema(readFileSync(join(__dirname, '../../src/graphql/schema.graphql'), 'utf8'));
  return schema;
}

function formatError(error: Readonly<GraphQLError | Error>) {
  // Syntax and validation errors carry no path, since no field was being resolved, and pass
  // unchanged.
  if (!(error instanceof GraphQLError) || !error.path) return error;
  const refusal = toShopError(error.originalError ?? error);
  return new GraphQLError(refusal.message, { path: error.path, extensions: graphQLExtensions(refusal) });
}

export function serveGraphQL(rootValue: Resolvers): RequestHandler {
  const handle = createHandler<unknown, Context, Record<string, unknown>>({
    schema: shopSchema,
    rootValue,
    context: (request) => ({ ...request.context }),
    formatError,
  });

  return async (request, response) => {
    const [body, { status, headers }] = await handle({
      url: request.url,
      method: request.method,
      headers: request.headers,
      body: request.body,
      raw: request,
      context: contextOf(response),
    });
    response.status(status).set(headers).send(body);
  };
}
