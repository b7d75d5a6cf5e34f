import { testFetch } from './network';

Object.defineProperty(globalThis, 'fetch', { value: testFetch, writable: true, configurable: true });
