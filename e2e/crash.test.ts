/*
 * Checks the runner's rule for repeating journeys by letting it run this very file in a child
 * process. With FAILING set, the file holds three journeys that fail at first; without it, one
 * test starts the runner and compares its report.
 */
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { test } from 'node:test';
import { useApp } from './support/app';

// The test runs this file once more by itself, for the journeys that are to fail.
if (process.env.FAILING) {
  const { open } = useApp();
  // A repetition is recognised by the name filter it is started with.
  const isRepeated = process.execArgv.some(word => word.startsWith('--test-name-pattern'));
  const crash = async () => {
    const page = await open();
    // The navigation fails as the page dies, which is expected here.
    await Promise.all([page.waitForEvent('close'), page.goto('chrome://crash').catch(() => {})]);
  };
  test('crashes once', () => (isRepeated ? undefined : crash()));
  test('crashes again', crash);
  test('fails', () => assert.ok(isRepeated));
} else
  test('a journey is run once more when its browser has crashed, and for no other reason', () => {
    // Inherited, this variable would make the inner run take itself for a part of the outer one
    // and report differently.
    const { NODE_TEST_CONTEXT: _, ...env } = process.env;
    const { status, stdout } = spawnSync(process.execPath, ['scripts/journeys.mjs', 'e2e/crash.test.ts'], {
      env: { ...env, FAILING: 'yes' },
      encoding: 'utf8',
    });
    assert.deepEqual(
      stdout.replace(/ \d+ -/g, ':').match(/^(ok|not ok|The browser crashed)(?!.*# SKIP).*/gm),
      [
        'not ok: crashes once',
        'not ok: crashes again',
        'not ok: fails',
        'The browser crashed, so this journey is run once more: crashes once',
        'ok: crashes once',
        'The browser crashed, so this journey is run once more: crashes again',
        'not ok: crashes again',
      ],
    );
    assert.equal(status, 1);
  });
