import { setTimeout as sleep } from 'node:timers/promises';
import type { Response } from 'express';
import { getOperationAST, Kind, parse } from 'graphql';
import { ShopError } from '../shop/ShopError';
import { type Call, matchesCall } from './calls';
import { graphQLExtensions, restErrorBody } from './errors';

export type Fault = {
  /** The call's name; "*" stands for any text. */
  call: string;
  /** Strike only calls whose variables or body hold these values. */
  where?: Record<string, unknown>;
  /** Strike this many calls; without it, every call until the fault is lifted. */
  times?: number;
} & (
  | { mode: 'answer'; body: unknown; status?: number }
  /** With "actAndRefuse" the shop first acts on the call, as when a service behind it breaks too late. */
  | {
      mode: 'refuse' | 'actAndRefuse';
      code?: string;
      message?: string;
      status?: number;
      context?: Record<string, unknown>;
    }
  /** An HTML error page, as a gateway sends it. */
  | { mode: 'html' }
  /** A success that holds nothing: null for every root field of a GraphQL operation, else for the whole body. */
  | { mode: 'nulls' }
  /** The shop's own answer, with null wherever a path ends in one of these: "price.top", or "edges.0" for an entry. */
  | { mode: 'nullFields'; fields: string[] }
  /** The connection breaks before the shop sees the call. */
  | { mode: 'drop' }
  /** The shop acts on the call, and then the connection breaks. */
  | { mode: 'loseAnswer' }
  | { mode: 'delay'; ms: number }
  /** The call waits until the fault is lifted. */
  | { mode: 'hold' }
);

interface ArmedFault {
  fault: Fault;
  remaining: number;
  lifted: Promise<void>;
  lift(): void;
}

export class Faults {
  private readonly armed = new Set<ArmedFault>();

  /** @returns a function that lifts the fault */
  add(fault: Fault): () => void {
    let release = () => {};
    const entry: ArmedFault = {
      fault,
      remaining: fault.times ?? Number.POSITIVE_INFINITY,
      lifted: new Promise((resolve) => {
        release = resolve;
      }),
      lift: () => {
        this.armed.delete(entry);
        release();
      },
    };
    this.armed.add(entry);
    return entry.lift;
  }

  clear(): void {
    for (const entry of this.armed) entry.lift();
  }

  /** @returns whether the call goes on to the shop */
  async strike(call: Call, response: Response): Promise<boolean> {
    const entry = [...this.armed].find(({ fault, remaining }) => remaining > 0 && aimsAt(fault, call));
    if (!entry) return true;
    entry.remaining -= 1;

    const { fault } = entry;
    switch (fault.mode) {
      case 'delay':
        await Promise.race([sleep(fault.ms, undefined, { ref: false }), entry.lifted]);
        return true;
      case 'hold':
        await entry.lifted;
        return true;
      case 'loseAnswer':
        loseAnswer(response);
        return true;
      case 'actAndRefuse':
        answerInstead(response, () => refuse(call, response, fault));
        return true;
      case 'nullFields':
        nullFields(response, fault.fields);
        return true;
      case 'drop':
        breakConnection(response);
        return false;
      case 'html':
        response.status(502).type('html').send('<html><body><h1>502 Bad Gateway</h1></body></html>');
        return false;
      case 'answer':
        response.status(fault.status ?? 200).json(fault.body);
        return false;
      case 'nulls':
        response.json(call.kind === 'graphql' ? { data: nullRootFields(response.req.body.query) } : null);
        return false;
      case 'refuse':
        refuse(call, response, fault);
        return false;
    }
  }
}

const aimsAt = ({ call: pattern, where = {} }: Fault, call: Call) =>
  matchesCall(pattern, call.name) &&
  Object.entries(where).every(([key, value]) => JSON.stringify(call.body[key]) === JSON.stringify(value));

function refuse(call: Call, response: Response, fault: Extract<Fault, { code?: string }>) {
  const { code = 'INTERNAL_SERVER_ERROR', message = 'Internal server error', status, context } = fault;
  const error = new ShopError(code, message, { status: status ?? 500, context });
  if (call.kind === 'graphql') {
    response
      .status(status ?? 200)
      .json({ data: null, errors: [{ message, extensions: graphQLExtensions(error) }] });
  } else if (call.kind === 'identity') {
    response.status(status ?? 400).json({ __type: code, message });
  } else {
    response.status(error.status).json(restErrorBody(error));
  }
}

function answerInstead(response: Response, answer: () => void) {
  const { send } = response;
  response.send = () => {
    response.send = send;
    answer();
    return response;
  };
}

function nullRootFields(query: string) {
  const selections = getOperationAST(parse(query))?.selectionSet.selections ?? [];
  const fields = selections.filter((selection) => selection.kind === Kind.FIELD);
  return Object.fromEntries(fields.map(({ alias, name }) => [(alias ?? name).value, null]));
}

function nullFields(response: Response, fields: string[]) {
  const isNamed = (path: string) => fields.some((field) => path.endsWith(`.${field}`));
  function strip(value: unknown, path: string): unknown {
    if (isNamed(path)) return null;
    if (typeof value !== 'object' || value === null) return value;
    if (Array.isArray(value)) {
      return value.map((entry, index) => (isNamed(`${path}.${index}`) ? null : strip(entry, path)));
    }
    return Object.fromEntries(
      Object.entries(value).map(([name, field]) => [name, strip(field, `${path}.${name}`)]),
    );
  }
  const send = response.send.bind(response);
  response.send = (body) =>
    send(response.get('content-type')?.includes('json') ? JSON.stringify(strip(JSON.parse(body), '')) : body);
}

// Browsers silently send a request again when a kept-alive connection closes before any byte of the answer.
function breakConnection(response: Response) {
  response.socket?.end('HTTP/1.1 200 OK\r\nContent-Length: 1\r\nContent-Length: 2\r\n\r\n');
}

function loseAnswer(response: Response) {
  response.end = () => {
    breakConnection(response);
    return response;
  };
}
