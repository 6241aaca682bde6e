export * from './capitalizeStringFormat';
export * from './dates';
export * from './durations';
export * from './names';
export * from './numbers';
export * from './periods';
export { shortTitle } from './shortTitle';
