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
