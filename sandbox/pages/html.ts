/*
 * Builds the HTML pages and redirects that the page handlers return. Text passes through the
 * `html` tag, which escapes it and returns a `Markup`; that type marks what may be nested without
 * being escaped again. `page` puts such content into a full document and unwraps it into an
 * answer.
 */
import { answer } from '../http/answer';

export type Language = 'en' | 'ar';

/** Markup that is already safe to put into other markup. */
class Markup {
  /**
   * The class is not exported, so other modules get their markup from `html` and cannot wrap raw
   * text by themselves.
   */
  constructor(readonly text: string) {}
}

type Part = Markup | Markup[] | string | number;

/**
 * The single quote is not among these, so attribute values in templates must stand in double
 * quotes.
 */
const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

/**
 * Arrays are joined without a separator, each item by the same rules. Replacing in one pass
 * matters: the ampersand of a new entity is not escaped a second time.
 */
const safe = (part: Part): string => {
  if (part instanceof Markup) return part.text;
  if (Array.isArray(part)) return part.map(safe).join('');
  return String(part).replace(/[&<>"]/g, sign => ESCAPES[sign]!);
};

/** Template tag: texts and numbers are escaped, nested markup is not. */
export const html = (texts: TemplateStringsArray, ...parts: Part[]) =>
  new Markup(String.raw({ raw: texts }, ...parts.map(safe)));

const STYLE = `
  body { font: 16px/1.5 system-ui, sans-serif; margin: 0; color: #1f2937; background: #fff }
  main { max-width: 480px; margin: 0 auto; padding: 24px 16px }
  h1 { font-size: 22px; margin: 0 0 8px }
  p { color: #4b5563 }
  label { display: block; margin: 16px 0 0; font-size: 14px; color: #4b5563 }
  input, select { box-sizing: border-box; width: 100%; height: 44px; margin-top: 4px; padding: 0 12px;
    font: inherit; color: inherit; background: #fff; border: 1px solid #d1d5db; border-radius: 8px }
  button, a.button { display: block; box-sizing: border-box; width: 100%; margin-top: 16px; padding: 12px;
    font: inherit; font-weight: 600; text-align: center; text-decoration: none; cursor: pointer;
    color: #fff; background: #e52b2b; border: 1px solid #e52b2b; border-radius: 8px }
  button.quiet, a.quiet { color: #e52b2b; background: #fff }
  img { width: 100%; border-radius: 12px }
`;

export function page(
  language: Language,
  title: string,
  content: Markup,
  headers: Record<string, string> = {},
) {
  // Sets the reading direction for the whole document, so handlers need no layout of their own for
  // Arabic.
  const direction = language === 'ar' ? 'rtl' : 'ltr';
  const markup = html`<!doctype html>
    <html lang="${language}" dir="${direction}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <link rel="icon" href="data:," />
        <title>${title}</title>
        <style>
          ${new Markup(STYLE)}
        </style>
      </head>
      <body>
        <main>
          <h1>${title}</h1>
          ${content}
        </main>
      </body>
    </html>`;
  return answer({ html: markup.text, headers });
}

/**
 * Status 303 makes the browser fetch the new address with GET, so reloading the result page does
 * not send a form again. A `location` among the headers would replace the first argument.
 */
export const redirect = (location: string, headers: Record<string, string> = {}) =>
  answer({ status: 303, headers: { location, ...headers } });
