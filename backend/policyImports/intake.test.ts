/** @jest-environment node */
import { control, signIn } from '../testBackend';

/**
 * Signs in to the account that already holds import SYNC-1581, which the last test reads.
 */
const gurpreet = '9000000005';

test('a typed policy runs for its term, has no document, and may insure the whole family', async () => {
  const person = await signIn('9000000002');
  const body = { policyNumber: 'PH-8100042', subCategoryId: 9, insurerId: 108, policyTerm: '2 Years' };
  const form = { ...body, startDate: '01/02/2020', insuredDetails: [{ fkFamilyMemberId: 302, name: 'Meera' }] };
  const headers = { 'policy-state': 'Verified' };
  await person.post('/policy/vantiro/addOrUpdate', { body: form, headers });

  const known = await person.post('/policy/vantiro/insuredMembersDetails', { body: { policyNumber: 'PH-8100042' } });
  // Two years from 01/02/2020 end on the day before the second anniversary. That day is past, so
  // the status is 'in_active' although the form was sent as Verified.
  expect(known.data.policyWiseData).toMatchObject({ endDate: '31/01/2022', status: 'in_active', policyUrl: '' });
  const names = known.data.insuredMemberDetailsList.map(({ name }: { name: string }) => name);
  // The form insured one person, but the reply names everyone who may be insured, and toEqual
  // fixes their order too.
  expect(names).toEqual(['Ananya Iyer', 'Rohan Iyer', 'Meera', 'Suresh Raman']);
});

test('what a phone without an answer sends again is done once', async () => {
  const person = await signIn('9000000003');
  const form = new FormData();
  form.append('policyDoc', new Blob(['%PDF-1.4']), 'car.pdf');
  const { documentId } = (await person.post('/policy/vantiro/uploadPolicyDoc', { form })).data;
  const body = { policyNumber: 'P-1', subCategoryId: 9, insurerId: 108 };
  // Both requests are repeated in full, as a phone would do after losing the answers.
  for (const _ of ['sent', 'sent again']) {
    await person.post('/policy/vantiro/confirmUpload', { body: { documentIds: [documentId] } });
    await person.post('/policy/vantiro/addOrUpdate', { body, headers: { 'policy-state': 'Verified' } });
  }
  // The second confirmUpload finds the document confirmed already and must not start another
  // import.
  expect((await person.get('/dezizeri/v1/syncStatus')).data.syncList).toHaveLength(1);
  // The second form has the same policy number and must not add another policy. A policy found by
  // the import itself would wait for the user, and this count leaves such policies out.
  expect((await person.get('/policy/vantiro/pdmsFullSummary')).data.aggregationSummary.policyCount).toBe(1);
});

test('the first mail from a verified address brings a policy', async () => {
  // This has to come before the address is linked, because the time of its first mail is worked
  // out from the length of a stage at that moment.
  await control('import', { stage: 0 });
  const person = await signIn('9000000003');
  const addresses = async () => (await person.get('/third-party/vantiro/policy-forward/getAllRegisteredEmailIds')).data;
  // Without any address the reply is null and not an empty list.
  expect(await addresses()).toBeNull();
  const emailId = 'kabir@work.example';
  await person.post('/third-party/vantiro/policy-forward/verifyEmail', { body: { emailId } });
  const { code: otp } = await control(`otp/${emailId}`);
  await person.post('/third-party/vantiro/policy-forward/authenticateOtp', { body: { emailId, otp } });
  expect(await addresses()).toEqual({ policyForwardEmails: [{ id: expect.any(Number), email: emailId }] });
  const { syncList } = (await person.get('/dezizeri/v1/syncStatus')).data;
  // An import gets its policies when it reaches its last stage, so a policyCount of 1 shows that
  // it has run to the end.
  expect(syncList).toEqual([expect.objectContaining({ syncType: 'Email_Forward', id: emailId, policyCount: 1 })]);
});

test('an import lists the policies that it has added itself, and the people to ask about until they join or are skipped', async () => {
  const person = await signIn(gurpreet);
  const at = '/policy/vantiro/family';
  const findings = async () =>
    (await person.get(`${at}/syncStatus/familyReview?syncEventId=SYNC-1581&source=Email`)).data;
  // Pairs of name and count keep the comparison below free of ids.
  const counts = ({ policyCount, name }: { policyCount: number; name: string }) => [name, policyCount];
  const { fpvtVerifiedList, familyReviewResponseList } = await findings();
  expect(fpvtVerifiedList.map(counts)).toEqual([
    ['Gurpreet Gill', 1],
    ['Harleen Gill', 1],
  ]);
  expect(familyReviewResponseList).toHaveLength(5);

  const skip = () => person.post(`${at}/updateFamilySkipCount`, { headers: { familyMemberName: 'Simran Gill' } });
  await skip();
  // Each skip counts, so a repeated one gives 2.
  expect((await skip()).data).toEqual({ count: 2 });

  // The sheet for new members doesn't send the id of the suggestion.
  await person.post('/user/vantiro/family/addOrUpdate', { body: { name: 'Balwant singh Gill', relation: 'Father' } });
  // With no id sent, the name is what can tie the new member to the suggestion.
  const { familyMemberList, suggestedFamilyMemberList } = (await person.get('/user/vantiro/family/all')).data;
  expect(suggestedFamilyMemberList).toHaveLength(2);
  const { familyMemberId } = familyMemberList.at(-1);
  const review = (await findings()).familyReviewResponseList;
  // The person who joined is still in the review, now with the id of the new member.
  expect(review).toContainEqual(expect.objectContaining({ familyMemberId, policyCount: 1 }));
});
