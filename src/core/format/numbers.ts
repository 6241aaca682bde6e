export const NumberSymbol = { Billion: 'B', Million: 'M', Thousand: 'K' } as const;

type Numeric = number | string | null | undefined;

/** Separates the thousands of a number that is already written out. */
function group(written: string) {
  const [whole = '', fraction] = written.split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return fraction ? `${grouped}.${fraction}` : grouped;
}

const readWhole = (value: Numeric) => parseInt(String(value), 10) || 0;

/** 9,999, then 10.00K, 1.00M and 1.00B. */
export function formatNumber(value: Numeric) {
  const number = readWhole(value);
  if (number < 1e4) return group(String(number));
  if (number < 1e6) return (number / 1e3).toFixed(2) + NumberSymbol.Thousand;
  if (number < 1e9) return (number / 1e6).toFixed(2) + NumberSymbol.Million;
  if (number < 1e12) return (number / 1e9).toFixed(2) + NumberSymbol.Billion;
  return String(number);
}

/** A whole amount: 1,234,567. */
export const formatCurrency = (value: Numeric) => group(String(readWhole(value)));

/** 1,234, and with two decimals when the value has any: 1,234.50. */
export function currencyFormat(value: Numeric) {
  const text = String(value);
  return group((parseFloat(text) || 0).toFixed(text.includes('.') ? 2 : 0));
}

const UNITS = [
  [1e18, 'E'],
  [1e15, 'P'],
  [1e12, 'T'],
  [1e9, 'G'],
  [1e6, 'M'],
  [1e3, 'k'],
  [1, ''],
] as const;

/** A short label for an axis: 1.5k. Everything below 1 reads 0. */
export function nFormatter(value: number, decimals = 0) {
  const unit = UNITS.find(([size]) => value >= size);
  if (!unit) return '0';
  const [size, suffix] = unit;
  return Number((value / size).toFixed(decimals)) + suffix;
}

/** 1st, 2nd, 3rd, 11th. Full hundreds have no suffix. */
export function ordinal_suffix_of(value: number) {
  const lastTwo = value % 100;
  if (lastTwo === 0) return String(value);
  const isTeen = lastTwo >= 11 && lastTwo <= 13;
  const suffix = (!isTeen && { 1: 'st', 2: 'nd', 3: 'rd' }[value % 10]) || 'th';
  return value + suffix;
}
