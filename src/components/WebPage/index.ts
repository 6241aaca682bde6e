export type { WebPageHandle } from '@sellvane/platform/webPage/types';
export { WebPage } from './WebPage';
export { WebViewWrapper } from './WebViewWrapper';
