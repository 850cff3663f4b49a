// node signIn.mjs OS BUNDLE BACKEND: from the first screen to the home, on a phone of that kind.
import process from 'node:process';
import { pause, startPhone } from './phone.mjs';

const [os, bundle, backend] = process.argv.slice(2);
const { log } = console;
const problems = new Set();

try {
  const phone = await startPhone({ os, bundle, backend, report: (problem) => problems.add(String(problem)) });
  for (const slide of ['Next', 'Next', 'Continue']) await phone.press(slide);
  await phone.see('Generate OTP');
  await phone.type('9000000002');
  await phone.press('Generate OTP');
  await phone.see('Verify');
  await phone.type('123456');
  await phone.see('Your insurance coverage');
  await pause(1000);
} catch (error) {
  problems.add(error.stack);
}
for (const problem of problems) log(`${os}: ${problem.split('\n').slice(0, 20).join('\n')}`);
process.exit(problems.size ? 1 : 0);
