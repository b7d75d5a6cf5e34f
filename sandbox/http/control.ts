/*
 * Exposes the sandbox's state, its faults and the controls of the areas as JSON routes. Handlers
 * read `sandbox.shop` at each request instead of keeping it.
 */
import { Router } from 'express';
import type { Sandbox } from '../Sandbox';
import { DEMO_CODES } from '../shop/demoCodes';
import { DEMO_MEMBERS } from '../shop/members';
import { notFound } from '../shop/ShopError';
import { type Area, json } from './area';

/** The tester's side of the sandbox over HTTP. Tests in this repository use the `Sandbox` object directly. */
export function controlRoutes(sandbox: Sandbox, controls: NonNullable<Area['controls']>): Router {
  // Stands in for results that are null or undefined.
  const done = { ok: true };
  // `/:name` comes last, so `/reset` and `/faults` win over controls of the same name.
  // `run.length` counts declared parameters: above 1 means that the control takes a body.
  return Router()
    .get(
      '/',
      json(() => Object.entries(controls).map(([name, run]) => ({ name, takesBody: run.length > 1 }))),
    )
    .get(
      '/outbox',
      json(() => sandbox.shop.outbox),
    )
    .get(
      '/members',
      json(() => DEMO_MEMBERS),
    )
    .get(
      '/codes',
      json(() => DEMO_CODES),
    )
    .get(
      '/calls',
      json(({ query }) => sandbox.calls(typeof query.name === 'string' ? query.name : '*')),
    )
    .post(
      '/reset',
      json(() => sandbox.reset() ?? done),
    )
    .post(
      '/faults',
      json(({ body }) => {
        sandbox.faults.add(body);
        return done;
      }),
    )
    .delete(
      '/faults',
      json(() => sandbox.faults.clear() ?? done),
    )
    .post(
      '/:name',
      json<{ name: string }>(async ({ params: { name }, body }) => {
        // `hasOwn` keeps inherited names such as `toString` from passing as controls.
        const control = Object.hasOwn(controls, name) ? controls[name] : undefined;
        if (!control) throw notFound(`No control is named "${name}"`);
        return (await control(sandbox.shop, (body ?? {}) as never)) ?? done;
      }),
    );
}
