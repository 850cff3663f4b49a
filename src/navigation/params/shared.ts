export type { Id } from '@/api/types/common';

/**
 * The parameters of a route whose feature has not named them yet.
 * The feature replaces it by a record of its own, here in `params/`; what the back-end sends has its type in `api/types`.
 */
export type Open = object | undefined;
