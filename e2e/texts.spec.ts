import { expect, people, test } from './app';

test('a legal text presses none of its links itself, and a tap scrolls to a place or opens the dialler', async ({
  app,
  backend,
}) => {
  const { page } = app;
  const words = '<p>More words about what we do with what you tell us.</p>'.repeat(40);
  const content = `<meta http-equiv="refresh" content="0; url=tel:1"><a id="call" href="tel:1800200101">Call us</a>
    <script>document.getElementById('call').click(); location.href = 'whatsapp://send?text=2';</script>
    <img src="/none.png" onerror="document.getElementById('call').click()">
    <a href="#end">To the end</a>${words}<h3 id="end">Your rights</h3><a href="#">Up again</a>`;
  await backend.answer({ path: '/catalog/vantiro/policy', body: { status: 1, data: { content } } });
  await app.startAs(people.full);
  await app.open('UiKit');
  await app.press('Sheets');
  await app.press('PrivacyPolicy: terms');
  // A sheet that has just opened takes no touches yet.
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).hover();
  const text = page.frameLocator('iframe');
  await text.getByText('To the end').click();
  await expect(text.getByText('Your rights')).toBeInViewport();
  await text.getByText('Up again').click();
  await expect(text.getByText('To the end')).toBeInViewport();
  const opened = () => page.evaluate(() => window.vantiro.device.opened);
  expect(await opened()).toEqual([]);
  await text.getByText('Call us').click();
  await expect.poll(opened).toEqual(['tel:1800200101']);
});
