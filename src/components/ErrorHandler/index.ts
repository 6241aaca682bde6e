export { ErrorContent } from './ErrorContent';
export { ErrorHandler } from './ErrorHandler';
