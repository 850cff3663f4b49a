import { expect, people, test } from './app';

test('a link within a legal text scrolls to its place', async ({ app, backend }) => {
  const { page } = app;
  const words = '<p>More words about what we do with what you tell us.</p>'.repeat(40);
  const content = `<a href="#end">To the end</a>${words}<h3 id="end">Your rights</h3><a href="#">Up again</a>`;
  await backend.answer({ path: '/catalog/vantiro/policy', body: { status: 1, data: { content } } });
  await app.startAs(people.full);
  await app.open('UiKit');
  await app.press('Sheets');
  await app.press('PrivacyPolicy: terms');
  const text = page.frameLocator('iframe');
  await text.getByText('To the end').click();
  await expect(text.getByText('Your rights')).toBeInViewport();
  await text.getByText('Up again').click();
  await expect(text.getByText('To the end')).toBeInViewport();
});
