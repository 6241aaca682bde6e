export { ExceptionContexts, type ExceptionContext } from './contexts';
export { exceptionHandler, reportAs } from './exceptionHandler';
export { errorToReport } from './errorToReport';
