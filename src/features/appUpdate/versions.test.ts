import { isAppOutdated, shouldForceUpdate } from './versions';

test.each([
  // installed, soft, hard, outdated, forced
  ['3.10.0', '', '', false, false],
  ['3.10.0', '3.10.0', '3.9.0', false, false],
  ['3.10.0', '3.9.0', '3.10', false, false],
  ['3.9.0', '3.10.0', '', true, false],
  ['3.9.0', '', '3.10.0', true, true],
  ['3.9.0', '3.0.0', '3.9.0.1', true, true],
  ['10.0.0', '9.9.9', '9.9.9', false, false],
])('version %s against %p and %p', (version, soft, hard, outdated, forced) => {
  expect(isAppOutdated(version, soft, hard)).toBe(outdated);
  expect(shouldForceUpdate(version, hard)).toBe(forced);
});
