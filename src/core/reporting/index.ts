export { ExceptionContexts, type ExceptionContext } from './contexts';
export { exceptionHandler } from './exceptionHandler';
export { hideSecrets } from './hideSecrets';
