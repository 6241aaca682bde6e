export { useCustomColorMode, type ColorMode } from './useCustomColorMode';
