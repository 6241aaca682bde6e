// Makes a browser lay out Arabic as a phone does. The entry imports this first: nothing may be drawn or measured before it has run.
import { I18nManager } from 'react-native';
import { ensureStore, takeStoreAlong } from './siteData';

const DIRECTION_KEY = 'layout-direction';

ensureStore();

/** The layout direction of this run. It never changes while the app runs. */
export const isRTL = localStorage.getItem(DIRECTION_KEY) === 'rtl';

document.documentElement.lang = isRTL ? 'ar' : 'en';

if (isRTL) {
  document.documentElement.dir = 'rtl';
  Object.assign(I18nManager, {
    isRTL: true,
    getConstants: () => ({ isRTL: true, doLeftAndRightSwapInRTL: true }),
  });
  countScrollingFromTheLeft();
  // An empty field has no letter to take its direction from: its placeholder would end in front.
  const style = document.createElement('style');
  style.textContent = ':placeholder-shown { direction: rtl }';
  document.head.append(style);
}

/** Takes effect at the next start. */
export function forceLayoutDirection(rtl: boolean) {
  localStorage.setItem(DIRECTION_KEY, rtl ? 'rtl' : 'ltr');
}

export function restartApp() {
  takeStoreAlong();
  location.reload();
}

/** Browsers count a mirrored scroller from 0 down to -max; phones, and the lists written for them, count from the left edge. */
function countScrollingFromTheLeft() {
  const own = Object.getOwnPropertyDescriptor(Element.prototype, 'scrollLeft')!;
  const scroll = Element.prototype.scroll as (this: Element, options: ScrollToOptions) => void;
  const max = (node: Element) =>
    getComputedStyle(node).direction === 'rtl' ? node.scrollWidth - node.clientWidth : 0;

  Object.defineProperty(Element.prototype, 'scrollLeft', {
    configurable: true,
    get(this: Element) {
      return own.get!.call(this) + max(this);
    },
    set(this: Element, x: number) {
      own.set!.call(this, x - max(this));
    },
  });
  Element.prototype.scroll = function (this: Element, options?: ScrollToOptions | number, top?: number) {
    const to = typeof options === 'object' ? options : { left: options, top };
    scroll.call(this, to.left == null ? to : { ...to, left: to.left - max(this) });
  };
}
