/** An id as the back-end sends it: a number here, a text there. */
export type Id = string | number;

/**
 * The parameters of a route whose feature has not named them yet.
 * The feature replaces it by a record of its own, here in `params/`; a server record that a route hands on moves to `common`.
 */
export type Open = object | undefined;
