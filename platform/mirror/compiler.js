// A phone aligns text to the start of the layout, whatever its script; a browser goes by the first letter.
export * from 'react-native-web/dist/exports/StyleSheet/compiler';
import { classic as original } from 'react-native-web/dist/exports/StyleSheet/compiler';

export const classic = (style, name) =>
  original(
    document.documentElement.dir === 'rtl' && /^text/.test(name) && style.textAlign !== 'inherit'
      ? { ...style, textAlign: 'right' }
      : style,
    name,
  );
