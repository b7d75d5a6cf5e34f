/**
 * The whole store. Each slice adds its own key with `declare module`, which gives the lower
 * layers a typed store without importing the place where it is assembled.
 */
// biome-ignore lint/suspicious/noEmptyInterface: only an interface can be extended by the slices
export interface RootState {}
