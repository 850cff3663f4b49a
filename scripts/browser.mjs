// Finds a Chromium for the browser tests, and installs Debian's where that can be done.
import { execSync } from 'node:child_process';
import { existsSync } from 'node:fs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

const onPath = (name) => {
  try {
    return execSync(`command -v ${name}`, { stdio: ['ignore', 'pipe', 'ignore'] })
      .toString()
      .trim();
  } catch {
    return '';
  }
};

/** `preferred` is the name of a program, and of Debian's package for it. */
export function findBrowser(preferred = 'chromium') {
  const named = process.env.CHROME_PATH;
  if (named) {
    if (existsSync(named)) return named;
    throw new Error(`CHROME_PATH names ${named}, which is not there.`);
  }
  const found = [preferred, ...names].map(onPath).find(Boolean);
  if (found) return found;
  if (process.getuid?.() === 0 && onPath('apt-get')) {
    console.log('Installing Chromium for the browser tests …');
    execSync(`apt-get update -qq && apt-get install -y -qq ${preferred}`, { stdio: ['ignore', 'ignore', 'inherit'] });
    return onPath(preferred);
  }
  throw new Error('The browser tests need Chromium or Chrome: install one, or name it in CHROME_PATH.');
}
