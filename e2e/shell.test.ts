import { expect, pressBack, test } from './app';

test('a visitor walks the menu, and Back leaves no page without a way', async ({ page }) => {
  await page.goto('/');
  await expect(page).toHaveURL(/#\/tutorial$/);
  await page.goto('/#/contact');
  await expect(page).toHaveURL(/#\/contact$/);
  await pressBack(page);
  await expect(page).toHaveURL(/#\/tutorial$/);
  await pressBack(page);
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText('Are you sure you want to exit?');
  await pressBack(page);
  await expect(question).toBeHidden();
});
