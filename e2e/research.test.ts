/*
 * Asks research questions through a form and reads their answers in a list. The form's tests enter
 * by openForm, fill it in, and compare what the server received, read by sent, with what was
 * shown. Holding a reply back lets a test act while a request is under way, and release lets it go
 * on. Running through most of them is one rule: what was typed outlives refusals, a lost session
 * and leaving the page, and is cleared once the question is known to have arrived.
 */
import type { Locator, Page } from '@playwright/test';
import { samplePassword } from '../server/sample-accounts';
import {
  answer,
  closeIndicator,
  expect,
  fillSignIn,
  idle,
  shown,
  signIn,
  test,
  type Server,
} from './app';

/**
 * Used for the faults and holds as well as for reading requests, so both speak of the same
 * endpoint.
 */
const PATH = 'opi/clrResource/getClrQry';
const question = (page: Page) => shown(page).getByRole('textbox', { name: 'Query:' });
const submit = (page: Page) => shown(page).getByRole('button', { name: 'Submit' });

async function openForm(page: Page): Promise<void> {
  await signIn(page, 'trial@example.com');
  await page.goto('/#/askclr');
  await expect(question(page)).toBeVisible();
}

/**
 * Counts questions that were refused, too, so a test with one refusal and one success finds two. A
 * body that is not JSON makes it throw.
 */
const sent = async (server: Server) =>
  (await server.requests(PATH)).map(({ body }) => JSON.parse(body) as Record<string, unknown>);

/** Opens a list to choose from, searches it and takes the first match; answers its name. */
async function choose(page: Page, field: Locator, text: string): Promise<string> {
  await field.click();
  const searchbox = page.getByRole('searchbox');
  // A closed modal can stay in the document, hence the exclusion of hidden ones. The searchbox
  // tells this list from the details modal, which may lie open beneath it.
  const list = page.locator('ion-modal:not(.overlay-hidden)', { has: searchbox });
  await searchbox.fill(text);
  // The text goes into the pattern unescaped, so callers pass plain words.
  const match = list.getByRole('radio').filter({ hasText: new RegExp(text, 'i') });
  await expect(match.first()).toBeVisible();
  const name = (await match.first().textContent())!.trim();
  await match.first().click();
  // Until the list has gone it would catch the next click.
  await expect(list).toHaveCount(0);
  return name;
}

/** A microphone that hears one phrase. */
async function hear(page: Page, phrase: string): Promise<void> {
  // Call this before the first page is opened, as init scripts apply to later loads. The phrase is
  // passed as an argument because the function runs in the browser and cannot see variables of the
  // test.
  await page.addInitScript((transcript) => {
    class Recognition {
      onresult?: (event: object) => void;
      onend?: () => void;
      start() {
        // The result and the end come within start itself, so the app must have set its handlers
        // before it calls start.
        this.onresult?.({ results: [[{ transcript }]] });
        this.onend?.();
      }
    }
    Object.assign(window, { SpeechRecognition: Recognition });
  }, phrase);
}

test('a question with acts, issues and a dictated fact is sent, and its answer read later', async ({
  page,
  server,
}) => {
  await hear(page, 'the shop was let in May');
  await openForm(page);
  await question(page).fill('Can the tenant stay?');
  await shown(page).getByRole('button', { name: 'Speak' }).click();

  await shown(page).getByRole('button', { name: 'Act and Section Details' }).click();
  const acts = shown(page).getByRole('button', { name: 'Select Act:' });
  const sections = shown(page).getByRole('textbox', { name: 'Select Section:' });
  const add = shown(page).getByRole('button', { name: 'Add act' });
  const actVos: object[] = [];
  for (const [row, [act, section]] of [
    ['penal', '34'],
    ['premises', ''],
    ['motor', '3'],
  ].entries()) {
    // The form already has its first row, so one is added only from the second act on.
    if (row) await add.click();
    const name = await choose(page, acts.nth(row), act);
    if (section) await sections.nth(row).fill(section);
    // Holds the full name as the list showed it, not the word searched for, because that is what
    // has to be sent.
    actVos.push({ act: name, section });
  }
  // What a removed row held is not asked about.
  await shown(page).getByRole('button', { name: 'Remove last act' }).click();
  actVos.pop();

  await shown(page).getByRole('button', { name: 'Additional Info' }).click();
  const more = page.locator('page-clr-info-modal');
  const issues = ['Is the notice valid?', 'Did it end in time?', 'Who bears the costs?'];
  for (const [row, issue] of issues.entries()) {
    if (row) await more.getByRole('button', { name: 'Add issue' }).click();
    await more.getByRole('textbox', { name: 'Issue:' }).nth(row).fill(issue);
  }
  // This list opens over the details, and choose waits until it has closed again before Next is
  // pressed.
  await choose(page, more.getByRole('button', { name: 'Select Court:' }), 'Lohit');
  await more.getByRole('button', { name: 'Next' }).click();
  await expect(more).toHaveCount(0);

  await submit(page).click();
  await expect(page.getByText('Your Query has been Sent Successfully')).toBeVisible();
  // Dictation is added to what was typed, after a space, instead of replacing it.
  const query = 'Can the tenant stay? the shop was let in May';
  // The courts are taken out, as their value depends on the server's list; here it is enough that
  // something was sent. The remaining fields must match exactly, so an unexpected one fails the
  // test.
  const [{ courts, ...rest }] = await sent(server);
  expect(courts).toBeTruthy();
  expect(rest).toEqual({
    actVos,
    query,
    factVos: [],
    issueVos: issues.map((issue) => ({ issue })),
    pleaVos: [],
    userType: 'mobile',
    email: 'trial@example.com',
  });
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page).toHaveURL(/#\/schedule$/);

  await page.goto('/#/getclr');
  const row = shown(page).getByRole('button', { name: `Q.1 ${query}` });
  await row.click();
  await expect(shown(page).getByText('AWAITING RESPONSE')).toBeVisible();
  // Until this call the question has no answer; after it, the server has one to give.
  await page.request.post('/dev/answers');
  // The row is open, so the first click closes it and the second opens it again. That has to ask
  // the server anew instead of repeating that the answer is awaited.
  await row.click();
  await row.click();
  await expect(shown(page).getByText(/The latest case on this is/)).toBeVisible();
});

test('a question that was not taken says so and stays; two taps send one', async ({
  page,
  server,
}) => {
  await openForm(page);
  await submit(page).click();
  await expect(page.getByText('Enter Query first')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  await question(page).fill('What is theft?');
  await shown(page).getByRole('button', { name: 'Act and Section Details' }).click();
  const act = shown(page).getByRole('button', { name: 'Select Act:' });
  const name = await choose(page, act, 'penal');
  await shown(page).getByRole('button', { name: 'Additional Info' }).click();
  const more = page.locator('page-clr-info-modal');
  const fact = more.getByRole('textbox', { name: 'Facts:' });
  await fact.fill('A bicycle was borrowed.');
  await more.getByRole('button', { name: 'Cancel' }).click();
  // Cancel asks because something was typed. No keeps it, as the fact found again further down
  // shows; Yes, in the next test, drops it.
  await page.getByRole('button', { name: 'No', exact: true }).click();
  await expect(more).toHaveCount(0);
  await server.fault({ path: PATH, body: '{"error": "The desk is closed today."}', times: 1 });
  await submit(page).click();
  await expect(page.getByText('The desk is closed today.')).toBeVisible();
  await shown(page).getByRole('button', { name: 'Home' }).click();
  await expect(page).toHaveURL(/#\/schedule$/);
  await page.goto('/#/askclr');
  // Read after the refusal and after leaving the page: question, act and fact must all have been
  // kept.
  await expect(question(page)).toHaveValue('What is theft?');
  await expect(act).toHaveAccessibleName(`Select Act: ${name}`);
  await shown(page).getByRole('button', { name: 'Additional Info' }).click();
  await expect(fact).toHaveValue('A bicycle was borrowed.');
  await more.getByRole('button', { name: 'Next' }).click();
  await expect(more).toHaveCount(0);

  // With the reply held back, the second tap falls while the first question is still under way.
  await server.hold({ path: PATH });
  // The page may still be sliding in.
  await submit(page).click({ trial: true });
  // The trial click ran Playwright's checks without pressing. They can be skipped now, so nothing
  // comes between the two taps.
  await submit(page).dblclick({ force: true });
  await server.release();
  await expect(page.getByText('Your Query has been Sent Successfully')).toBeVisible();
  const questions = await sent(server);
  // The refused question and one from the double tap. Three would mean that both taps had sent.
  expect(questions).toHaveLength(2);
  expect(questions[1]).toMatchObject({
    actVos: [{ act: name, section: '' }],
    factVos: [{ facts: 'A bicycle was borrowed.' }],
  });
  // A reload shows that the draft is gone from where it was kept, and not just from the fields.
  await page.reload();
  await expect(question(page)).toHaveValue('');
  await expect(act).toBeHidden();
});

test('what is sent is what is shown: changes that were dropped are in neither', async ({
  page,
  server,
}) => {
  await openForm(page);
  await question(page).fill('What is theft?');
  await shown(page).getByRole('button', { name: 'Act and Section Details' }).click();
  const open = () => shown(page).getByRole('button', { name: 'Additional Info' }).click();
  const more = page.locator('page-clr-info-modal');
  const fact = more.getByRole('textbox', { name: 'Facts:' });
  await open();
  await fact.fill('A bicycle was borrowed.');
  await more.getByRole('button', { name: 'Next' }).click();
  await expect(more).toHaveCount(0);
  await open();
  // Changes a fact that Next has already accepted. Dropping the change must bring back the
  // accepted text, not an empty field.
  await fact.fill('A bicycle was sold.');
  await more.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await open();
  await expect(fact).toHaveValue('A bicycle was borrowed.');
  // Nothing was changed this time, so Cancel has to close the details without a question.
  await more.getByRole('button', { name: 'Cancel' }).click();
  await expect(more).toHaveCount(0);

  const section = shown(page).getByRole('textbox', { name: 'Select Section:' });
  // A section without an act is turned down before it is sent: the first request on record, read
  // at the end, is the one that succeeded.
  await section.fill('378');
  await submit(page).click();
  await expect(page.getByText('Select the act to which section 378 belongs')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await section.fill('');
  await submit(page).click();
  await expect(page.getByText('Your Query has been Sent Successfully')).toBeVisible();
  const [{ factVos }] = await sent(server);
  expect(factVos).toEqual([{ facts: 'A bicycle was borrowed.' }]);
});

test('a question outlives the session that ended while it was sent', async ({ page, server }) => {
  await openForm(page);
  await question(page).fill('What is theft?');
  await server.fault({ path: PATH, status: 401, times: 1 });
  await submit(page).click();
  await expect(page.getByText('Your session has been expired')).toBeVisible();
  // The ended session is announced once. A second notice about the failed question would make this
  // two.
  await expect(page.locator('ion-toast')).toHaveCount(1);
  await expect(page).toHaveURL(/#\/login$/);
  await fillSignIn(page, 'trial@example.com', samplePassword);
  await expect(page).toHaveURL(/#\/schedule$/);
  await page.goto('/#/askclr');
  // The draft has to survive the sign-in, and the same account finds it again.
  await expect(question(page)).toHaveValue('What is theft?');
  await submit(page).click();
  await expect(page.getByText('Your Query has been Sent Successfully')).toBeVisible();
});

test('a session that ends behind the details asks nothing, and keeps them', async ({
  page,
  server,
}) => {
  await openForm(page);
  await shown(page).getByRole('button', { name: 'Act and Section Details' }).click();
  const open = () => shown(page).getByRole('button', { name: 'Additional Info' }).click();
  const more = page.locator('page-clr-info-modal');
  const issue = more.getByRole('textbox', { name: 'Issue:' });
  const path = 'opi/clrResource/getClrSubject';
  // The 401 is held until the details are open and something is typed, so the session ends behind
  // a modal with unsaved changes.
  await server.hold({ path, status: 401, times: 1 });
  await open();
  await issue.fill('Is the notice valid?');
  await server.release();
  await expect(page).toHaveURL(/#\/login$/);
  // Closing the details with changes would normally ask. Here nobody could answer usefully, so
  // they close without a question, and the text must still be there afterwards.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await fillSignIn(page, 'trial@example.com', samplePassword);
  await expect(page).toHaveURL(/#\/schedule$/);
  await page.goto('/#/askclr');
  await open();
  await expect(issue).toHaveValue('Is the notice valid?');
});

test('a question whose answer was lost is looked for before it is sent again', async ({
  page,
  server,
}) => {
  await openForm(page);
  await question(page).fill('What is theft?');
  // The question reaches the server and only its reply is lost, so the app cannot tell whether it
  // arrived.
  await server.hold({ path: PATH, drop: 'answer', times: 1 });
  await submit(page).click();
  // Whoever leaves and returns finds it still on its way.
  await shown(page).getByRole('button', { name: 'Home' }).click();
  await page.goto('/#/askclr');
  // The page was left and opened again, so the knowledge that a question is under way must not
  // depend on the page that sent it.
  await expect(submit(page)).toBeDisabled();
  await server.release();
  await expect(submit(page)).toBeEnabled();
  await submit(page).click();
  // The click lands in the corner, beside the alert in the middle. Closing it so gives no answer:
  // the text stays, and the next Submit has to ask again.
  await page.locator('ion-alert ion-backdrop').click({ position: { x: 5, y: 5 } });
  await expect(page.locator('ion-alert')).toHaveCount(0);
  await expect(question(page)).toHaveValue('What is theft?');
  await submit(page).click();
  await answer(page, 'Has your question arrived?', 'It has arrived');
  await expect(question(page)).toHaveValue('');
  // One request, although Submit was pressed three times: the later two only led to the question
  // whether it had arrived.
  expect(await sent(server)).toHaveLength(1);
});

test('a refusal is not taken for an answer still to come', async ({ page, server }) => {
  await signIn(page);
  // An error code must not look like a reply without an answer, or the reader would wait for
  // something that a retry brings at once.
  await server.fault({ path: 'opi/clrResource/getClrQryAns', errCode: 'err_odd', times: 1 });
  await page.goto('/#/getclr');
  await shown(page).getByRole('button', { name: /^Q\.2/ }).click();
  await expect(shown(page).getByText('Something went wrong')).toBeVisible();
  await expect(shown(page).getByText('AWAITING RESPONSE')).toBeHidden();
  await shown(page).getByRole('button', { name: 'Retry' }).click();
  await expect(shown(page).getByText('From the day on which possession was taken')).toBeVisible();
});

test('an answer stands under its own question, whatever was opened meanwhile', async ({
  page,
  server,
}) => {
  const path = 'opi/clrResource/getClrQryAns';
  await signIn(page);
  // The match narrows the hold to one question, so the first row's answer waits while the second
  // row's comes through.
  await server.hold({ path, match: '4021' });
  // Listening starts before the page is opened, so this catches the first request for an answer,
  // which belongs to the first row.
  const asked = page.waitForRequest(`**/${path}*`);
  await page.goto('/#/getclr');
  const rows = shown(page).getByRole('button', { name: /^Q\.\d/ });
  await rows.nth(0).click();
  await closeIndicator(page);
  await rows.nth(1).click();
  const answered = shown(page).getByText('From the day on which possession was taken');
  await expect(answered).toBeVisible();
  await server.release();
  // Waits until the late reply has arrived in full and the page has settled. Checked sooner, the
  // text could still be right merely because nothing had come to replace it.
  await (await (await asked).response())!.finished();
  await idle(page);
  await expect(answered).toBeVisible();
  await rows.nth(0).click();
  // The tags are part of the text looked for, so markup in an answer is shown as letters and not
  // rendered.
  await expect(shown(page).getByText('need is <i>present</i> for each')).toBeVisible();
});
