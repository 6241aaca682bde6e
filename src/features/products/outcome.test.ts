import { translate } from '#/core/texts';
import { changeApplyProductMessage } from './outcome';

test('a few cars that stand for many never hide that others were refused, nor vouch for each', () => {
  expect(changeApplyProductMessage('premium', 200, 200, true).message).toBe(translate('late_success'));
  expect(changeApplyProductMessage('premium', 60, 200, true)).toEqual({
    type: 'PARTIAL',
    message: expect.stringContaining('140/200'),
  });
});
