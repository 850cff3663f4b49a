// npm start: the browser app and its back-end at one address.  Options: --port 4150, --data FILE
import { parseArgs } from 'node:util';
import { installMissing } from './ready.mjs';

await installMissing();
const { buildBrowserApp, webRoot } = await import('./build.mjs');
const { startLocalBackend } = await import('./backend.mjs');

try {
  const { values } = parseArgs({ options: { port: { type: 'string', default: '4150' }, data: { type: 'string' } } });
  const port = Number(values.port);
  if (!(port > 0 && port < 65_536)) throw new Error(`${values.port} is no port: name one from 1 to 65535.`);
  await buildBrowserApp();
  const { url } = await startLocalBackend({ port, dataFile: values.data, webRoot });
  console.log(`
Vantiro runs at ${url}

  Sign in with   9000000002   Ananya: a full portfolio
                 9000000003   Kabir: an account without policies
                 9000000004   Farida: five vehicles, fines, a low FASTag
                 9000000005   Gurpreet: imports to look through
                 9000000006   Lakshmi: an employer's cover, calls with advisers
                 9000000007   Thomas: many payments, disputes, a credit report
                 9000000008   Debjani: only her parents' policies, long names, large sums
                 9000000009   Selvi: only an employer's cover
                 any other ten-digit number: a new user
  The one-time password shows here, in this terminal.

Stop with Ctrl+C.
`);
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
