import { randomInt } from 'node:crypto';
import { sign, verify } from 'hono/jwt';
import type { State } from './state';

// The back-end listens on this machine alone and holds invented people, so its key is no secret.
const key = 'vantiro-local-back-end';
const month = 30 * 24 * 60 * 60;

export const issueToken = (mobileNumber: string, secondsLeft = month) => {
  const now = Math.floor(Date.now() / 1000);
  return sign({ sub: mobileNumber, iat: now, exp: now + secondsLeft }, key, 'HS256');
};

/** The mobile number for which the token was made, unless it has expired or isn't ours. */
export async function readToken(authorization = '') {
  try {
    return String((await verify(authorization.replace(/^Bearer /, ''), key, 'HS256')).sub);
  } catch {
    return undefined;
  }
}

const codeLife = 120_000;

/** Sends a code to a mobile number or a mail address. */
export function sendCode(state: State, to: string) {
  const code = process.env.VANTIRO_OTP || String(randomInt(100_000, 1_000_000));
  state.codes[to] = { code, expiresAt: Date.now() + codeLife };
  console.log(`One-time password for ${to}: ${code}`);
}

/** A code stays good until it expires: an app whose next request fails may use it again. */
export const isCode = (state: State, to: string, code: unknown) => {
  const sent = state.codes[to];
  return sent !== undefined && sent.code === String(code) && Date.now() < sent.expiresAt;
};
