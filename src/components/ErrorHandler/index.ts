export { ErrorContent } from './ErrorContent';
export { ErrorHandler, ScreenErrorHandler } from './ErrorHandler';
