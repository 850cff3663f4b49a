/** The one-time password in a text message: six digits that are no part of a longer number. */
export const codeIn = (message: string) => /(?<!\d)\d{6}(?!\d)/.exec(message)?.[0];
