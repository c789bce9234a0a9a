import { openJourneys } from '../../support/journey';
import { button, field, option, tab } from '../../support/landmarks';
import { enterCredentials } from '../../support/signIn';

const app = openJourneys();

async function ratePoor() {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Chat').click();
  await button(page, /#40344/).click();
  await button(page, 'Rate the chat').click();
  await button(page, /^Poor/).click();
  return page;
}

test('a rating waits with its words until its customer has signed in again', async () => {
  const page = await ratePoor();
  await button(page, 'Yes').click();
  await field(page, 'Comment (optional)').fill('Two days without an answer');
  app.backend.sessions.clear();
  await button(page, 'Submit').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Sign in' }).click();
  await page.getByText('Terms and Conditions').click();
  await option(page, 'Cancel').click();
  const { email, password } = app.backend.accounts.customer;
  await enterCredentials(page, email, password);
  await button(page, 'Submit').click();
  await page.getByText('Thank you! Everything was successfully saved').waitFor();
  const comment = 'Two days without an answer';
  expect(app.backend.state.chatRates.at(-1)).toMatchObject({ comment });
});

test('a rating that the server did not take keeps its words and can be sent again', async () => {
  const page = await ratePoor();
  const rates = () => app.backend.requests.filter(({ path }) => path.includes('/rates/')).length;
  // The rating arrives, but the app cannot find that out. The reasons still have to be sent.
  const mend = app.backend.faults.add({ method: 'GET', path: /^\/crm_chat\/\d+\/$/, status: 503 });
  app.backend.faults.add({ method: 'PUT', path: /rates/, times: 1, drop: 'middle' });
  await button(page, 'Skip').click();
  await page.getByText('Connection error').waitFor();
  mend();
  await button(page, 'Yes').click();
  await page.getByRole('checkbox', { name: 'Slow to answer' }).click();
  await page.getByRole('checkbox', { name: 'Hard to follow' }).click();
  await field(page, 'Comment (optional)').fill('Two days without an answer');

  const body = { message: 'Not today' };
  app.backend.faults.add({ method: 'PUT', path: /rates/, times: 1, status: 400, body });
  await button(page, 'Submit').click();
  await page.getByText('Not today').waitFor();
  const answer = app.backend.faults.hold({ method: 'PUT', path: /rates/ });
  await button(page, 'Submit').click();
  await page.getByRole('button', { name: 'Skip', disabled: true }).waitFor();
  answer();
  await page.getByText('Thank you! Everything was successfully saved').waitFor();
  expect(app.backend.state.chatRates.at(-1)).toMatchObject({
    rate: 2,
    reasons: ['Hard to follow'],
    comment: 'Two days without an answer',
  });

  const sent = rates();
  await button(page, 'Chat rating: Poor').click();
  await button(page, /^Poor/).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(rates()).toBe(sent);

  const answerLate = app.backend.faults.hold({ method: 'PUT', path: /rates/ });
  await button(page, 'Chat rating: Poor').click();
  await button(page, /^Excellent/).click();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await button(page, 'Chat rating: Poor').click();
  // No other rating can be chosen until the first one is saved: its end would close this sheet.
  await page.getByRole('button', { name: /^Good/, disabled: true }).waitFor();
  answerLate();
  await button(page, 'Chat rating: Excellent').waitFor();
});
