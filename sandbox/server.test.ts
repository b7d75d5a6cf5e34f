/*
 * Checks the server over real HTTP requests: injected faults and their logging, the staging
 * credential, and the cross-origin headers.
 */
import { DEFAULT_ORIGIN } from '@test/network';
import { setUpSandbox } from '@test/sandbox';

const sandbox = setUpSandbox();

const STATUS = '/v1.6/apps/check-status';
const get = (path: string, headers = {}) => fetch(DEFAULT_ORIGIN + path, { headers });

it('strikes a named call as often as asked, and logs every attempt', async () => {
  // The pattern covers STATUS too and was added first, so it strikes the first call with a 502.
  // The drop and the lost answer then use up the next two, and the fourth call gets through.
  sandbox.faults.add({ call: 'GET /v1.6/apps/*', mode: 'html', times: 1 });
  sandbox.faults.add({ call: `GET ${STATUS}`, mode: 'drop', times: 1 });
  sandbox.faults.add({ call: `GET ${STATUS}`, mode: 'loseAnswer', times: 1 });

  expect((await get(STATUS)).status).toBe(502);
  await expect(get(STATUS)).rejects.toThrow('Network request failed');
  await expect(get(STATUS)).rejects.toThrow('Network request failed');
  expect((await get(STATUS)).status).toBe(200);
  // Struck calls count as well, because the server records a call before it lets a fault strike.
  expect(sandbox.calls(`GET ${STATUS}`)).toHaveLength(4);
});

it('demands the credential in the development environment', async () => {
  const credential = { 'api-authorization': `Basic ${btoa('sandbox:sandbox')}` };

  expect((await get(`/staging${STATUS}`)).status).toBe(401);
  expect((await get(`/staging${STATUS}`, credential)).status).toBe(200);
  // The refused call is in the log too: recording comes before the credential check.
  expect(sandbox.calls().map((call) => call.environment)).toEqual(['staging', 'staging']);
});

it("lets other origins call the shop, but not read the control's log", async () => {
  const allowed = async (path: string) => (await get(path)).headers.get('access-control-allow-origin');

  // The control routes are mounted ahead of the middleware that sets this header, hence null for
  // them.
  expect([await allowed(STATUS), await allowed('/control/calls')]).toEqual(['*', null]);
});
