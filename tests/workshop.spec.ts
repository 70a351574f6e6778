/*
 * Opens every sample of the workshop, and each case in it, and gathers errors together with texts
 * that were left unfilled. The samples are dealt out over the tests: share 1 of 4 takes those at
 * 1, 5, 9 and so on. `place` names what is open at the moment, so a listener that fires later can
 * say where the error arose.
 */
import { expect, test } from './fixtures';

test.use({ build: 'workshop' });

const SHARES = 4;
const looks = ['theme=light&lang=cs', 'theme=dark&lang=en'];

for (let share = 0; share < SHARES; share += 1) {
  test(`every sample opens without an error (${share + 1} of ${SHARES})`, async ({ page }) => {
    test.slow();
    let place = 'the list';
    const problems: string[] = [];
    page.on('pageerror', ({ message }) => problems.push(`${place}: ${message}`));
    page.on('console', (message) => {
      // One sample holds a script in order to show that it is not run.
      if (message.text().startsWith('Blocked script execution')) return;
      if (message.type() === 'error') problems.push(`${place}: ${message.text()}`);
    });

    // Even shares see the light Czech look, odd ones the dark English one.
    await page.goto(`/?${looks[share % looks.length]}`);
    const samples = page.getByTestId('sample');
    await expect(samples.first()).toBeVisible();
    const names = await samples.allTextContents();

    // A sample may cover the workshop's own buttons with a sheet, so they are pressed from afar.
    for (let index = share; index < names.length; index += SHARES) {
      place = names[index]!;
      await samples.nth(index).dispatchEvent('click');
      await expect(page.getByTestId('stage')).toBeAttached();
      // `all` does not wait, hence the wait for the stage before it.
      for (const choice of await page.getByTestId('case').all()) {
        place = `${names[index]} ${await choice.textContent()}`;
        await choice.dispatchEvent('click');
        const text = await page.evaluate(async () => {
          // The timeout is set inside a frame callback and runs after it, so the text is read once
          // the case has had a chance to render.
          await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
          return document.body.innerText;
        });
        const leftover = /\b(undefined|NaN)\b|\[missing|%\d\$s|\{\{\w+\}\}/.exec(text);
        if (leftover) problems.push(`${place} shows "${leftover[0]}"`);
      }
      await page.getByTestId('allSamples').dispatchEvent('click');
    }
    expect(problems).toEqual([]);
  });
}
