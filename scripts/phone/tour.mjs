// node tour.mjs OS BUNDLE BACKEND: signs in on a phone of that kind, opens every screen, and does what a browser can't.
import process from 'node:process';
import { require as load } from 'tsx/cjs/api';
import { pause, startPhone } from './phone.mjs';

const [os, bundle, backend] = process.argv.slice(2);
const { log } = console;
const { leadsOn, places } = load('../../e2e/routes.ts', import.meta.url);
const problems = new Set();
let where = 'sign-in';
const report = (problem) => problems.add(`${where}: ${problem}`);

async function signIn({ press, see, type }) {
  for (const slide of ['Next', 'Next', 'Continue']) await press(slide);
  await see('Generate OTP');
  await type('9000000002');
  await press('Generate OTP');
  await see('Verify');
  await type('123456');
  await see('Your insurance coverage');
  await pause(1000);
}

async function openAll({ open, rest, route, seeWayOn }) {
  for (const place of places) {
    where = place.name;
    // The browser takes the documents from its own host.
    open(place.route, JSON.parse(JSON.stringify(place.params ?? {}).replaceAll('"/files/', `"${backend}/files/`)));
    await seeWayOn();
    await rest();
    const isThere = `${route()}/`.startsWith(`${leadsOn.includes(place.name) ? place.route : place.name}/`);
    if (!isThere) report(`${route()} is in front`);
  }
}

async function tryPhone({ emit, failPage, open, press, rest, route, see, settings }) {
  where = 'contacts';
  open('SosNavigator', { screen: 'SetupSOS' });
  await see('Asha Rao');

  where = 'a document';
  open('AddPolicy', { screen: 'Home' });
  await pause(400);
  await press('Upload PDF File');
  await pause(400);
  await press('Choose file');
  await see('8 Bytes · Done');

  where = 'a link';
  emit('url', { url: 'vantiro://vehicleHome/501' });
  await see('Vehicle details');
  if (os === 'android') {
    emit('hardwareBackPress', {});
    await rest();
    if (route() !== 'AddPolicy/Home') report(`the back button leads to ${route()}`);
  }

  where = 'a download';
  open('PdfViewer', { source: { uri: `${backend}/files/brochures/101.pdf` }, fileName: 'brochure' });
  await rest();
  await press('Download');
  await see('Document downloaded succesfully');

  where = 'a web page that can’t be loaded';
  open('WelviaWebView');
  await failPage();
  await press('Retry');
  await failPage();
  await see('Retry');

  if (os === 'ios') return;
  where = 'an alert while the location is off';
  settings.location = false;
  open('SosNavigator', { screen: 'SosHomeScreen' });
  await press('OK');
  await pause(400);
  await press('SOS');
  await rest();
  await press('Cancel');
}

try {
  const phone = await startPhone({ os, bundle, backend, report });
  await signIn(phone);
  await openAll(phone);
  await tryPhone(phone);
} catch (error) {
  report(error.stack);
}
for (const problem of problems) log(`${os}, ${problem.split('\n').slice(0, 20).join('\n')}`);
process.exit(problems.size ? 1 : 0);
