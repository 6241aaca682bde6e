const asPlainText = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** Sets one parameter of an address. The value is put in as it stands. */
export function changeQueryParam(address: string | null | undefined, name: string, value: string) {
  if (!address) return '';
  const present = new RegExp(`([?&])${asPlainText(name)}=[^&]*`, 'i');
  if (present.test(address)) {
    return address.replace(present, (_, before: string) => `${before}${name}=${value}`);
  }
  return `${address}${address.includes('?') ? '&' : '?'}${name}=${value}`;
}

/** Adds parameters to an address. What the address already says wins. */
export function generateUrlWithParams(
  address: string,
  params: Record<string, string | number | boolean> = {},
) {
  const [base = ''] = address.split('?', 1);
  const merged = new Map(Object.entries(params).map(([name, value]) => [name, String(value)]));
  new URLSearchParams(address.slice(base.length + 1)).forEach((value, name) => merged.set(name, value));
  const query = [...merged].map(pair => pair.map(encodeURIComponent).join('='));
  return `${base}?${query.join('&')}`;
}
