/**
 * Gives browser bundles the export that Node's async_hooks would provide.
 */
export class AsyncLocalStorage {}
