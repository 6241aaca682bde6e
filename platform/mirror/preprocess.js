// Phones swap left and right when the layout is mirrored; react-native-web does not. metro.config.js puts this file in place of its own.
import { preprocess as original } from 'react-native-web/dist/exports/StyleSheet/preprocess';

const swapped = {
  left: 'start',
  right: 'end',
  marginLeft: 'marginStart',
  marginRight: 'marginEnd',
  paddingLeft: 'paddingStart',
  paddingRight: 'paddingEnd',
  borderLeftWidth: 'borderStartWidth',
  borderRightWidth: 'borderEndWidth',
  borderLeftColor: 'borderStartColor',
  borderRightColor: 'borderEndColor',
  borderTopLeftRadius: 'borderTopStartRadius',
  borderTopRightRadius: 'borderTopEndRadius',
  borderBottomLeftRadius: 'borderBottomStartRadius',
  borderBottomRightRadius: 'borderBottomEndRadius',
};
const alignment = { left: 'start', right: 'end' };

export const preprocess = (style, options) => {
  if (!style || document.documentElement.dir !== 'rtl') return original(style, options);
  const mirrored = {};
  for (const key in style) {
    const name = swapped[key] ?? key;
    if (name !== key && style[name] != null) continue;
    mirrored[name] = key === 'textAlign' ? (alignment[style[key]] ?? style[key]) : style[key];
  }
  return original(mirrored, options);
};

export default preprocess;
