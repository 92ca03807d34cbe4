/*
 * Checks that the page's content policy refuses scripts added in three ways, while one inline
 * script that stands in the head from the start still runs.
 */
import { expect, shown, test } from './app';

test('nothing runs but the app’s own scripts, and those that a phone puts before them', async ({
  page,
}) => {
  await page.route('/', async (route) => {
    const response = await route.fetch();
    // Old phones have the bridge to their abilities written into the page so.
    const bridge = '<head><script>window.ran = ["bridge"]</script>';
    await route.fulfill({ response, body: (await response.text()).replace('<head>', bridge) });
  });
  // Answered with a working script, so that a policy that let it through would show as one more
  // entry in ran.
  await page.route('https://elsewhere.test/**', (route) =>
    route.fulfill({ contentType: 'text/javascript', body: 'ran.push("foreign script")' }),
  );
  await page.goto('/');
  await expect(shown(page).getByRole('button', { name: 'Skip' })).toBeVisible();
  const refused = await page.evaluate(async () => {
    const refused: string[] = [];
    document.addEventListener('securitypolicyviolation', ({ effectiveDirective }) =>
      refused.push(effectiveDirective),
    );
    document.body.insertAdjacentHTML('beforeend', '<img src="x:" onerror="ran.push(`handler`)">');
    const add = (script: Partial<HTMLScriptElement>) =>
      document.body.append(Object.assign(document.createElement('script'), script));
    add({ textContent: 'ran.push("inline script")' });
    add({ src: 'https://elsewhere.test/script.js' });
    // Violations are reported by events that come later, so this waits frame by frame for all
    // three.
    while (refused.length < 3) await new Promise(requestAnimationFrame);
    return refused.sort();
  });
  // The onerror handler counts as script-src-attr, the inline and the foreign script as
  // script-src-elem. Sorting makes the order of arrival irrelevant.
  expect(refused).toEqual(['script-src-attr', 'script-src-elem', 'script-src-elem']);
  expect(await page.evaluate('ran')).toEqual(['bridge']);
});
