/*
 * Drives the reader's own collections in a browser: bookmark folders, the register under the PLR
 * tab with its notes, and the search history. A sign-in runs before each test, and small helpers
 * search, change tabs and open an entry or a note. Many tests hold, fail or drop a reply, carry on
 * as a reader would meanwhile, and then look at the screen and often at the requests the server
 * received. A hold or fault has to be set before the step whose request it should catch.
 */
import type { Locator, Page } from '@playwright/test';
import { samplePassword } from '../server/sample-accounts';
import {
  closeIndicator,
  expect,
  fillSignIn,
  leavePage,
  pressBack,
  shown,
  signIn,
  test,
} from './app';

// The promise of signIn is returned, so a test body starts once it has finished.
test.beforeEach(({ page }) => signIn(page));

/**
 * One dialog may still be closing while the next opens; the last in document order is taken.
 */
const modal = (page: Page) => page.locator('ion-modal').last();
/**
 * With exact, a string has to match the whole name, so Add does not find Add to the law register.
 * A regular expression is matched as it stands.
 */
const button = (where: Locator, name: string | RegExp) =>
  where.getByRole('button', { name, exact: true });

async function search(page: Page, words: string): Promise<void> {
  await shown(page).getByRole('searchbox').fill(words);
  await shown(page).getByRole('searchbox').press('Enter');
  // Waiting for a row lets callers pick one straight away.
  await expect(page.locator('case-row').first()).toBeVisible();
}

async function openTab(page: Page, name: string): Promise<void> {
  await page.locator('ion-tab-button', { hasText: name }).click();
}

/**
 * Does not wait for the entry to load, as some tests let that very load fail.
 */
async function openEntry(page: Page): Promise<void> {
  await openTab(page, 'PLR');
  await shown(page).getByText('Notice to quit').click();
}

/** Opens the note on the first case of the entry that is shown. */
async function openNote(page: Page): Promise<Locator> {
  // The heading shows that the entry has its cases; before that there may be no row to open.
  await expect(shown(page).getByText('CASES')).toBeVisible();
  await shown(page).locator('swipe-row').first().click();
  // Once the title has changed, the locator returned below is used on the page of the note and not
  // on the entry beneath it.
  await expect(shown(page).locator('ion-title')).toHaveText('Law Points');
  return shown(page).getByRole('textbox', { name: 'Law Points' });
}

test('search results are filed together in a new folder and found again', async ({ page }) => {
  await search(page, 'lighthouse');
  await shown(page).locator('.sort-bar').getByText('Bookmark').click();
  await expect(modal(page).getByRole('checkbox')).toHaveCount(25);
  await button(modal(page), 'Select All').click();
  // The number on the button is that of the ticked results, here the 25 from Select All.
  await button(modal(page), 'Ok (25)').click();

  // The ampersand and the tags have to come through as plain characters: the title is looked for
  // literally in the dialog, the folder list and the question before deletion.
  const title = 'Lights & <i>shores</i>';
  await modal(page).getByRole('textbox', { name: 'Title' }).fill(title);
  await button(modal(page), 'Add').click();
  // Adding the folder does not file anything yet; choosing it in the list does.
  await modal(page).getByText(title).click();
  // The notice of it does not keep Escape from the dialog.
  await expect(page.getByText('Your Bookmark has been saved successfully')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(modal(page)).toHaveCount(0);
  await button(shown(page), 'Back').click();
  await openTab(page, 'Bookmarks');
  await shown(page).getByText(title).click();
  await expect(shown(page).getByText('Total Bookmarks: 25')).toBeVisible();
  const first = shown(page).locator('swipe-row').first();
  // Read while the row still exists, because the question before deletion has to name this very
  // citation.
  const citation = (await first.innerText()).trim();
  await first.getByRole('button').press('Delete');
  await expect(page.getByRole('alertdialog')).toContainText(
    `${citation} from the category ${title}`,
  );
  await button(page.getByRole('alertdialog'), 'Yes').click();
  await expect(shown(page).getByText('Total Bookmarks: 24')).toBeVisible();
});

test('a refused tick goes back and says why; notes are not dropped by a slip', async ({
  page,
  server,
}) => {
  await search(page, 'lighthouse');
  await page.locator('case-row .text').first().click();
  await button(shown(page), 'Add to the law register').click();
  const box = modal(page).getByRole('checkbox', { name: 'Limitation' });
  await expect(box).toBeVisible();
  // Cuts off the browser itself, so the tick cannot be stored. The box has to go back, or it would
  // show a state the server does not have.
  await page.context().setOffline(true);
  await box.click();
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await expect(box).not.toBeChecked();
  await page.context().setOffline(false);

  await box.click();
  await expect(page.getByText('Your PLR has been saved successfully')).toBeVisible();
  // Clicking a ticked box asks first, because taking the case out would drop its notes as well; No
  // leaves the tick in place.
  await box.click();
  await button(page.getByRole('alertdialog'), 'No').click();
  await expect(box).toBeChecked();
  // Ticking uses the same path with POST, so the methods are compared and not the number of
  // requests.
  expect((await server.requests('api/plr/cases')).map(({ method }) => method)).not.toContain(
    'DELETE',
  );
});

test('a tick that is stored after its list was closed shows in the next', async ({
  page,
  server,
}) => {
  await search(page, 'lighthouse');
  await page.locator('case-row .text').first().click();
  const open = () => button(shown(page), 'Add to the law register').click();
  const box = modal(page).getByRole('checkbox', { name: 'Limitation' });
  await open();
  await expect(box).toBeVisible();
  // Holds the one request that the next click sends, so that the list can be closed while it is
  // unanswered.
  await server.hold({ path: 'api/plr/cases', times: 1 });
  await box.click();
  await button(modal(page), 'Close').click();
  await expect(modal(page)).toHaveCount(0);
  await open();
  // This is the box of the second list, since the locator is looked up anew. It was opened before
  // the tick was stored and has to learn of it on release, without being opened again.
  await expect(box).not.toBeChecked();
  await server.release();
  await expect(box).toBeChecked();
});

/**
 * The angle brackets and the line break would be changed or lost if the note were taken for markup
 * on its way to the server or back.
 */
const words = 'Waived where x < 5 days and y > 3;\nsee <the order> below.';

test('a note whose save fails is still there on return, and saved then', async ({
  page,
  server,
}) => {
  const save = () => button(shown(page), 'Save').click();
  await openEntry(page);
  let note = await openNote(page);
  // The stored note also holds < and >, which have to appear as characters in the field.
  await expect(note).toHaveValue(/for x < 3 months .* for y > 6 months/);
  await note.fill(words);
  await page.context().setOffline(true);
  await save();
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  // Online again before leaving, so that the entry can load; the unsaved text has to come from
  // what the app kept.
  await page.context().setOffline(false);

  await button(shown(page), 'Back').click();
  note = await openNote(page);
  await expect(note).toHaveValue(words);
  await save();
  // The alert confirms the save. It is left open until the fault is set, because closing it goes
  // back to the entry and loads that anew.
  await expect(button(page.getByRole('alertdialog'), 'Close')).toBeVisible();
  // What was saved shows, also where the entry cannot be loaded anew.
  await server.fault({ path: 'api/plr/cases', status: 500, times: 1 });
  await button(page.getByRole('alertdialog'), 'Close').click();
  await expect(shown(page).getByText('Something went wrong')).toBeVisible();
  // openNote waits for the cases, so the entry has to keep showing them in spite of the failed
  // load.
  note = await openNote(page);
  await expect(note).toHaveValue(words);
  await expect(shown(page).getByText('Not saved yet')).toBeHidden();
});

test('a note outlives the session that ended while it was saved', async ({ page, server }) => {
  await openEntry(page);
  await (await openNote(page)).fill(words);
  // Fails one save as an ended session would; the same path works again after the new sign-in.
  await server.fault({ path: 'api/plr/cases/notes', status: 401, times: 1 });
  await button(shown(page), 'Save').click();
  await expect(page).toHaveURL(/#\/login$/);
  // The form is filled in where the app itself has led, so the draft has to outlast both the end
  // of one session and the start of the next.
  await fillSignIn(page, 'reader@example.com', samplePassword);
  await expect(page).toHaveURL(/#\/schedule$/);
  await openEntry(page);
  await expect(await openNote(page)).toHaveValue(words);
});

const NOTES = 'api/plr/cases/notes';

/** Saves a note on the first case of the entry, as another device would. */
async function saveElsewhere(page: Page, notes: string): Promise<void> {
  // The function runs in the browser and cannot see the variables of this file. The note is
  // therefore handed over as an argument, and the path is written out instead of using NOTES.
  await page.evaluate(async (notes) => {
    const headers = { Authorization: `Bearer "${localStorage.getItem('auth_token')}"` };
    // With a body it posts, without one it gets. One type describes both lists, and each caller
    // reads the one that its path returns.
    const ask = async (path: string, body?: URLSearchParams) =>
      (await fetch(path, { headers, body, method: body ? 'POST' : 'GET' })).json() as Promise<{
        readonly plrs: readonly { readonly id: string; readonly title: string }[];
        readonly cases: readonly { readonly id: string }[];
      }>;
    const { plrs } = await ask('api/plr');
    const { id } = plrs.find(({ title }) => title === 'Notice to quit')!;
    const { cases } = await ask(`api/plr/cases?id=${id}`);
    // The first case is the one openNote opens. This request is counted under NOTES too, which
    // matters to the numbers the test of two devices expects.
    await ask('api/plr/cases/notes', new URLSearchParams({ id, caseid: cases[0].id, notes }));
  }, notes);
}

test('a slow save neither loses what was typed since nor lands on a later one', async ({
  page,
  server,
}) => {
  const save = () => button(shown(page), 'Save').click();
  await openEntry(page);
  let note = await openNote(page);
  // Just the first save is held; the reader writes on, leaves, returns and saves again while it is
  // unanswered.
  await server.hold({ path: NOTES, times: 1 });
  await note.fill('The first text.');
  await save();
  // With the indicator gone, the field can be used although the save is still under way.
  await closeIndicator(page);
  await note.fill('The second text.');
  await button(shown(page), 'Back').click();
  note = await openNote(page);
  await expect(note).toHaveValue('The second text.');
  await save();
  await closeIndicator(page);
  await note.press('End');
  // Typed after the second save was asked for, so it belongs to neither of the two texts sent.
  await note.pressSequentially(' And more.');
  await server.release();
  await expect(page.getByText('Saved, but for what you have written since.')).toBeVisible();
  await expect(note).toHaveValue('The second text. And more.');
  // The bodies are form-encoded, so the notes are parsed out. The order matters as well: the older
  // text must not arrive last and replace the newer.
  const sent = (await server.requests(NOTES)).map(({ body }) =>
    new URLSearchParams(body).get('notes'),
  );
  expect(sent).toEqual(['The first text.', 'The second text.']);

  // An address without # loads the app anew, so the words not yet sent have to come from storage
  // and not from memory.
  await page.goto('/');
  await openEntry(page);
  note = await openNote(page);
  await expect(note).toHaveValue('The second text. And more.');
  await expect(shown(page).getByText('Not saved yet')).toBeVisible();
  // What the server holds is the reader's own second text, which must not be mistaken for someone
  // else's.
  await expect(shown(page).getByText('Saved on another device')).toBeHidden();
});

test('a note of another device is shown beside the own one and not overwritten', async ({
  page,
  server,
}) => {
  await openEntry(page);
  const note = await openNote(page);
  await note.fill('Written on this phone.');
  // Stored as markup but looked for as bare text, so the paragraph tags must not be shown.
  await saveElsewhere(page, '<p>Written on the desk.</p>');
  await button(shown(page), 'Save').click();
  await expect(shown(page).getByText('Written on the desk.', { exact: true })).toBeVisible();
  await expect(note).toHaveValue('Written on this phone.');
  // The one request is that of saveElsewhere. The save made here found another text on the server
  // and did not send its own.
  expect(await server.requests(NOTES)).toHaveLength(1);

  await button(shown(page), 'Take this text').click();
  await expect(note).toHaveValue('Written on the desk.');
  await button(shown(page), 'Undo').click();
  await expect(note).toHaveValue('Written on this phone.');
  // The other text has now been seen, so the same button goes through and makes the second
  // request.
  await button(shown(page), 'Save').click();
  await expect(page.getByText('saved successfully')).toBeVisible();
  expect(await server.requests(NOTES)).toHaveLength(2);
});

test('whoever takes back a slip writes on where it was', async ({ page }) => {
  await openEntry(page);
  const note = await openNote(page);
  await note.fill('Rent in arrears.');
  await note.press('Home');
  // Typed key by key, because fill would replace the whole value and leave no slip at the start to
  // undo.
  await note.pressSequentially('No ');
  await note.press('Control+z');
  // Shows where the cursor is after the undo: had it jumped to the end, the value would read Rent
  // in arrears.All with a space after it.
  await note.pressSequentially('All ');
  await expect(note).toHaveValue('All Rent in arrears.');
});

test('words that look like markup stay words', async ({ page }) => {
  const words = 'sub-clause <i> of s.3, <b>not</b> s.4';
  await openEntry(page);
  await (await openNote(page)).fill(words);
  await button(shown(page), 'Save').click();
  await button(page.getByRole('alertdialog'), 'Close').click();
  // Loading the app anew makes sure that the words shown have been to the server and back.
  await page.goto('/');
  await openEntry(page);
  await expect(await openNote(page)).toHaveValue(words);
});

test('nothing is saved over an entry that has not loaded', async ({ page, server }) => {
  await server.fault({ path: 'api/plr/cases', status: 500, times: 1 });
  await openEntry(page);
  await expect(shown(page).getByText('Something went wrong')).toBeVisible();
  // The pattern covers Save title and Save description alike. Saving sends both fields together,
  // so doing it before the entry is there could replace the stored ones with nothing.
  await expect(button(shown(page), /^Save/)).toHaveCount(0);
  await button(shown(page), 'Retry').click();
  await shown(page).getByRole('textbox', { name: 'title' }).fill('Notice, and its waiver');
  await button(shown(page), 'Save title').click();
  await expect(page.getByText('Your message has been succesfully saved.')).toBeVisible();
  const sent = new URLSearchParams((await server.requests('api/plr')).at(-1)?.body);
  expect(sent.get('title')).toBe('Notice, and its waiver');
  // The description was not touched, yet it has to go along with the new title as it was loaded.
  expect(sent.get('description')).toContain('Form and service of the notice');
});

test('a new entry whose title is taken keeps its description; two taps make one', async ({
  page,
  server,
}) => {
  await openTab(page, 'PLR');
  await expect(shown(page).getByRole('heading', { name: 'Register Entries' })).toBeVisible();
  await button(shown(page), 'Create new').click();
  // Gives the two fields in the order of their names, which the destructuring relies on.
  const [title, description] = ['Title', 'Description'].map((name) =>
    modal(page).getByRole('textbox', { name }),
  );
  await title.fill('Limitation');
  await description.fill('When time begins to run.');
  await button(modal(page), 'Add').click();
  const taken = page.getByText('Folder Already Exist');
  // While its text is drawn anew, the notice has no place.
  await expect
    .poll(async () => {
      const [notice, field] = await Promise.all([taken.boundingBox(), description.boundingBox()]);
      // The notice has to lie below the field: if that starts at 300 and is 100 high, the notice
      // must start beyond 400. A missing box counts as not yet.
      return !!notice && !!field && notice.y > field.y + field.height;
    })
    .toBe(true);
  await expect(description).toHaveValue('When time begins to run.');
  await title.fill('Limitation, once more');
  // A forced click would land on the indicator while that fades.
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await server.hold({ path: 'api/plr', match: 'title=' });
  // Forced, because the indicator raised by the first click may cover the button, and an ordinary
  // second click would wait for it to go.
  await button(modal(page), 'Add').dblclick({ force: true });
  await server.release();
  await expect(shown(page).getByText('Limitation, once more')).toBeVisible();
  const made = (await server.requests('api/plr')).filter(({ method }) => method === 'POST');
  // One for the title that was taken and one for the double click; a third would mean that both
  // taps were sent.
  expect(made).toHaveLength(2);
});

test('a folder whose making was not confirmed shows once its form is closed', async ({
  page,
  server,
}) => {
  await openTab(page, 'Bookmarks');
  await button(shown(page), 'Create new').click();
  await modal(page).getByPlaceholder('Enter your title').fill('Lost and found');
  // Here the request is carried out and its answer is lost, so the app reports an error although
  // the folder exists.
  await server.fault({ path: 'api/bookmark/category', match: 'title=', drop: 'answer', times: 1 });
  await button(modal(page), 'Add').click();
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await button(modal(page), 'Close').click();
  await expect(shown(page).getByText('Lost and found')).toBeVisible();
});

test('an entry has one name, and goes from the list when only the answer was lost', async ({
  page,
  server,
}) => {
  await openTab(page, 'PLR');
  const entry = shown(page).getByText('Land acquisition: market value');
  // A locator that matched two elements would fail here, so this also checks that the name appears
  // once.
  await expect(entry).toBeVisible();
  await shown(page).getByRole('searchbox').fill('market value');
  await expect(shown(page).locator('swipe-row')).toHaveCount(1);
  await server.fault({ path: 'api/plr', match: 'id=', drop: 'answer', times: 1 });
  await shown(page).locator('swipe-row').getByRole('button').press('Delete');
  await expect(page.getByRole('alertdialog')).toContainText('Land acquisition: market value');
  await button(page.getByRole('alertdialog'), 'Yes').click();
  await expect(entry).toBeHidden();
  // The search words still stand in the field, so the list that lost its one match says so.
  await expect(shown(page).getByText('Nothing matches.')).toBeVisible();
});

test('a slow deletion leaves readers where they have gone meanwhile', async ({ page, server }) => {
  await openTab(page, 'Bookmarks');
  const folder = shown(page).locator('swipe-row', { hasText: 'Demurrage' });
  await server.hold({ path: 'api/bookmark/category', match: 'id=', times: 1 });
  await folder.getByRole('button').press('Delete');
  await button(page.getByRole('alertdialog'), 'Yes').click();
  await expect(page.locator('ion-loading')).toBeVisible();
  // Back takes away the indicator and not the page, while the deletion goes on.
  await pressBack(page);
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await shown(page).getByText('View All Bookmarks').click();
  await expect(page).toHaveURL(/bookmarkdetail$/);
  await server.release();
  await expect(page.getByText('Bookmark category deleted successfully')).toBeVisible();
  // The notice goes after three seconds; a page that would take this one's place comes at once.
  await expect(page.getByText('Bookmark category deleted successfully')).toBeHidden();
  await expect(page).toHaveURL(/bookmarkdetail$/);
  await leavePage(page);
  await expect(shown(page).getByText('View All Bookmarks')).toBeVisible();
  // Another folder in view shows that the list is drawn; otherwise the deleted one could be
  // missing just because nothing is there yet.
  await expect(shown(page).getByText('Cheques')).toBeVisible();
  await expect(folder).toBeHidden();
});

test('a slow save renames the entry in the list too', async ({ page, server }) => {
  await openEntry(page);
  await shown(page).getByRole('textbox', { name: 'title' }).fill('Notice to leave');
  await server.hold({ path: 'api/plr', match: 'title=', times: 1 });
  await button(shown(page), 'Save title').click();
  await closeIndicator(page);
  await leavePage(page);
  // Until the server has answered, the list keeps the old title; the release alone then has to
  // change it, without a further step by the reader.
  await expect(shown(page).getByText('Notice to quit')).toBeVisible();
  await server.release();
  await expect(shown(page).getByText('Notice to leave')).toBeVisible();
});

test('a folder stays ticked though an older list arrives late', async ({ page }) => {
  await search(page, 'lighthouse');
  const bookmark = page
    .locator('case-row')
    .first()
    .getByRole('button', { name: /bookmark/i });
  await bookmark.click();
  const folder = modal(page).getByRole('checkbox', { name: 'Cheques' });
  await expect(folder).not.toBeChecked();
  let isOlder = false;
  let letCome = () => {};
  const mayCome = new Promise<void>((resolve) => (letCome = resolve));
  await page.route('**/api/bookmark/category?*', async (route) => {
    // Fetched now and delivered later: the list is that of a moment when Cheques was not yet
    // ticked.
    const response = await route.fetch();
    isOlder = true;
    await mayCome;
    await route.fulfill({ response });
  });
  await modal(page).getByRole('textbox', { name: 'Title' }).fill('Wrecks');
  await button(modal(page), 'Add').click();
  await expect(modal(page).getByRole('textbox', { name: 'Title' })).toHaveValue('');
  // The tick may come once the older answer has been taken, or that answer could already contain
  // it.
  await expect.poll(() => isOlder).toBe(true);
  await folder.click();
  letCome();
  // The new folder is the sign that the late list has arrived; checked sooner, the tick below
  // would prove nothing.
  await expect(modal(page).getByRole('checkbox', { name: 'Wrecks' })).toBeVisible();
  await expect(folder).toBeChecked();
});

test('the keyboard stays on the folder that it ticks', async ({ page, server }) => {
  await search(page, 'lighthouse');
  await page.locator('case-row .citation').first().click();
  await shown(page).getByRole('button', { name: 'Add to the law register' }).click();
  const folder = modal(page).getByRole('checkbox', { name: 'Notice to quit' });
  // Without times, the hold stays on this path until release, so a second request by mistake would
  // be caught as well.
  await server.hold({ path: 'api/plr/cases' });
  await folder.press(' ');
  await expect(folder).toHaveAttribute('aria-busy', 'true');
  // What is being stored is not changed meanwhile.
  await folder.press(' ');
  await expect(folder).toBeChecked();
  await expect(folder).toBeFocused();
  await server.release();
  await expect(folder).toHaveAttribute('aria-busy', 'false');
  // Goes to whatever has the focus, so it reaches the folder just because the focus has not moved.
  await page.keyboard.press(' ');
  await page
    .getByRole('alertdialog', { name: 'Notice to quit' })
    .getByRole('button', { name: 'Yes' })
    .press('Enter');
  await expect(folder).not.toBeChecked();
  await expect(folder).toBeFocused();
  // The key pressed while the box was busy has sent nothing: one request for the tick and one for
  // its removal.
  expect((await server.requests('api/plr/cases')).map(({ method }) => method)).toEqual([
    'POST',
    'DELETE',
  ]);
});

test('every folder is offered for a bookmark', async ({ page }) => {
  await search(page, 'lighthouse');
  await page
    .locator('case-row')
    .first()
    .getByRole('button', { name: /bookmark/i })
    .click();
  // The number of the reader's folders, so a list that was cut short would fail.
  await expect(modal(page).getByRole('checkbox')).toHaveCount(12);
});

test('an entry without a title goes by its topic, also when it is saved', async ({
  page,
  server,
}) => {
  // The title is null and the id a number; topic1 is the name the entry has to go by.
  const entry = { id: 7, title: null, topic1: 'Mesne profits', dataType: 'offline' };
  const json = (reply: object) => JSON.stringify({ err_code: 'SUCCESS', ...reply });
  await server.fault({ path: 'api/plr', body: json({ plrs: [entry] }) });
  // There is no list of cases in this answer and the code is in small letters; the page has to
  // take it for an entry without cases and not for an error.
  await server.fault({ path: 'api/plr/cases', body: '{"err_code": "success", "id": 7}' });
  await openTab(page, 'PLR');
  await shown(page).getByText('Mesne profits').click();
  await expect(shown(page).getByRole('textbox', { name: 'title' })).toHaveValue('Mesne profits');
  await expect(shown(page).getByText('No cases yet')).toBeVisible();
  await shown(page)
    .getByRole('textbox', { name: 'Description' })
    .fill('What is owed after notice.');
  await button(shown(page), 'Save description').click();
  await expect(page.getByText('Your message has been succesfully saved.')).toBeVisible();
  const sent = new URLSearchParams((await server.requests('api/plr')).at(-1)?.body);
  // The topic shown in the title field is sent as the title, although the description alone was
  // changed.
  expect(sent.get('title')).toBe('Mesne profits');
});

test('a history without searches is empty, whatever code it bears', async ({ page, server }) => {
  const path = 'api/user/history';
  // The code is not one of success, the count is text and there is no list. The page still has to
  // call the history empty and not report a failure.
  await server.fault({ path, body: '{"err_code": "NO_RECORDS", "count": "0"}' });
  await openTab(page, 'History');
  await expect(shown(page).getByText('No searches yet')).toBeVisible();
});

test('an earlier search is run again whole, deleted and brought back', async ({ page, server }) => {
  await openTab(page, 'History');
  await shown(page).getByText('rent, notice and tenant').click();
  await expect(page.locator('case-row').first()).toBeVisible();
  // The latest search is the one run from the history. Its words have to stay one query, comma
  // included, and the filter has to come along as a parameter of its own.
  const query = new URLSearchParams((await server.requests('api/search')).at(-1)?.query);
  expect(query.get('q')).toBe('rent, notice and tenant');
  expect(query.getAll('filterstring')).toEqual(['arrears']);
  // What the search was narrowed by is marked too; what stands between its words is not.
  const marked = await page.locator('case-row .highlight').allInnerTexts();
  expect(marked.map((word) => word.toLowerCase())).toContain('arrears');
  expect(marked).not.toContain(',');

  await button(shown(page), 'Back').click();
  const record = shown(page).getByText('rent, notice and tenant').first();
  await shown(page).getByRole('checkbox', { name: 'rent, notice and tenant' }).first().click();
  await button(shown(page), 'Delete').click();
  await button(page.getByRole('alertdialog'), 'OK').click();
  await expect(page.getByText('Successfully Deleted')).toBeVisible();
  await expect(record).toBeHidden();

  await shown(page).locator('ion-select').click();
  // Restore works on the period chosen here; a week reaches back to the record that was just
  // deleted.
  await page.getByRole('radio', { name: '1 Week' }).click();
  await button(shown(page), 'Restore').click();
  await button(page.getByRole('alertdialog'), 'OK').click();
  await expect(record).toBeVisible();
});

test('a search of a combined plan finds the same again, and its history after a reload', async ({
  page,
  server,
}) => {
  const reminder = page.getByRole('alertdialog');
  // The reminder can come up at any step, so a handler dismisses it whenever it gets in the way,
  // and the steps need not expect it.
  await page.addLocatorHandler(reminder, () => button(reminder, 'later').click());
  await signIn(page, 'ending@example.com');
  await page.goto('/#/freetext');
  await expect(shown(page).getByText('Free Text Search')).toBeVisible();
  await shown(page).getByRole('searchbox').fill('notice');
  await button(shown(page), 'Search').click();
  const title = shown(page).locator('ion-title');
  await expect(title).toHaveText(/of \d+/);
  // The whole title is kept, count included, so that the search run again from the history has to
  // find the same.
  const found = await title.innerText();
  await page.goto('/#/searchistory');
  await shown(page).getByText('notice', { exact: true }).first().click();
  await expect(page).toHaveURL(/searchhistorycases$/);
  await expect(title).toHaveText(found);
  // The reload leads back to the history list, and the unchanged number shows that it did not run
  // the search once more.
  const before = await server.requests('api/search');
  await page.reload();
  await expect(page).toHaveURL(/searchistory$/);
  expect(await server.requests('api/search')).toHaveLength(before.length);
});

test('nothing is ticked any more in a history that came late after a deletion', async ({
  page,
  server,
}) => {
  await openTab(page, 'History');
  await shown(page).getByRole('checkbox', { name: 'saffron' }).click();
  // Fails the load of the history that follows the deletion, so that the new list comes by way of
  // Retry.
  await server.fault({ path: 'api/user/history', status: 500, times: 1 });
  await button(shown(page), 'Delete').click();
  await button(page.getByRole('alertdialog'), 'OK').click();
  await button(shown(page), 'Retry').click();
  await expect(shown(page).getByText('saffron')).toBeHidden();
  // A tick kept for the deleted record would count as a choice; the message shows that none is
  // left.
  await button(shown(page), 'Delete').click();
  await expect(page.getByText('Select atleast one checkbox')).toBeVisible();
});
