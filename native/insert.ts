import { CodeGenerator } from 'expo/config-plugins';

/**
 * Puts lines above the line that matches, or below it with an offset of 1, once however often it runs. Throws when the
 * template has lost that line.
 */
export function insert(
  file: { contents: string; language: string },
  name: string,
  anchor: RegExp,
  lines: string[],
  offset: 0 | 1 = 0,
) {
  const newSrc = lines.join('\n');
  const comment = file.language === 'rb' ? '#' : '//';
  const about = { src: file.contents, newSrc, tag: `app-${name}`, anchor, offset, comment };
  file.contents = CodeGenerator.mergeContents(about).contents;
}
