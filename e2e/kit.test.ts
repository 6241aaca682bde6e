import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp, type Visit } from './support/app';
import { barriersOn } from './support/barriers';
import { fileOfSize } from './support/fileOfSize';
import { touch } from './support/finger';
import { becomes, until } from './support/waiting';

const { open } = useApp();

/** One section of the page that shows the component kit. */
const show = (section: string, visit?: Visit) => open({ path: `/kit?show=${section}`, ...visit });

const gone = { state: 'detached' } as const;

test('a screen reader finds a name for everything in the kit', async () => {
  const page = await open({ path: '/kit' });
  await page.getByRole('heading', { name: 'Drawings' }).waitFor();
  assert.deepEqual(await barriersOn(page), []);
});

test('escape closes the topmost overlay only and gives the focus back; a press beside the dialog is no answer', async () => {
  const page = await show('Sheets');
  await byId(page, 'open-sheet').click();
  await byId(page, 'open-modal').click();
  await byId(page, 'sample-modal').waitFor();
  await page.keyboard.press('Escape');
  await byId(page, 'sample-modal').waitFor(gone);
  await becomes(() => focused(page), 'open-modal');
  await page.keyboard.press('Escape');
  await byId(page, 'bottomsheet-close-btn').waitFor(gone);
  await becomes(() => focused(page), 'open-sheet');

  await page.goto(page.url().replace('Sheets', 'Messages'));
  await byId(page, 'open-dialog').click();
  await byId(page, 'dialog-apply-btn').waitFor();
  await page.mouse.click(5, 5);
  assert.ok(await byId(page, 'dialog-apply-btn').isVisible());
  await page.keyboard.press('Escape');
  await byId(page, 'dialog-apply-btn').waitFor(gone);
});

test('a toast lies over a dialog over a sheet', async () => {
  const page = await show('Sheets');
  await byId(page, 'open-sheet').click();
  await byId(page, 'open-modal').click();
  await byId(page, 'sample-modal').getByTestId('open-toast').click();
  await byId(page, 'sample-toast').waitFor();
  await page.waitForFunction(() =>
    ['sample-toast', 'sample-modal'].every(name => {
      const element = document.querySelector(`[data-testid="${name}"]`)!;
      const { left, top, width, height } = element.getBoundingClientRect();
      return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    }),
  );
});

test('a sheet follows the finger, returns after a short drag and leaves after a long one', async () => {
  const page = await show('Sheets');
  await byId(page, 'open-sheet').click();
  const top = async () => (await byId(page, 'bottomsheet-close-btn').boundingBox())!.y;
  await byId(page, 'bottomsheet-close-btn').click({ trial: true });
  const restsAt = await top();

  const drag = await touch(page, 195, 40);
  await drag.to(140);
  await until(async () => (await top()) - restsAt > 80);
  await drag.end();
  await becomes(top, restsAt);

  const flick = await touch(page, 195, 40);
  await flick.to(600);
  await flick.end();
  await byId(page, 'bottomsheet-close-btn').waitFor(gone);
});

test('one of 2,000 options is found by typing; what is not applied is forgotten', async () => {
  const page = await show('Pickers');
  const trigger = byId(page, 'open-options');
  const sheet = page.locator('[aria-modal=true]');
  const rows = sheet.getByTestId('options-option-btn');
  await trigger.click();
  await rows.nth(5).waitFor();
  assert.ok((await rows.count()) < 60);
  await sheet.getByTestId('header-search').fill('TOYOTA 1999');
  await sheet.getByText('Toyota 1', { exact: true }).waitFor(gone);
  await rows.click();
  await page.keyboard.press('Escape');
  await sheet.waitFor(gone);
  assert.match(await trigger.innerText(), /Land Cruiser/);

  await trigger.click();
  await sheet.getByTestId('header-search').fill('1999');
  await sheet.getByText('Toyota 1', { exact: true }).waitFor(gone);
  await rows.click();
  await byId(page, 'options-apply-btn').click();
  await sheet.waitFor(gone);
  assert.match(await trigger.innerText(), /Toyota 1999/);
});

test('a held Enter key opens a picker and does not press the reset in it', async () => {
  const page = await show('Pickers');
  const trigger = byId(page, 'open-options');
  const sheet = page.locator('[aria-modal=true]');
  await trigger.click();
  await sheet.getByText('Toyota 1', { exact: true }).click();
  await byId(page, 'options-apply-btn').click();
  await sheet.waitFor(gone);

  await trigger.focus();
  await page.keyboard.down('Enter');
  await until(async () => (await focused(page)) === 'options-reset-btn');
  // Down again without an up between is a held key.
  await page.keyboard.down('Enter');
  await page.keyboard.up('Enter');
  await page.keyboard.press('Escape');
  await sheet.waitFor(gone);
  assert.match(await trigger.innerText(), /Toyota 1/);
});

test('a picker keeps its title, two rows and its button in what the keyboard or a phone on its side leaves', async () => {
  const page = await show('Pickers');
  await byId(page, 'open-options').click();
  const sheet = page.locator('[aria-modal=true]');
  const parts = [
    byId(page, 'bottomsheet-close-btn'),
    sheet.getByTestId('options-option-btn').nth(1),
    byId(page, 'options-apply-btn'),
  ] as const;
  for (const [width, height, keyboard] of [
    [360, 640, 270],
    [740, 360, 0],
  ] as const) {
    await page.setViewportSize({ width, height });
    await page.addStyleTag({
      content: `[data-testid=bottomsheet] { padding-bottom: ${keyboard}px !important }`,
    });
    await until(async () => {
      const boxes = await Promise.all(parts.map(part => part.boundingBox()));
      const edges = [0, ...boxes.flatMap(box => [box!.y, box!.y + box!.height]), height - keyboard];
      return edges.every((edge, place) => place === 0 || edge >= edges[place - 1]!);
    });
  }
});

test('options fill the width of the dialog that holds them in wide windows', async () => {
  const page = await show('Pickers', { desk: true });
  await byId(page, 'open-options').click();
  const dialog = page.locator('[aria-modal=true]');
  await dialog.getByTestId('options-option-btn').first().waitFor();
  const widthOf = async (name: string) => (await dialog.getByTestId(name).first().boundingBox())!.width;
  await until(async () => (await widthOf('options-option-btn')) === (await widthOf('options-apply-btn')));
});

test('a picked picture of 5 MB is refused, a smaller document taken with its name', async () => {
  const page = await show('Documents');
  const pick = async (row: string, name: string, bytes: number) => {
    await byId(page, 'open-image-picker').click();
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), byId(page, row).click()]);
    await chooser.setFiles(fileOfSize(name, bytes));
    await byId(page, row).waitFor(gone);
  };
  await pick('image-picker-library', 'id.png', 5 * 1024 * 1024);
  await byId(page, 'outcome').getByText('SizeError').waitFor();
  await pick('image-picker-document', 'licence.pdf', 1000);
  await byId(page, 'outcome').getByText('licence.pdf').waitFor();
});

test('a select is worked by keyboard alone', async () => {
  const page = await show('Selects', { desk: true });
  await byId(page, 'select-outline').press('Enter');
  await page.getByRole('option', { name: 'Audi' }).waitFor();
  await page.keyboard.press('l');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Space');
  await page.getByRole('option').first().waitFor(gone);
  assert.equal(await byId(page, 'select-outline').getAttribute('aria-label'), 'Nissan');
  await becomes(() => focused(page), 'select-outline');
});

for (const [language, edge] of [
  ['en', 'right'],
  ['ar', 'left'],
] as const) {
  test(`a range grows towards the ${edge} in "${language}"`, async () => {
    const page = await show('RangeSliders', { language });
    const thumb = byId(page, 'range-slider').getByRole('slider').last();
    // The track takes the touches of its thumbs.
    const targetPosition = { x: edge === 'right' ? 100 : -100, y: 5 };
    await thumb.dragTo(thumb, { force: true, steps: 6, targetPosition });
    await page.getByText(/2026/).waitFor();
    await page.getByText(/2012/).waitFor();
  });
}

const focused = (page: Page) => page.evaluate(() => document.activeElement?.getAttribute('data-testid'));
