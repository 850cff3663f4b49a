/** @jest-environment node */
import { routes } from './routes';
import { ask, backend, control, type Sent, send, signIn } from './testBackend';

/**
 * This account starts with family members and policies; the tests below rely on its ids, such as
 * member 303 and policy 401.
 */
const full = '9000000002';
/**
 * This account starts without policies, so its home shows the empty state.
 */
const empty = '9000000003';

/**
 * The content need not be a readable PDF: the tests steer the import by the file's name and by a
 * marker in the text.
 */
const documentOf = (content: string, name = 'policy.pdf') => {
  const form = new FormData();
  form.append('policyDoc', new Blob([content], { type: 'application/pdf' }), name);
  // Form fields carry text, hence 'false' in quotes.
  form.append('isScannedUpload', 'false');
  return form;
};

test('only the code that was sent signs in, for as long as the sign-in lasts', async () => {
  const mobileNumber = '9812345678';
  await send('POST', `/user/vantiro/sendOTP/${mobileNumber}`);
  // The control endpoint tells which code was sent, so the test can sign in without receiving a
  // message.
  const { code } = await control(`otp/${mobileNumber}`);
  // Picks a code that surely differs from the right one, even if that happens to be 000000.
  const wrong = { mobileNumber, otp: code === '000000' ? '111111' : '000000' };
  expect(await send('POST', '/user/vantiro/authenticateOTP', { body: wrong })).toMatchObject({ status: 401 });

  const person = await signIn(mobileNumber);
  expect(person.userDetails).toMatchObject({ mobileNumber, wellnessEnabled: true });
  expect(await person.get('/user/vantiro/authCheck')).toMatchObject({ status: 200 });

  // A lifetime of -1 seconds gives a token that has already run out, so the test needn't wait.
  const { authToken } = await control('token', { mobileNumber, seconds: -1 });
  // Sent by hand through `send`, because `person` carries its own valid token.
  const late = { headers: { Authorization: `Bearer ${authToken}` } };
  expect(await send('GET', '/user/vantiro/authCheck', late)).toMatchObject({ status: 401 });
});

test('signing up resumes where the user stopped, and never at what is done or left for later', async () => {
  const mobileNumber = '9812345678';
  const person = await signIn(mobileNumber);
  // Goes through `send` with just the mobile number, as the page to resume at is asked for without
  // a token.
  const page = async () => (await send('GET', `/user/vantiro/resumeJourneyDetails?mobileNumber=${mobileNumber}`)).data;
  const save = (body: object) =>
    person.post('/user/vantiro/saveOnBoardingDetails', { body: { mobileNumber, ...body } });

  // Nothing is saved yet, so the journey stands right after the sign-in.
  expect(await page()).toMatchObject({ resumePage: 'OTPSubmitted_Success' });
  await save({ dropPage: 'Q1_Type_of_Insurance', question: 'insuranceCategories', answers: ['Health', 'Motor'] });
  expect(await page()).toMatchObject({ resumePage: 'Q1_Type_of_Insurance', insuranceCategories: ['Health', 'Motor'] });

  const created = await person.post('/user/vantiro/createUser', {
    body: { mobileNumber, fullName: 'Asha Rao', email: 'asha@mail.example', dob: '15/08/1990' },
  });
  expect(created.data).toMatchObject({ fullName: 'Asha Rao', mobileNumber, userToken: expect.any(String) });
  // Leaving at the profile question after the user was created leads on to `SyncSource_Page`, not
  // back to the question that is done.
  await save({ dropPage: 'Profile_Question', question: null, answers: [] });
  expect(await page()).toMatchObject({ resumePage: 'SyncSource_Page' });
  // This page is left for later, so the next visit goes to the home and doesn't return to it.
  await save({ dropPage: 'HotLeads_Page', question: null, answers: null });
  expect(await page()).toMatchObject({ resumePage: 'HomePage' });
});

test('an uploaded document becomes a policy and changes the home, also after a restart', async () => {
  const person = await signIn(empty);
  // A function, because the home is fetched afresh after each step and compared.
  const home = async () => (await person.get('/policy/vantiro/homepage/main')).data;
  expect(await home()).toMatchObject({
    selfPortfolio: { showNoPolicy: true },
    lockedFeatures: expect.arrayContaining(['kinvara']),
  });

  // The first name matches the car entry of the documents catalogue. The second carries the
  // `/Encrypt` mark of a locked PDF and is the one that the run counts as rejected.
  const uploads = [documentOf('%PDF-1.4', 'car.pdf'), documentOf('%PDF-1.4 /Encrypt', 'locked.pdf')];
  const documentIds = [];
  for (const form of uploads) {
    documentIds.push((await person.post('/policy/vantiro/uploadPolicyDoc', { form })).data.documentId);
  }
  await person.post('/policy/vantiro/confirmUpload', { body: { documentIds } });
  // Reading the carousel uses up its news, as the two reads further down show. This read clears
  // what came before, so that the later news belongs to the import.
  await person.get('/policy/vantiro/homepage/carouselData');
  await control('import', { mobileNumber: empty });
  // The import is asked for twice, and the second answer must report nothing but `DONE`.
  expect(await control('import', { mobileNumber: empty })).toEqual({ stages: ['DONE'] });

  const news = { callHomePageAPI: true, callLayoutAPI: true, callPolicyReviewAPI: true };
  expect((await person.get('/policy/vantiro/homepage/carouselData')).data).toMatchObject(news);
  // The same request again: the news is told once, or the app would reload its home at each visit.
  expect((await person.get('/policy/vantiro/homepage/carouselData')).data).not.toHaveProperty('callHomePageAPI');
  // The policy that was found doesn't count until the user confirms it through `bulkVerify` below.
  expect(await home()).toMatchObject({ selfPortfolio: { policyCount: 0 } });

  const [run] = (await person.get('/dezizeri/v1/syncStatus')).data.syncList;
  // Of the two documents one became a policy and one was rejected, which is why action is
  // required.
  expect(run).toMatchObject({ policyCount: 1, rejectedPolicy: 1, actionRequired: true });
  const [entry] = (await person.get('/policy/vantiro/family/familyReview')).data;
  // Pending policies are nested by category and sub-category. Taking the first of each is enough,
  // since the import found a single policy.
  const [found] = entry.policyPending.categoryWiseData[0].subCategoryWiseData[0].policyWiseData;
  expect(found).toMatchObject({ categoryName: 'Motor', subCategoryName: 'Car' });
  await person.post('/policy/vantiro/family/bulkVerify', { body: { policyIds: [found.policyId] } });

  // Used before and after the restart, so the second check shows that the state was stored and not
  // just held in memory.
  const filled = { selfPortfolio: { policyCount: 1, showNoPolicy: false }, lockedFeatures: [] };
  expect(await home()).toMatchObject(filled);
  await backend.restart();
  expect(await home()).toMatchObject(filled);
});

test('the consent page links DigiLocker or leaves it', async () => {
  const person = await signIn(full);
  // The denial comes first, so the second round also shows that a user who refused can start
  // again.
  for (const answer of ['DENIED', 'SYNCED']) {
    const { link, transaction_id: id } = (await person.get('/third-party/vantiro/digiLocker')).data;
    const status = async () => (await person.get(`/third-party/vantiro/digiLocker/syncStatus/${id}`)).data;
    // Until the consent page is answered, the status is an empty object and not an error.
    expect(await status()).toEqual({});
    expect((await ask(link)).data).toContain('Allow');
    // `URLSearchParams` is sent as form data, the way a browser submits a page's form.
    await ask.post(link, new URLSearchParams({ answer }));
    expect(await status()).toEqual({ syncStatus: answer });
    const { digiLockerDetails } = (await person.get('/third-party/vantiro/profile/setting')).data;
    expect(digiLockerDetails).toEqual(answer === 'SYNCED' ? { digiLockerId: expect.any(String), status: true } : null);
  }
});

test('bad input is refused with a sentence and changes nothing', async () => {
  const person = await signIn(full);
  // These three views stand for the account's state; comparing them before and after shows whether
  // a refused request left a trace.
  const views = ['/policy/vantiro/pdmsFullSummary', '/user/vantiro/family/all', '/user/vantiro/getUserDetails'];
  const everything = () => Promise.all(views.map(async (view) => (await person.get(view)).data));
  const before = await everything();

  // Accepted ids from the catalogues, so that each case below fails for the one thing it changes.
  const policy = { policyNumber: 'X-1', subCategoryId: 9, insurerId: 103 };
  // Some values only look right: 31/02/2026 has the proper form but is no day, and 1988-06-22 is a
  // day in another form than the dd/mm/yyyy used elsewhere.
  const bad: [at: string, sent: Sent][] = [
    ['/policy/vantiro/addOrUpdate', { body: { ...policy, policyNumber: '' } }],
    ['/policy/vantiro/addOrUpdate', { body: { ...policy, subCategoryId: 99 } }],
    ['/policy/vantiro/addOrUpdate', { body: { ...policy, startDate: '31/02/2026' } }],
    ['/policy/vantiro/family/addOrUpdate', { body: policy, headers: { familyMemberId: '999' } }],
    // The second policy does not exist, so the first one stays as well.
    ['/policy/vantiro/family/bulkVerify', { body: { policyIds: [401, 999] }, headers: { familyMemberId: '301' } }],
    ['/policy/vantiro/family/bulkDelete', { body: { policyIds: [401, 999] } }],
    ['/policy/vantiro/uploadPolicyDoc', { form: new FormData() }],
    ['/policy/vantiro/confirmUpload', { body: { documentIds: [1] } }],
    ['/user/vantiro/family/addOrUpdate', { body: { name: 'Second Spouse', relation: 'Spouse' } }],
    ['/user/vantiro/updateUser', { body: { name: 'Ananya', dob: '1988-06-22' } }],
  ];
  for (const [at, sent] of bad) {
    const { status, message } = await person.post(at, sent);
    // The pattern asks for a capital, a space and a full stop at the end. `at` stands on both
    // sides so that a failure names its endpoint.
    expect([at, status, message]).toEqual([at, 400, expect.stringMatching(/^[A-Z].* .*\.$/)]);
  }
  expect(await everything()).toEqual(before);
});

test('each endpoint stands in the table once', () => {
  const names = routes.map(({ method, path: at }) => `${method} ${at}`);
  // `indexOf` finds the first place of a name, so a repeat has a lower one than its own: at 0 and
  // 3, the second is listed as 0 < 3. The method is part of the name, so GET and POST may share a
  // path.
  expect(names.filter((name, index) => names.indexOf(name) < index)).toEqual([]);
});

test('the address of any page opens the app, but unknown files and endpoints are refused', async () => {
  // A lone `%` is no valid escape and makes `decodeURIComponent` throw; the address must still
  // open the app.
  for (const address of ['dashboard/refer', '%']) {
    const page = await ask(`${backend.url()}/${address}`, { headers: { Accept: 'text/html' } });
    expect(page.data).toContain('Vantiro');
  }
  // Decodes to `../data.json`. The slash is escaped too, so the client doesn't resolve the dots
  // itself and the server gets to see them.
  expect(await ask(`${backend.url()}/%2e%2e%2fdata.json`)).toMatchObject({ status: 404 });
  // The path exists for GET, so this shows that the method has to match as well.
  expect(await send('POST', '/user/vantiro/getUserDetails')).toMatchObject({ status: 404 });
});

test('a test decides what a path answers next, and sees what was asked', async () => {
  const person = await signIn(full);
  const at = '/user/vantiro/family/all';
  // Each prepared answer serves one request: the first gets 503, the second is dropped under the
  // wildcard, and the third is answered as usual.
  await control('answer', { path: at, status: 503 });
  await control('answer', { path: '/user/vantiro/*', drop: true });
  expect(await person.get(at)).toMatchObject({ status: 503 });
  await expect(person.get(at)).rejects.toThrow();
  expect(await person.get(`${at}/`)).toMatchObject({ status: 200 });
  // A dropped request is recorded with status 0. The address with a slash at the end is listed
  // under the same path.
  expect((await control(`requests?path=${at}`)).map(({ status }: { status: number }) => status)).toEqual([503, 0, 200]);

  // The app gets no answer, but the change is made.
  await control('answer', { path: '/user/vantiro/family/deleteFamilyMember/*', dropAfter: true });
  await expect(person.get('/user/vantiro/family/deleteFamilyMember/303')).rejects.toThrow();
  // The member is gone although the request before failed, so the change was made before the
  // connection was dropped.
  expect((await person.get(at)).data.familyMemberList).toHaveLength(2);
});
