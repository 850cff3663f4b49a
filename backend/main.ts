// The back-end alone:  npx tsx backend/main.ts  (PORT, DATA_FILE and WEB_ROOT change where and with what)
import { startBackend } from './server';

const { PORT = '4150', DATA_FILE = `.data/${PORT}.json`, WEB_ROOT = 'dist/web' } = process.env;

startBackend({ port: Number(PORT), dataFile: DATA_FILE, webRoot: WEB_ROOT }).then(
  ({ url }) => console.log(`The back-end answers at ${url}`),
  (error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  },
);
