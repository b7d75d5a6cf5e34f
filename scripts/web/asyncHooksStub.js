export class AsyncLocalStorage {}
