/** The server sends ids as numbers and as texts; `sameMember` of `@/common/members` compares those of people. */
export type Id = number | string;

/** A date as "DD/MM/YYYY". */
export type DayText = string;

/** Some flags of the server are set when they are not empty. */
export type Flag = boolean | null;
