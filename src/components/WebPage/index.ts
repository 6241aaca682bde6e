export type { WebPageHandle, WebPageProps } from './types';
export { WebPage } from './WebPage';
export { WebViewWrapper } from './WebViewWrapper';
