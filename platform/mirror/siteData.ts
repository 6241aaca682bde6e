const isRefused = () => {
  try {
    return !window.localStorage;
  } catch {
    return true;
  }
};

/** Like the browser's own, it has its entries for properties. */
const methods = {
  getItem(this: Record<string, string>, key: string) {
    return Object.hasOwn(this, key) ? this[key] : null;
  },
  setItem(this: Record<string, string>, key: string, value: string) {
    this[key] = `${value}`;
  },
  removeItem(this: Record<string, string>, key: string) {
    delete this[key];
  },
};

let ownStore: Record<string, string> | undefined;

/**
 * A browser that is told to keep no site data refuses its store as soon as somebody looks at it. The app then gets one
 * that ends with the visit, and goes along when the app starts anew: the choice of a language does that.
 */
export function ensureStore() {
  if (!isRefused()) return;
  ownStore = Object.assign(Object.create(methods), history.state?.siteData) as Record<string, string>;
  Object.defineProperty(window, 'localStorage', { value: ownStore });
}

export function takeStoreAlong() {
  if (ownStore) history.replaceState({ siteData: { ...ownStore } }, '');
}
