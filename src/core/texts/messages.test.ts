import { routeName, type ScreenKey, SCREENS } from '#/core/routes';
import { Language, messages, setCatalogueLanguage } from '#/core/texts';

type Tree = { [name: string]: string | string[] | Tree };

const flat = (tree: Tree | string[], path = ''): [string, string][] =>
  Object.entries(tree).flatMap(([name, item]) =>
    typeof item === 'string' ? [[path + name, item] as [string, string]] : flat(item, `${path}${name}.`),
  );

const shape = (text: string) => ({
  placeholders: [...text.matchAll(/{{(.+?)}}/g)].map(([, name]) => name).sort(),
  marks: text.split('**').length - 1,
  // A mark that leads to a joined date brings a blank of its own.
  blanks: [text.startsWith(' '), text.endsWith(' ')],
});

const english = Object.fromEntries(flat(messages.en));
const arabic = Object.fromEntries(flat(messages.ar));

afterEach(() => setCatalogueLanguage(Language.EN));

it('has every text in Arabic but for three route names', () => {
  const missing = Object.keys(english).filter(key => !(key in arabic));
  expect(missing).toEqual(['home', 'LeadsScreen', 'call_tracking']);
  expect(Object.keys(arabic).filter(key => !(key in english))).toEqual([]);
  expect(flat(messages.ar).filter(([, text]) => !text.trim())).toEqual([]);
});

it('keeps the placeholders, marks and outer blanks of every text in Arabic', () => {
  const shapes = (texts: Record<string, string>) =>
    Object.keys(arabic).map(key => ({ key, ...shape(texts[key]!) }));
  expect(shapes(arabic)).toEqual(shapes(english));
});

it.each(Object.values(Language))('gives every screen a route name of its own (%s)', language => {
  setCatalogueLanguage(language);
  const names = (Object.keys(SCREENS) as ScreenKey[]).map(routeName);
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});
