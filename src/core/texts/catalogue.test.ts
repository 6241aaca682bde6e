import { dayCount, Language, setCatalogueLanguage, translate } from '#/core/texts';

afterEach(() => setCatalogueLanguage(Language.EN));

it('fills the placeholders and changes nothing else', () => {
  expect(translate('listing_premium_partial', { failed: 2, total: 5, other: 'x' })).toBe(
    'Uh oh! 2/5 listings could not be marked Premium.',
  );
  expect(translate('paused_desc_2') + '5 March' + translate('paused_desc_3')).toBe(
    'Your listing will be automatically deleted on 5 March if you do not activate it before then.',
  );
  const name = `<b> & "$&" $t(login) {{date}}`;
  expect(translate('chat_msg', { name })).toBe(`${name} messaged you through Chat`);
});

it('finds the items of a list by their number', () => {
  expect(translate('setup_account_reject_screen.reasons.2')).toBe('Incorrect documents submitted');
});

it('gives the English text where there is no Arabic one, and the key where there is none at all', () => {
  setCatalogueLanguage(Language.AR);
  expect(translate('login')).toBe('تسجيل الدخول');
  expect(translate('home')).toBe('Home');
  const unknown: string[] = ['leads_dpv_screen', 'Blocked: try later', 'common', ''];
  expect(unknown.map(key => translate(key))).toEqual(unknown);
});

it('counts days as each language does', () => {
  const counted = () => [1, 2, 3, 10, 11, 100, 103].map(dayCount);
  expect(counted()).toEqual(['1 days', '2 days', '3 days', '10 days', '11 days', '100 days', '103 days']);
  setCatalogueLanguage(Language.AR);
  expect(counted()).toEqual(['يوم واحد', 'يومين', '3 أيام', '10 أيام', '11 يومًا', '100 يوم', '103 أيام']);
  expect([7, 90].map(days => translate('showing_results_for_x_days', { days }))).toEqual([
    'نتائج آخر 7 أيام',
    'نتائج آخر 90 يومًا',
  ]);
});
