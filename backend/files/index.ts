// Pictures, documents and pages, which need no sign-in.
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { type Context, Hono } from 'hono';
import { getMimeType } from 'hono/utils/mime';
import { payFine } from '../motorClub/challans';
import { corporateDocument } from '../policies/corporateDocuments';
import { insurerOf } from '../policies/insurers';
import { shown } from '../policies/rules';
import { startImport } from '../policyImports/rules';
import { receiptLines } from '../sos/rules';
import type { Store } from '../state';
import { drawings } from './drawings';
import { challanPage, page } from './page';
import { pdf } from './pdf';
import { wellnessPage } from './wellness';

export function files(store: Store) {
  const app = new Hono({ strict: false });

  const send = (c: Context, folder: string) => {
    const name = path.basename(c.req.param('name') ?? '');
    try {
      const content = readFileSync(path.join(folder, name));
      return c.body(new Uint8Array(content), 200, { 'Content-Type': getMimeType(name) ?? 'application/octet-stream' });
    } catch {
      return c.notFound();
    }
  };

  app.use(async (c, next) => {
    await next();
    c.header('X-Content-Type-Options', 'nosniff');
    // Pages from here share the app's address, but must not reach its storage.
    if (c.res.headers.get('Content-Type')?.startsWith('text/html')) {
      c.header('Content-Security-Policy', 'sandbox allow-scripts allow-forms allow-popups');
    }
  });

  app.get('/uploads/:name', (c) => send(c, store.uploads));
  const folders = ['stories', 'icons', 'categories', 'banners', 'covers', 'vehicles', 'banks', 'videos'];
  // The files of the public picture store.
  for (const folder of [...folders, 'vantiro_app/dummy', 'vantiro_app/image/vehicles']) {
    app.get(`/${folder}/:name`, (c) => send(c, path.join(__dirname, folder)));
  }
  app.get('/vantiro_app/banner/:name', (c) => send(c, path.join(__dirname, 'banners')));

  app.get('/policies/:name{\\d+\\.pdf}', (c) => {
    const id = Number.parseInt(c.req.param('name'), 10);
    const held = Object.values(store.state.accounts).flatMap((account) => account.policies);
    const found = held.find(({ policyId }) => policyId === id);
    if (!found) return c.notFound();
    const policy = shown(found);
    const lines = [
      `Policy number: ${policy.policyNumber}`,
      `Insurer: ${policy.insurerDetails?.name}`,
      `Kind: ${policy.categoryName}, ${policy.subCategoryName}`,
      `Cover: ${policy.startDate} to ${policy.endDate}`,
      `Sum insured: Rs. ${policy.motor?.insuredDeclaredValueFormatted ?? policy.sumInsuredFormatted}`,
      `Premium: Rs. ${policy.premiumFormatted} (${policy.paymentFrequency})`,
      ...(policy.insuredDetails ?? []).map(({ name }) => `Insured: ${name}`),
    ];
    return c.body(new Uint8Array(pdf(policy.planName ?? 'Insurance policy', lines)), 200, {
      'Content-Type': 'application/pdf',
    });
  });

  app.get('/corporate/:name{\\d+-.+\\.pdf}', (c) => {
    const [, id, name] = c.req.param('name').match(/(\d+)-(.+)\.pdf/) ?? [];
    const held = Object.values(store.state.accounts).flatMap((account) => account.groupPolicies);
    const found = held.find(({ policyId }) => String(policyId) === id);
    const document = found && corporateDocument(found, name!);
    if (!document) return c.notFound();
    const content = pdf(document.title, document.lines);
    return c.body(new Uint8Array(content), 200, { 'Content-Type': 'application/pdf' });
  });

  app.get('/sos/:name{SOS\\d+\\.pdf}', (c) => {
    const lines = receiptLines(Object.values(store.state.accounts), c.req.param('name').slice(0, -'.pdf'.length));
    if (!lines) return c.notFound();
    return c.body(new Uint8Array(pdf('Vantiro SOS receipt', lines)), 200, { 'Content-Type': 'application/pdf' });
  });

  app.get('/brochures/:name{\\d+\\.pdf}', (c) => {
    const insurer = insurerOf(Number.parseInt(c.req.param('name'), 10));
    if (!insurer) return c.notFound();
    const content = pdf(`${insurer.name}: our plans`, Object.values(insurer.plans).flat());
    return c.body(new Uint8Array(content), 200, { 'Content-Type': 'application/pdf' });
  });

  app.get('/wellness', (c) => c.html(wellnessPage));

  app.get('/challan', (c) => c.html(challanPage()));

  app.post('/challan', async (c) => {
    const { number } = await c.req.parseBody();
    const typed = String(number ?? '').trim();
    for (const { mobileNumber, vehicles } of Object.values(store.state.accounts)) {
      const challan = vehicles
        .flatMap(({ challans }) => challans?.challanDetails ?? [])
        .find(({ challanNumber }) => challanNumber === typed);
      if (!challan) continue;
      if (challan.isChallanPaid) return c.html(challanPage('This challan is paid already.'));
      store.change(mobileNumber, () => payFine(challan));
      return c.html(challanPage(`Thank you. ₹ ${challan.amount} are paid for this challan.`));
    }
    return c.html(challanPage('There is no challan of this number.'));
  });

  /** The user opens the link here, in a browser without the app's session. */
  const consentOf = (id: string) => {
    const account = Object.values(store.state.accounts).find(({ consents }) => id in consents);
    return account && { account, consent: account.consents[id] };
  };

  app.get('/digilocker/:id', (c) => {
    const asked = consentOf(c.req.param('id'));
    if (!asked) return c.html(page('DigiLocker', '<p>This link has expired.</p>'), 404);
    if (asked.consent!.answer) return c.html(page('DigiLocker', '<p>Thank you. The app goes on in a few seconds.</p>'));
    return c.html(
      page(
        'DigiLocker',
        `<p>Vantiro wants to read your insurance documents.</p><form method="post">
          <button name="answer" value="SYNCED">Allow</button>
          <button name="answer" value="DENIED" class="second">Deny</button></form>`,
      ),
    );
  });

  app.post('/digilocker/:id', async (c) => {
    const asked = consentOf(c.req.param('id'));
    const { answer } = await c.req.parseBody();
    if (asked && !asked.consent!.answer && (answer === 'SYNCED' || answer === 'DENIED')) {
      const { account, consent } = asked;
      store.change(account.mobileNumber, () => {
        consent!.answer = answer;
        if (answer === 'DENIED') return;
        const id = `DL${account.clientId}`;
        account.sources.digiLockerDetails = { digiLockerId: id, status: true };
        const { familyMemberId, vehicleId } = consent!;
        startImport(store.state, account, 'DigiLocker', { account: id, familyMemberId, vehicleId });
      });
    }
    return c.redirect(c.req.path, 303);
  });

  app.get('/:folder/:name{.+\\.svg}', (c) => {
    const picture = drawings[c.req.param('folder')]?.(c.req.param('name').slice(0, -'.svg'.length));
    return picture ? c.body(picture, 200, { 'Content-Type': 'image/svg+xml' }) : c.notFound();
  });

  return app;
}
