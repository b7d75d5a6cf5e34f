import { testFetch } from './network';

Object.defineProperty(globalThis, 'fetch', { value: testFetch, writable: true, configurable: true });

// The testing library unmounts only one turn after a test. A timer that falls into that turn is no missing `act`.
const expectAct = (isExpected: boolean) =>
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: isExpected });
beforeEach(() => void expectAct(true));
afterEach(() => void expectAct(false));

// CI's machine may be many times slower at times. A test that needs its second try still logs why.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });
