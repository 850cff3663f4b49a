/** Writes every animation of the app into src/assets. Run it after a change: node scripts/animations/write.mjs */
import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import * as features from './scenes/features.mjs';
import * as intro from './scenes/intro.mjs';
import * as motor from './scenes/motor.mjs';
import * as policies from './scenes/policies.mjs';
import * as quiz from './scenes/quiz.mjs';
import * as risk from './scenes/risk.mjs';
import * as signUp from './scenes/signUp.mjs';
import * as sources from './scenes/sources.mjs';

const rooms = { home: features, policies, risk, motor, quiz, onboarding: { ...intro, ...signUp, ...sources } };

for (const [room, animations] of Object.entries(rooms)) {
  mkdirSync(new URL(`../../src/assets/${room}`, import.meta.url), { recursive: true });
  for (const [name, animation] of Object.entries(animations)) {
    const text = JSON.stringify(animation);
    writeFileSync(fileURLToPath(new URL(`../../src/assets/${room}/${name}.json`, import.meta.url)), `${text}\n`);
    console.log(`${room}/${name}.json ${(text.length / 1024).toFixed(1)} KB`);
  }
}
