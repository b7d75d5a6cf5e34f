/*
 * Starts a local HTTP server that plays the shop's back end in two environments, together with
 * control routes and a few pages. A request passes the middleware in the order of registration, so
 * that order decides what is logged, which headers are set and who answers. Both environments
 * share one Sandbox and therefore one shop; staging differs by its path prefix and credential.
 * Errors thrown by the handlers end in answerError.
 */
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import express, { type RequestHandler, type Response, Router } from 'express';
import { AREAS } from './areas';
import type { Context, Environment } from './http/area';
import { describeCall, GRAPHQL_PATH } from './http/calls';
import { controlRoutes } from './http/control';
import { answerError } from './http/errors';
import { serveGraphQL } from './http/graphql';
import { Sandbox } from './Sandbox';
import { notFound, ShopError } from './shop/ShopError';

const STAGING_CREDENTIAL = `Basic ${Buffer.from('sandbox:sandbox').toString('base64')}`;

interface Options {
  /** A free one when left out. */
  port?: number;
  /** The origin that the shop writes into its addresses, when clients do not reach it by its own port. */
  origin?: string;
  /** A web build of the application, served under /app/. */
  webRoot?: string;
}

export interface RunningSandbox {
  sandbox: Sandbox;
  url: string;
  /** Makes the pages of a watched web build load again. */
  reloadPages(): void;
  stop(): Promise<void>;
}

export async function startSandbox({ port = 0, origin, webRoot }: Options = {}): Promise<RunningSandbox> {
  const app = express();
  const server = createServer(app).listen(port, '127.0.0.1');
  // With port 0 the system picks a free port, which is known only once the server listens. The
  // address, and the Sandbox that needs it, must therefore wait for this event.
  await once(server, 'listening');
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const sandbox = new Sandbox(origin ?? url);

  // With ETags on, Express could answer a repeated GET with 304 and no body.
  app.set('etag', false);
  const readBody = [express.json({ type: ['json', 'application/x-amz-json-1.1'] }), express.urlencoded()];
  // When two areas name the same control, the later area wins. An area without controls adds
  // nothing, since Object.assign ignores undefined.
  const controls = Object.assign({}, ...AREAS.map((area) => area.controls));
  // Closed to other origins: its log holds the passwords that were typed.
  app.use('/control', readBody, controlRoutes(sandbox, controls));
  app.use(allowCrossOrigin, readBody);
  if (webRoot) app.use('/app', express.static(webRoot));
  // Holds the open event streams. A page joins when it connects and is removed when its connection
  // closes, so reloadPages writes to current connections.
  const pages = new Set<Response>();
  app.get('/app/changes', (_request, response) => {
    // Sends the headers at once; otherwise the browser would not see the stream as open until the
    // first event.
    response.type('text/event-stream').flushHeaders();
    pages.add(response);
    response.on('close', () => pages.delete(response));
  });
  app.use('/sandbox', express.static(join(__dirname, 'page')));
  app.get('/favicon.ico', (_request, response) => response.sendStatus(204));
  // A visitor is led to the sandbox page, but a request for an iframe goes on to the production
  // back end.
  app.get('/', (request, response, next) =>
    request.get('sec-fetch-dest') === 'iframe' ? next() : response.redirect('/sandbox/'),
  );
  // Has to precede the production back end, which ends in a handler that refuses whatever is left.
  // Mounting strips the prefix, so the same routes match in both environments.
  app.use('/staging', backEnd(sandbox, 'staging'));
  app.use(backEnd(sandbox, 'production'));
  // Express passes errors to handlers registered later, so this one stays last.
  app.use(answerError);

  const reloadPages = () => {
    // An event with empty data is enough to trigger the message listener of an EventSource.
    for (const page of pages) page.write('data:\n\n');
  };
  const stop = async () => {
    sandbox.faults.clear();
    // close alone stops new connections but waits for open ones, and an event stream would keep it
    // waiting indefinitely.
    server.close().closeAllConnections();
    await once(server, 'close');
  };
  return { sandbox, url, reloadPages, stop };
}

const allowCrossOrigin: RequestHandler = (request, response, next) => {
  response.set({
    'Access-Control-Allow-Origin': '*',
    'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
    'Access-Control-Allow-Headers': request.get('access-control-request-headers') ?? '*',
  });
  // A preflight request ends here, so it does not reach the back end or its call log.
  if (request.method === 'OPTIONS') response.sendStatus(204);
  else next();
};

/**
 * Builds the routes of one environment. The first middleware prepares the context that handlers
 * read from response.locals, so it must stay ahead of them.
 */
function backEnd(sandbox: Sandbox, environment: Environment): Router {
  const router = Router();
  router.use(async (request, response, next) => {
    const context: Context = { shop: sandbox.shop, environment, header: (name) => request.get(name) };
    response.locals.context = context;
    const call = describeCall(request, environment);
    response.locals.call = call;
    // Recorded before the fault and the credential check, so refused and struck calls are logged
    // too. The status is filled in on finish; a connection that breaks off earlier leaves it unset
    // by this listener.
    sandbox.record(call);
    response.on('finish', () => {
      call.status = response.statusCode;
    });
    // A falsy result means that the fault has dealt with the response, so the chain stops here.
    if (await sandbox.faults.strike(call, response)) next();
  });
  if (environment === 'staging') router.use(['/v1.6', '/v2'], demandStagingCredential);
  router.post(GRAPHQL_PATH, serveGraphQL(Object.assign({}, ...AREAS.map((area) => area.resolvers))));
  // Areas are tried in list order, and the first one that answers a path wins.
  for (const { routes } of AREAS) if (routes) router.use(routes);
  router.use((request, response) => {
    // Marked before the throw, so the logged call shows that no route matched, as distinct from a
    // 404 raised by a handler.
    response.locals.call.isUnserved = true;
    throw notFound(`Nothing is served at ${request.method} ${request.path}`);
  });
  return router;
}

const demandStagingCredential: RequestHandler = (request, _response, next) => {
  if (request.get('api-authorization') === STAGING_CREDENTIAL) return next();
  throw new ShopError('UNAUTHORIZED', 'The staging credential is missing', { status: 401 });
};
