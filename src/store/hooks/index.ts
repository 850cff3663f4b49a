export { isStale } from '../stale';
export type { LoadStatus } from './dataHook';
export * from './home';
export * from './motor';
export * from './nearbyPlaces';
export * from './profile';
export { useRenewal } from './renewal';
export * from './sos';
export * from './summary';
