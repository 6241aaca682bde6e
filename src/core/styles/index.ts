export { Colors } from './Colors';
export { FontFace } from './FontFace';
export { BigShadowStyle, SmallShadowStyle } from './shadows';
