const DAY = 24 * 60 * 60 * 1000;

/** Only for browsers. The cookie holds for the page's host and all below it. @public */
export function setCookie(name: string, value: string, days: number) {
  const expires = new Date(Date.now() + days * DAY).toUTCString();
  document.cookie = `${name}=${value};expires=${expires};domain=.${location.hostname};path=/`;
}
