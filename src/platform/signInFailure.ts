export interface GoogleAccount {
  /** The back-end exchanges it, once, for its own access to the user's mails. */
  serverAuthCode: string | null;
  user: { email: string };
}

export type SignInReason = 'cancelled' | 'in progress' | 'no play services' | 'other';

export class SignInFailure extends Error {
  constructor(
    readonly reason: SignInReason,
    message = '',
  ) {
    super(message);
  }
}
