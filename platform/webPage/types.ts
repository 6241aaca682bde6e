import type { ReactElement, Ref } from 'react';

export interface WebPageHandle {
  /** One step back in the history of the pages. */
  goBack: () => void;
  /** Sends the page on to another address. */
  redirect: (address: string) => void;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  source: string;
  userAgent?: string;
  isCached?: boolean;
  /** Names the page to screen readers in a browser. */
  title?: string;
  /** Runs in each page once it has loaded. */
  script?: string;
  /** Its file fields may use the camera. */
  takesPictures?: boolean;
  /** Asked before a page goes on to an address. Browsers do not ask. */
  mayOpen?: (address: string) => boolean;
  onLoadStart?: (address: string) => void;
  onLoadEnd?: (address: string) => void;
  /** Not told by browsers. Whoever names the missing page has it asked for again, and no other. */
  onLoadFailed?: () => string | undefined;
}

export interface WebFrameProps extends WebPageProps {
  /** Covers the frame until its first page is there. */
  loader: ReactElement;
  /** Covers a page that could not be loaded. Browsers show their own. */
  renderFailure: (reload: () => void) => ReactElement;
  androidLayerType?: 'none' | 'software';
}
