export { ErrorContent } from './ErrorContent';
export { ErrorHandler } from './ErrorHandler';
export { ScreenErrorHandler } from './ScreenErrorHandler';
